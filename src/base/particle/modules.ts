import { type ColorGradient, type Curve, type Curves, noCurve, noCurves, noGradient } from "./curves";

export type Vector2 = [x: number, y: number];
export type Vector3 = [x: number, y: number, z: number];
/** A colour, or a rotation as a quaternion. */
export type Vector4 = [x: number, y: number, z: number, w: number];

export interface Burst {
  /** Seconds of the cycle. */
  time: number;
  minCount: number;
  maxCount: number;
}

export interface Emission {
  enbale: boolean;
  /** Particles per second. */
  emissionRate: number;
  /** Sorted by time. */
  bursts: Burst[];
}

/** A value for all axes together, or one for each. */
export interface AxisValue {
  separateAxes: boolean;
  type: number;
  constant: number;
  constantMin: number;
  constantMax: number;
  constantSeparate: Vector3;
  constantMinSeparate: Vector3;
  constantMaxSeparate: Vector3;
  gradient: Curve;
  gradientMin: Curve;
  gradientMax: Curve;
  gradientSeparate: Curves;
  gradientMinSeparate: Curves;
  gradientMaxSeparate: Curves;
}

export interface VelocityOverLifetime {
  enbale: boolean;
  /** 0 turns with the emitter, 1 keeps to the axes of the world. */
  space: number;
  velocity: {
    /** 0 constant, 1 curves, 2 between two constants, 3 between two sets of curves. */
    type: number;
    constant: Vector3;
    constantMin: Vector3;
    constantMax: Vector3;
    gradient: Curves;
    gradientMin: Curves;
    gradientMax: Curves;
  };
}

export interface ColorOverLifetime {
  enbale: boolean;
  color: {
    /** 0 constant, 1 gradient, 2 between two constants, 3 between two gradients. */
    type: number;
    constant: Vector4;
    constantMin: Vector4;
    constantMax: Vector4;
    gradient: ColorGradient;
    gradientMin: ColorGradient;
    gradientMax: ColorGradient;
  };
}

export interface SizeOverLifetime {
  enbale: boolean;
  /** Of type 0 a curve, 1 between two constants, 2 between two curves. */
  size: AxisValue;
}

export interface RotationOverLifetime {
  enbale: boolean;
  /** Radians per second, of type 0 constant, 1 a curve, 2 between two constants, 3 between two curves. */
  angularVelocity: AxisValue;
}

export interface Frames {
  /** 0 constant, 1 a curve, 2 between two constants, 3 between two curves. A start frame has no curves. */
  type: number;
  constant: number;
  constantMin: number;
  constantMax: number;
  gradient: Curve;
  gradientMin: Curve;
  gradientMax: Curve;
}

export interface TextureSheetAnimation {
  enable: boolean;
  /** Columns and rows. */
  tiles: Vector2;
  /** 0 runs over the whole sheet, 1 over a single row. */
  type: number;
  randomRow: boolean;
  rowIndex: number;
  cycles: number;
  startFrame: Frames;
  frame: Frames;
}

const axisValue = (type: number): AxisValue => ({
  separateAxes: false,
  type,
  constant: 0,
  constantMin: 0,
  constantMax: 0,
  constantSeparate: [0, 0, 0],
  constantMinSeparate: [0, 0, 0],
  constantMaxSeparate: [0, 0, 0],
  gradient: noCurve(),
  gradientMin: noCurve(),
  gradientMax: noCurve(),
  gradientSeparate: noCurves(),
  gradientMinSeparate: noCurves(),
  gradientMaxSeparate: noCurves(),
});

const frames = (): Frames => ({
  type: 0,
  constant: 0,
  constantMin: 0,
  constantMax: 0,
  gradient: noCurve(),
  gradientMin: noCurve(),
  gradientMax: noCurve(),
});

export const emission = (): Emission => ({ enbale: true, emissionRate: 10, bursts: [] });

/** The modules as they are before somebody sets their values. */
export const newModule = {
  velocityOverLifetime: (): VelocityOverLifetime => ({
    enbale: true,
    space: 0,
    velocity: {
      type: 0,
      constant: [0, 0, 0],
      constantMin: [0, 0, 0],
      constantMax: [0, 0, 0],
      gradient: noCurves(),
      gradientMin: noCurves(),
      gradientMax: noCurves(),
    },
  }),
  colorOverLifetime: (): ColorOverLifetime => ({
    enbale: true,
    color: {
      type: 0,
      constant: [1, 1, 1, 1],
      constantMin: [1, 1, 1, 1],
      constantMax: [1, 1, 1, 1],
      gradient: noGradient(),
      gradientMin: noGradient(),
      gradientMax: noGradient(),
    },
  }),
  sizeOverLifetime: (): SizeOverLifetime => ({ enbale: true, size: axisValue(0) }),
  rotationOverLifetime: (): RotationOverLifetime => ({ enbale: true, angularVelocity: axisValue(0) }),
  textureSheetAnimation: (): TextureSheetAnimation => ({
    enable: true,
    tiles: [1, 1],
    type: 0,
    randomRow: false,
    rowIndex: 0,
    cycles: 1,
    startFrame: frames(),
    frame: frames(),
  }),
};
