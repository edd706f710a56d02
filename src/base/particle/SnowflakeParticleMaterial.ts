import { type TextureSource, UniformGroup } from "pixi.js";
import { EngineTexture2D } from "../assets/EngineTexture2D";
import type { Vector4 } from "./modules";

/** "alpha" covers what lies behind, "add" brightens it. */
export type ParticleBlend = "alpha" | "add";

/** How an emitter's particles are painted. Emitters share materials; a picture goes with the last of them. */
export class SnowflakeParticleMaterial {
  static readonly SHADERDEFINE_DIFFUSEMAP = 1 << 1;
  static readonly SHADERDEFINE_TINTCOLOR = 1 << 2;
  static readonly SHADERDEFINE_TILINGOFFSET = 1 << 3;

  private static _default: SnowflakeParticleMaterial | null = null;

  /** Paints plainly in the particles' own colours. */
  static get defaultMaterial(): SnowflakeParticleMaterial {
    SnowflakeParticleMaterial._default ??= new SnowflakeParticleMaterial();
    return SnowflakeParticleMaterial._default;
  }

  /** @internal What the shader takes in. */
  _defines = 0;
  /** @internal An offset that has been asked for but counts only once it is set. */
  _heldTilingOffset: Vector4 | null = null;
  /** @internal */
  readonly _values = new UniformGroup({
    uTintColor: { value: new Float32Array([1, 1, 1, 1]), type: "vec4<f32>" },
    uTilingOffset: { value: new Float32Array([1, 1, 0, 0]), type: "vec4<f32>" },
  });
  private picture: EngineTexture2D | null = null;
  private references = 0;

  constructor(
    readonly textureUrl: string | null = null,
    readonly blend: ParticleBlend = "alpha",
  ) {
    if (textureUrl) this._defines |= SnowflakeParticleMaterial.SHADERDEFINE_DIFFUSEMAP;
  }

  set tintColor(value: Readonly<Vector4>) {
    this._defines |= SnowflakeParticleMaterial.SHADERDEFINE_TINTCOLOR;
    this._values.uniforms.uTintColor.set(value);
  }

  /** Scale and offset of the texture. */
  get tilingOffset(): Readonly<Vector4> | null {
    return this._heldTilingOffset;
  }

  set tilingOffset(value: Readonly<Vector4> | null) {
    this._heldTilingOffset = value ? [...value] : null;
    if (value) {
      this._defines |= SnowflakeParticleMaterial.SHADERDEFINE_TILINGOFFSET;
      this._values.uniforms.uTilingOffset.set(value);
    } else {
      this._defines &= ~SnowflakeParticleMaterial.SHADERDEFINE_TILINGOFFSET;
    }
  }

  /** @internal The pixels to paint with; null as long as they are missing. */
  get _pixels(): TextureSource | null {
    return this.picture?.texture?.source?._pixels ?? null;
  }

  /** The same look, to be changed without the others. */
  clone(): SnowflakeParticleMaterial {
    const copy = new SnowflakeParticleMaterial(this.textureUrl, this.blend);
    copy._defines = this._defines;
    copy._heldTilingOffset = this._heldTilingOffset && [...this._heldTilingOffset];
    for (const name of ["uTintColor", "uTilingOffset"] as const) {
      copy._values.uniforms[name].set(this._values.uniforms[name]);
    }
    return copy;
  }

  _addReference(): void {
    if (this.references++ > 0 || !this.textureUrl) return;
    const picture = EngineTexture2D.load(this.textureUrl);
    this.picture = picture;
    // Pictures of the world are drawn pixel by pixel; particles have any size.
    picture.once("loaded", this, () => {
      if (this._pixels) this._pixels.scaleMode = "linear";
    });
    picture.once("error", this, () => console.error("the picture of particles", this.textureUrl));
  }

  _removeReference(): void {
    if (--this.references > 0) return;
    this.picture?.destroy();
    this.picture = null;
  }
}
