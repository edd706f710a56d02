import { Platform } from "../platform/Platform";

/** The renderer's GL context, for the few places that speak with the GPU themselves. */
export class WebGLContext {
  /** Null before the stage has started. */
  static main: WebGL2RenderingContext | null = null;
  /** Makes the textures of our own; a profiler can take its place. */
  static createTexture = (_url: string | null, _kind: string, _bytes: number): WebGLTexture | null =>
    WebGLContext.main?.createTexture() ?? null;
  private static bound: WebGLProgram | null = null;

  /** Binds a program; false when it is bound already. One old host forgets its program, so there it binds always. */
  static UseProgram(program: WebGLProgram): boolean {
    const forgets = Platform.isWeChat && Platform.isIOS14;
    if (!forgets && program === WebGLContext.bound) return false;
    WebGLContext.main?.useProgram(program);
    WebGLContext.bound = program;
    return true;
  }
}
