/** Blend functions for what is drawn with raw GL; nodes have their `blendMode`. */
export class BlendMode {
  /** Adds the colour in full, whatever is on the screen. */
  static BlendAdd(gl: WebGL2RenderingContext): void {
    gl.blendFunc(gl.ONE, gl.ONE);
  }
}
