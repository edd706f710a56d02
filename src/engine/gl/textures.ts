/*
 * Gives the base texture four kinds of content: raw bytes, one colour, a picture, or empty storage
 * with a framebuffer to draw into. Each constructor passes the size up and then makes the texture
 * at once through `make`. If there is no context at that moment, the object stays without a
 * texture until its making method is called again.
 */
import { GpuTexture } from "./GpuTexture";
import { WebGLContext } from "./WebGLContext";

/** A texture made from plain numbers, such as a lookup table for a shader. */
export class DataTexture2D extends GpuTexture {
  constructor(
    private readonly pixels: Uint8Array,
    width: number,
    height: number,
    url: string | null = null,
  ) {
    super(width, height, url);
    // This cannot move into the base constructor, because `pixels` is assigned only after `super`
    // returns.
    this._createWebGlTexture();
  }

  _createWebGlTexture(): void {
    this.make("DataTexture2D", this._url, (gl) => this.upload(gl, this.pixels));
  }
}

/** A texture of one colour, given as red, green, blue and alpha from 0 to 255. */
export class SolidColorTexture2D extends GpuTexture {
  constructor(private readonly colour: readonly [number, number, number, number]) {
    super(1, 1);
    this._createWebGlTexture();
  }

  _createWebGlTexture(): void {
    // Uint8Array wraps instead of clamping: 256 would become 0, not 255.
    this.make("SolidColorTexture2D", null, (gl) => this.upload(gl, new Uint8Array(this.colour)));
  }
}

/** A texture made from a picture. */
export class Texture2D extends GpuTexture {
  constructor(
    private readonly picture: ImageBitmap,
    url: string | null = null,
  ) {
    super(picture.width, picture.height, url);
    this._createWebGlTexture();
  }

  _createWebGlTexture(): void {
    // The size comes from the picture itself, so this bypasses `upload`. The bitmap is read on
    // each making and must still be open then.
    this.make("Texture2D", null, (gl) =>
      gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, this.picture),
    );
  }
}

/** A texture that can be drawn into. */
export class RenderTexture extends GpuTexture {
  private _frameBuffer: WebGLFramebuffer | null = null;

  constructor(width: number, height: number) {
    super(width, height);
    this.recreateResource();
  }

  get frameBuffer(): WebGLFramebuffer | null {
    return this._frameBuffer;
  }

  recreateResource(): void {
    this.make("RenderTexture", null, (gl) => {
      this.upload(gl, null);
      const before = gl.getParameter(gl.FRAMEBUFFER_BINDING);
      this._frameBuffer = gl.createFramebuffer();
      gl.bindFramebuffer(gl.FRAMEBUFFER, this._frameBuffer);
      // `make` has already stored the new texture when this callback runs, so it can be attached
      // here.
      gl.framebufferTexture2D(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, this._glTexture, 0);
      // Null is a valid value here and means the canvas itself, so no check is needed.
      gl.bindFramebuffer(gl.FRAMEBUFFER, before);
    });
  }

  /**
   * Also runs at the start of each `make`, so a recreated target does not leave its old
   * framebuffer behind.
   */
  protected override disposeResource(): void {
    if (this._frameBuffer) WebGLContext.main?.deleteFramebuffer(this._frameBuffer);
    this._frameBuffer = null;
    super.disposeResource();
  }
}
