/** `public/index.html` contains the splash and says how it fades. */
export function hideBootSplash() {
  const splash = document.getElementById('boot-splash');
  if (!splash) return;
  splash.addEventListener('transitionend', () => splash.remove());
  splash.style.pointerEvents = 'none';
  splash.style.opacity = '0';
}
