/*
 * Asks the main WebGL context which compressed formats it knows, and offers instanced drawing
 * under one set of names, whether it comes from an extension or is built in. The first call of
 * `instance` does all the asking and the answers are kept, so `WebGLContext.main` has to be set by
 * then; without a context they stay null.
 */
import { WebGLContext } from "../../engine/gl/WebGLContext";
import { Platform } from "../../engine/platform/Platform";

const PREFIXES = ["", "WEBKIT_", "MOZ_"];

/** The old name of what newer contexts have built in. */
interface InstancedArrays {
  drawElementsInstancedANGLE(mode: number, count: number, type: number, offset: number, instanceCount: number): void;
  drawArraysInstancedANGLE(mode: number, first: number, count: number, instanceCount: number): void;
  vertexAttribDivisorANGLE(index: number, divisor: number): void;
}

/** What the GPU can unpack and draw, asked once. */
export class EngineGPU {
  private static only: EngineGPU | null = null;

  static instance(): EngineGPU {
    EngineGPU.only ??= new EngineGPU();
    return EngineGPU.only;
  }

  /**
   * Has to stay the first field: the initialisers below run in this order and read it through
   * `_getExtension`.
   */
  readonly _gl = WebGLContext.main;
  readonly _compressedTextureS3tc = this._getExtension("WEBGL_compressed_texture_s3tc");
  readonly _compressedTextureEtc1 = this._getExtension("WEBGL_compressed_texture_etc1");
  readonly _compressedTextureETC = this._getExtension("WEBGL_compressed_texture_etc");
  readonly _compressedTextureASTC = Platform.isApp
    ? (this._gl?.getExtension("WEBGL_compressed_texture_astc") ?? null)
    : this._getExtension("WEBGL_compressed_texture_astc");
  readonly _angleInstancedArrays = this.instancedArrays();

  private constructor() {
    console.log("EXT_sRGB:", this._getExtension("EXT_sRGB"));
    console.log("ASTCInfo:\n", this._compressedTextureASTC);
    console.log("S3tcInfo:", this._compressedTextureS3tc);
    console.log("sRGB:", this._gl?.SRGB, this._gl?.SRGB8_ALPHA8);
  }

  _getExtension(name: string): object | null {
    // The plain name goes first; a prefixed one is tried only if the context answers nothing.
    for (const prefix of PREFIXES) {
      const extension = this._gl?.getExtension(prefix + name);
      if (extension) return extension;
    }
    return null;
  }

  drawElementsInstanced(mode: number, count: number, type: number, offset: number, instanceCount: number): void {
    // Without instancing this draws nothing and raises no error; the two methods below do the
    // same.
    this._angleInstancedArrays?.drawElementsInstancedANGLE(mode, count, type, offset, instanceCount);
  }

  drawArraysInstanced(mode: number, first: number, count: number, instanceCount: number): void {
    this._angleInstancedArrays?.drawArraysInstancedANGLE(mode, first, count, instanceCount);
  }

  vertexAttribDivisor(index: number, divisor: number): void {
    this._angleInstancedArrays?.vertexAttribDivisorANGLE(index, divisor);
  }

  private instancedArrays(): InstancedArrays | null {
    const old = this._getExtension("ANGLE_instanced_arrays") as InstancedArrays | null;
    const gl = this._gl;
    // The extension wins where it exists. Otherwise the built-in functions of WebGL 2 stand in,
    // and null is answered if those are absent too.
    if (old || !gl?.drawElementsInstanced) return old;
    return {
      // Called on `gl` itself, since a context's functions fail when they are detached from it.
      drawElementsInstancedANGLE: (...args) => gl.drawElementsInstanced(...args),
      drawArraysInstancedANGLE: (...args) => gl.drawArraysInstanced(...args),
      vertexAttribDivisorANGLE: (...args) => gl.vertexAttribDivisor(...args),
    };
  }
}
