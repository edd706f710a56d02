import type { Texture } from "../resource/Texture";

/** What a shader of our own is told about its texture: whether its page is compressed, and how. */
export class TextureSV {
  u_Linear: 0 | 1 = 0;
  isLinear = false;
  u_pc: 0 | 1 = 0;
  isPC = false;

  setBitmap(texture: Texture | null): boolean {
    const bitmap = texture?.bitmap;
    if (!bitmap) return this.isLinear;
    this.isLinear = bitmap._isLinear;
    this.u_Linear = this.isLinear ? 1 : 0;
    if (!this.isLinear) {
      this.isPC = bitmap._isPC;
      this.u_pc = this.isPC ? 1 : 0;
    }
    return this.isLinear;
  }
}
