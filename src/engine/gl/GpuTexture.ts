/*
 * Holds one flat GL texture of fixed size and leaves its content to subclasses. A subclass calls
 * `make` with a callback that fills the bound texture, for instance through `upload`. `make` can
 * run again on the same object, and without a context it leaves everything as it was.
 */
import { Resource } from "../resource/Resource";
import { WebGLContext } from "./WebGLContext";

/** A texture that our own GL code makes and draws with. */
export abstract class GpuTexture extends Resource {
  protected _glTexture: WebGLTexture | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
    url: string | null = null,
  ) {
    super(url);
  }

  get glTexture(): WebGLTexture | null {
    return this._glTexture;
  }

  get memorySize(): number {
    return this._released ? 0 : Resource.getResourceSize(this.width, this.height);
  }

  /** Makes the texture, fills it while it is bound, and binds again what was bound before. */
  protected make(kind: string, url: string | null, fill: (gl: WebGL2RenderingContext) => void): void {
    const gl = WebGLContext.main;
    if (!gl) return;
    // A second call would leak the old texture without this; subclasses also free here what hangs
    // on it.
    this.disposeResource();
    const bytes = Resource.getResourceSize(this.width, this.height);
    this._glTexture = WebGLContext.noting({ url, kind, bytes }, () => gl.createTexture());
    const before = gl.getParameter(gl.TEXTURE_BINDING_2D);
    gl.bindTexture(gl.TEXTURE_2D, this._glTexture);
    fill(gl);
    for (const side of [gl.TEXTURE_WRAP_S, gl.TEXTURE_WRAP_T]) gl.texParameteri(gl.TEXTURE_2D, side, gl.CLAMP_TO_EDGE);
    // GL's default minifying filter expects mipmaps, and none are made here, so the texture would
    // sample as black.
    for (const filter of [gl.TEXTURE_MIN_FILTER, gl.TEXTURE_MAG_FILTER])
      gl.texParameteri(gl.TEXTURE_2D, filter, gl.LINEAR);
    if (before) gl.bindTexture(gl.TEXTURE_2D, before);
    this.activeResource();
  }

  protected upload(gl: WebGL2RenderingContext, pixels: ArrayBufferView | null): void {
    // Null reserves storage without data; otherwise 4 bytes per pixel are needed, 16 for 2 by 2.
    gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, this.width, this.height, 0, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  }

  protected disposeResource(): void {
    if (this._glTexture) WebGLContext.main?.deleteTexture(this._glTexture);
    this._glTexture = null;
  }
}
