import { GpuTexture } from "./GpuTexture";

/** A texture that is filled from pixels drawn in memory. */
export class WebGLCanvas extends GpuTexture {
  static premultiplyAlpha = false;
  flipY = false;
  /** RGBA, row by row. */
  pixels: Uint8Array | null = null;

  createWebGlTexture(): void {
    this.make("WebGLCanvas", null, (gl) => {
      gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, this.flipY);
      gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, WebGLCanvas.premultiplyAlpha);
      this.upload(gl, this.pixels);
      gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
      gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, false);
    });
  }
}
