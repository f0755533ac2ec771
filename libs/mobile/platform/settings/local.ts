/** Where the local cloud answers and the app is opened unless `CLOUD_PORT` and `APP_PORT` say otherwise. */
export const LOCAL_CLOUD_URL = 'http://127.0.0.1:8090';
export const LOCAL_APP_URL = 'http://127.0.0.1:8081';
