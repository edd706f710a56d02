/*
 * Joins a named shader from MaterialInitializer with its own values, picture and blend state for
 * Pixi to draw with. The shader's texts must be in before a material is made, or the constructor
 * throws. Values are found by slot number, since each shader may name them differently.
 */
import { Texture as DrawnTexture, Shader, State, UniformGroup } from "pixi.js";
import type { Texture } from "../../engine/resource/Texture";
import { MaterialInitializer } from "./MaterialInitializer";

const DIFFUSE = 1;
const COLOUR_MATRIX = 9;
const IDENTITY = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];

/** Draws with a shader of the game: a picture, its colours turned by a matrix. Ends with its last user. */
export class CustomMaterial {
  /** @internal */
  readonly _shader: Shader;
  /** @internal */
  readonly _state = State.for2d();
  protected readonly values: UniformGroup;
  private references = 0;
  private picture: Texture | null = null;
  private isBlended = false;

  constructor(
    readonly shaderName: string,
    more: Readonly<
      Record<string, { readonly value: Float32Array; readonly type: "vec4<f32>"; readonly size: number }>
    > = {},
  ) {
    const { program, uniforms } = MaterialInitializer.get(shaderName);
    const pixels = DrawnTexture.WHITE.source;
    // A copy, so that changing one material's matrix leaves the others alone.
    const matrix = { value: new Float32Array(IDENTITY), type: "mat4x4<f32>" } as const;
    this.values = new UniformGroup({ [uniforms[COLOUR_MATRIX] ?? "uColorMatrix"]: matrix, ...more });
    this._shader = new Shader({
      glProgram: program,
      resources: {
        [uniforms[DIFFUSE] ?? "uTexture"]: pixels,
        uSampler: pixels.style,
        values: this.values,
      },
    });
    this._state.blend = false;
    this._state.depthTest = false;
  }

  get diffuseTexture(): Texture | null {
    return this.picture;
  }

  set diffuseTexture(value: Texture | null) {
    this.picture = value;
    // Without a picture, or before it has pixels, white is drawn. The sampler belongs to the
    // pixels and has to change with them.
    const pixels = value?.source?._pixels ?? DrawnTexture.WHITE.source;
    this._shader.resources[this.nameOf(DIFFUSE, "uTexture")] = pixels;
    this._shader.resources.uSampler = pixels.style;
  }

  /** Sixteen numbers, column by column. */
  get colorMatrix(): Float32Array {
    return this.values.uniforms[this.nameOf(COLOUR_MATRIX, "uColorMatrix")] as Float32Array;
  }

  set colorMatrix(value: Float32Array) {
    // Copies into the array that the uniform group holds; the caller's array stays separate.
    this.colorMatrix.set(value);
  }

  get enableAlphaBlend(): boolean {
    return this.isBlended;
  }

  /** Pictures come with their colours multiplied by alpha. */
  set enableAlphaBlend(value: boolean) {
    this.isBlended = value;
    this._state.blend = value;
    this._state.blendMode = "normal";
  }

  _addReference(): void {
    this.references++;
  }

  _removeReference(): void {
    // Destroys the shader but not its program, which MaterialInitializer hands to every material
    // of that name.
    if (--this.references <= 0) this._shader.destroy();
  }

  /**
   * A slot that the shader did not declare falls back to the usual name.
   */
  private nameOf(slot: number, usual: string): string {
    return MaterialInitializer.get(this.shaderName).uniforms[slot] ?? usual;
  }
}
