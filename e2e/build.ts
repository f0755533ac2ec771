/*
 * Passes the build script's function on as a default export.
 */
import { buildApp } from '../scripts/build-app';

export default buildApp;
