/**
 * Some phones take the room for their keyboard from the page. Then the stage keeps its size and only moves up, so far
 * that the field in which the player writes can be seen. False when a change of the page has other reasons.
 */
export function makeRoomForKeyboard(canvas: HTMLCanvasElement): boolean {
  const field = document.activeElement;
  const isWriting = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
  const isSameWidth = canvas.clientWidth === canvas.parentElement?.clientWidth;
  if (!isWriting || !isSameWidth || navigator.maxTouchPoints === 0) {
    canvas.style.translate = "";
    return false;
  }
  const bottom = field.getBoundingClientRect().bottom - canvas.getBoundingClientRect().top;
  canvas.style.translate = `0 ${Math.min(0, window.innerHeight - bottom)}px`;
  return true;
}
