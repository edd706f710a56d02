import { type ColorGradient, type Curve, MOST_KEYS } from "./curves";
import type { Vector3, Vector4 } from "./modules";
import { precompile } from "./particlePrograms";
import { drawFrom, type Rand, Stream } from "./Rand";
import type { SnowflakeParticle3D } from "./SnowflakeParticle3D";

interface Entry<T> {
  readonly key: number;
  readonly value: T;
}
type Entries<T = number> = readonly Entry<T>[];

/** A joint of a keyframe animation; without an entity there is nothing to animate. */
export interface AnimationNode {
  readonly transform: { readonly entity: { readonly owner: SnowflakeParticle3D } | null };
}

/** What the particle system works out at the birth of a particle and when a description is read. */
export class SnowflakeParticleUtils {
  /** Compiles the variants of the shader that the game's effects use, so that none has to wait for it. */
  static precompileShaderWithCreate(): void {
    precompile();
  }

  /** The start lifetime at a time of the cycle. */
  static _getStartLifetimeFromGradient(curve: Curve, time: number): number {
    for (let i = 2; i < curve.length; i += 2) {
      const key = curve[i] ?? 0;
      if (key < time) continue;
      const [before = 0, from = 0, , to = 0] = curve.subarray(i - 2, i + 2);
      return from + ((to - from) * (time - before)) / (key - before);
    }
    throw new Error("SnowflakeParticleData: can't get value foam startLifeTimeGradient.");
  }

  static _randomInvertRoation(rotation: number, chance: number, rand: Rand | null, seeds: Uint32Array): number {
    return drawFrom(Stream.invertRotation, rand, seeds) < chance ? -rotation : rotation;
  }

  /** All three values turn round or none does; `out` may be the rotation itself. */
  static _randomInvertRoationArray(
    rotation: Readonly<Vector3>,
    out: Vector3,
    chance: number,
    rand: Rand | null,
    seeds: Uint32Array,
  ): void {
    const sign = drawFrom(Stream.invertRotation, rand, seeds) < chance ? -1 : 1;
    for (const axis of [0, 1, 2] as const) out[axis] = rotation[axis] * sign;
  }

  // ---- curves of a description

  static _initStartLife({ startLifetimes }: { readonly startLifetimes: Entries }): Curve {
    return curveOf(startLifetimes);
  }

  static _initParticleVelocity({ velocitys }: { readonly velocitys: Entries }): Curve {
    return curveOf(velocitys);
  }

  static _initParticleSize({ sizes }: { readonly sizes: Entries }): Curve {
    return curveOf(sizes);
  }

  /** From degrees to radians. */
  static _initParticleRotation({ angularVelocitys }: { readonly angularVelocitys: Entries }): Curve {
    return curveOf(angularVelocitys, (value) => (value / 180) * Math.PI);
  }

  /** Frames are whole. */
  static _initParticleFrame({ frames }: { readonly frames: Entries }): Curve {
    return curveOf(frames, Math.floor);
  }

  static _initParticleColor(gradient: {
    readonly alphas: Entries;
    readonly rgbs: Entries<readonly [r: number, g: number, b: number]>;
  }): ColorGradient {
    const { alphas, rgbs } = gradient;
    return { alphas: curveOf(alphas), rgbs: packed(rgbs, ({ key, value }) => [key, ...value]) };
  }

  // ---- keyframe animation

  /** Scale and offset of the texture on an emitter's material. */
  static _getParticleRenderSharedMaterialTilingOffset(
    animationNode: AnimationNode | null,
    sprite: SnowflakeParticle3D,
  ): Vector4 | null {
    const emitter = emitterOf(animationNode, sprite);
    return emitter ? (emitter.particleRender.sharedMaterial._heldTilingOffset ??= [0, 0, 0, 0]) : null;
  }

  static _setParticleRenderSharedMaterialTilingOffset(
    animationNode: AnimationNode | null,
    sprite: SnowflakeParticle3D,
    value: Readonly<Vector4>,
  ): void {
    const material = emitterOf(animationNode, sprite)?.particleRender.material;
    if (!material) return;
    material.tilingOffset = [...value];
  }
}

const emitterOf = (node: AnimationNode | null, sprite: SnowflakeParticle3D): SnowflakeParticle3D | null =>
  node ? (node.transform.entity?.owner ?? null) : sprite;

const curveOf = (entries: Entries, convert = (value: number): number => value): Curve =>
  packed(entries, ({ key, value }) => [key, convert(value)]);

function packed<T>(entries: readonly Entry<T>[], pack: (entry: Entry<T>) => number[]): Curve {
  const curve = new Float32Array(entries.flatMap(pack));
  if (entries.length > MOST_KEYS) throw new Error(`a particle curve has ${entries.length} keys, not ${MOST_KEYS}`);
  if (curve.some(Number.isNaN)) throw new Error("a particle curve has entries that are no numbers");
  return curve;
}
