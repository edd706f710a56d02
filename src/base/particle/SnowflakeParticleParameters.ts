import { EventDispatcher } from "../../engine/events/EventDispatcher";
import { type Curve, largest, noCurve } from "./curves";
import { type Emission, emission, type Vector3, type Vector4 } from "./modules";

/** How an emitter makes its particles. Times are in seconds, angles in radians. */
export class SnowflakeParticleParameters extends EventDispatcher {
  /** The length of one cycle. */
  duration = 5;
  looping = true;
  prewarm = false;

  /** 0 constant, 1 between two constants. */
  startDelayType = 0;
  startDelay = 0;
  startDelayMin = 0;
  startDelayMax = 0;

  /** 0 constant, 1 a curve over the cycle, 2 between two constants, 3 between two curves. */
  startLifetimeType = 0;
  startLifetimeConstant = 5;
  startLifetimeConstantMin = 0;
  startLifetimeConstantMax = 5;
  startLifeTimeGradient: Curve = noCurve();
  startLifeTimeGradientMin: Curve = noCurve();
  startLifeTimeGradientMax: Curve = noCurve();

  /** Here and below: 0 constant, 2 between two constants. */
  startSpeedType = 0;
  startSpeedConstant = 5;
  startSpeedConstantMin = 0;
  startSpeedConstantMax = 5;

  threeDStartSize = false;
  startSizeType = 0;
  startSizeConstant = 1;
  startSizeConstantSeparate: Vector3 = [1, 1, 1];
  startSizeConstantMin = 0;
  startSizeConstantMax = 1;
  startSizeConstantMinSeparate: Vector3 = [0, 0, 0];
  startSizeConstantMaxSeparate: Vector3 = [1, 1, 1];

  threeDStartRotation = false;
  startRotationType = 0;
  startRotationConstant = 0;
  startRotationConstantSeparate: Vector3 = [0, 0, 0];
  startRotationConstantMin = 0;
  startRotationConstantMax = 0;
  startRotationConstantMinSeparate: Vector3 = [0, 0, 0];
  startRotationConstantMaxSeparate: Vector3 = [0, 0, 0];
  /** The chance that a start rotation is negated. */
  randomizeRotationDirection = 0;

  startColorType = 0;
  startColorConstant: Vector4 = [1, 1, 1, 1];
  startColorConstantMin: Vector4 = [1, 1, 1, 1];
  startColorConstantMax: Vector4 = [1, 1, 1, 1];

  gravityModifier = 0;
  /** 0: particles stay in the world where they were born. 1: they follow the emitter. */
  simulationSpace = 1;
  /** 0 scales with all parents, 1 with the emitter alone, 2 scales places but not sizes. */
  scaleMode = 0;
  playOnAwake = true;
  autoRandomSeed = true;
  randomSeed = 0;
  /** Keeps the place of a dead particle free for three draws. */
  isPerformanceMode = true;

  emission: Emission = emission();

  /** @internal */
  get _maxStartLifetime(): number {
    switch (this.startLifetimeType) {
      case 1:
        return largest(this.startLifeTimeGradient);
      case 2:
        return Math.max(this.startLifetimeConstantMin, this.startLifetimeConstantMax);
      case 3:
        return Math.max(largest(this.startLifeTimeGradientMin), largest(this.startLifeTimeGradientMax));
      default:
        return this.startLifetimeConstant;
    }
  }

  protected copyParameters(from: SnowflakeParticleParameters): void {
    for (const name of parameterNames()) Reflect.set(this, name, structuredClone(Reflect.get(from, name)));
  }
}

let names: readonly string[] | null = null;

const parameterNames = (): readonly string[] =>
  (names ??= Object.keys(new SnowflakeParticleParameters()).filter((name) => !name.startsWith("_")));
