import type { Canvas } from "@napi-rs/canvas";

/** The part of a picture that isn't clear, with one clear pixel around it, which edges need to fade into. */
export function inkedPart(picture: Canvas): { x: number; y: number; w: number; h: number } {
  const { width, height } = picture;
  const pixels = new Uint32Array(Uint8Array.from(picture.data()).buffer);
  const blank = (from: number, step: number, count: number): boolean => {
    for (let i = 0; i < count; i++) if (pixels[from + i * step]) return false;
    return true;
  };
  let [top, bottom, left, right] = [0, height, 0, width];
  while (top < height - 1 && blank(top * width, 1, width)) top++;
  while (bottom > top + 1 && blank((bottom - 1) * width, 1, width)) bottom--;
  while (left < width - 1 && blank(left, width, height)) left++;
  while (right > left + 1 && blank(right - 1, width, height)) right--;
  const [x, y] = [Math.max(0, left - 1), Math.max(0, top - 1)];
  return { x, y, w: Math.min(width, right + 1) - x, h: Math.min(height, bottom + 1) - y };
}
