/** The page itself carries a start picture (public/index.html) that stands until the script has drawn. */
export function keepSplashPicture(): void {}

export function hideSplashPicture(): void {
  document.getElementById('start-picture')?.remove();
}
