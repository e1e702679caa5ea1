export function setAppBackground(color: string) {
  document.body.style.backgroundColor = color;
}
