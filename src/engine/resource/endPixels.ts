import type { TextureSource } from "pixi.js";

const CLEAR = {
  resource: null,
  uploadMethodId: "unknown",
  format: "rgba8unorm",
  mipLevelCount: 1,
  autoGarbageCollect: true,
  width: 1,
  height: 1,
  pixelWidth: 1,
  pixelHeight: 1,
} as const;

/**
 * Ends a picture on the GPU. Who still draws from it, and who only did so in the last frame, gets one clear pixel: a
 * source that was destroyed would stop the whole frame.
 */
export function endPixels(pixels: TextureSource): void {
  pixels.unload();
  pixels.resource?.close?.();
  Object.assign(pixels, CLEAR);
}
