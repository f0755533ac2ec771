/** The library's smaller build, without features that few streams need. It comes without types. */
declare module 'hls.js/light' {
  import Hls from 'hls.js';
  export default Hls;
}
