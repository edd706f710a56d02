import { Platform } from "../platform/Platform";

export interface TextureNote {
  readonly url: string | null;
  readonly kind: string;
  readonly bytes: number;
}

/** The renderer's GL context, for the few places that speak with the GPU themselves. */
export class WebGLContext {
  /** Null before the stage has started. */
  static main: WebGL2RenderingContext | null = null;
  /** What the texture is that the context is about to make; a profiler reads it. */
  static making: TextureNote | null = null;

  /** Runs what makes a texture, under a note of what it is. */
  static noting<T>(note: TextureNote, make: () => T): T {
    WebGLContext.making = note;
    try {
      return make();
    } finally {
      WebGLContext.making = null;
    }
  }

  /** Binds a program; false when it is bound already. One old host forgets its program, so there it binds always. */
  static UseProgram(program: WebGLProgram): boolean {
    const gl = WebGLContext.main;
    const forgets = Platform.isWeChat && Platform.isIOS14;
    // The context knows best: the renderer binds programs of its own in between.
    if (!gl || (!forgets && gl.getParameter(gl.CURRENT_PROGRAM) === program)) return false;
    gl.useProgram(program);
    return true;
  }
}
