/*
 * Works out the start values of one new particle from the settings of its system. The results stay
 * in static fields that the next call of create overwrites, so they must be read before another
 * particle is made. Random settings take numbers from the system's streams, and constant ones take
 * none. Factors over the lifetime that do not change with age are multiplied into the start values
 * here.
 */
import type { TextureSheetAnimation, Vector3, Vector4 } from "./modules";
import { Stream } from "./Rand";
import type { SnowflakeParticleRender } from "./SnowflakeParticleRender";
import type { SnowflakeParticleSystem } from "./SnowflakeParticleSystem";
import { SnowflakeParticleUtils } from "./SnowflakeParticleUtils";
import type { Transform3D } from "./Transform3D";

type Draw = () => number;

const AXES = [0, 1, 2] as const;
const CHANNELS = [0, 1, 2, 3] as const;

/**
 * A share of 0 gives the least and 1 the most: between(2, 6, 0.25) is 3.
 */
const between = (least: number, most: number, share: number): number => least + (most - least) * share;

/** The start values of the particle that is born next. There is one record for all. */
export class SnowflakeParticleData {
  static startLifeTime = 0;
  static startSpeed = 0;
  static readonly startColor: Vector4 = [1, 1, 1, 1];
  static readonly startSize: Vector3 = [1, 1, 1];
  static readonly startRotation: Vector3 = [0, 0, 0];
  /** Width and height of a cell of the texture sheet, and where the first one starts. */
  static readonly startUVInfo: Vector4 = [1, 1, 0, 0];
  static readonly simulationWorldPostion: Vector3 = [0, 0, 0];
  static readonly simulationWorldRotation: Vector4 = [0, 0, 0, 1];

  static create(system: SnowflakeParticleSystem, render: SnowflakeParticleRender, transform: Transform3D): void {
    createColor(system);
    createSize(system);
    // Render mode 1 takes no numbers for a rotation, and startRotation still holds that of an
    // earlier particle.
    if (render.renderMode !== 1) createRotation(system, render.renderMode === 4);
    SnowflakeParticleData.startLifeTime = lifetimeOf(system);
    const { startSpeedConstant, startSpeedConstantMin, startSpeedConstantMax } = system;
    SnowflakeParticleData.startSpeed =
      system.startSpeedType === 2
        ? between(startSpeedConstantMin, startSpeedConstantMax, system._draw(Stream.startSpeed))
        : startSpeedConstant;
    createCell(system);
    // Space 0 notes where the emitter stands at the birth. In space 1 both fields keep what an
    // earlier particle left in them.
    if (system.simulationSpace === 0) {
      for (const axis of AXES) SnowflakeParticleData.simulationWorldPostion[axis] = transform.position[axis];
      for (const i of CHANNELS) SnowflakeParticleData.simulationWorldRotation[i] = transform.rotation[i];
    } else if (system.simulationSpace !== 1) {
      throw new Error(`there is no simulation space ${system.simulationSpace}`);
    }
  }
}

function createColor(system: SnowflakeParticleSystem): void {
  const { startColor } = SnowflakeParticleData;
  const { startColorConstant, startColorConstantMin, startColorConstantMax } = system;
  const mixed = system.startColorType === 2;
  // One share for all four channels keeps the colour on the line between its bounds: halfway from
  // red to blue is 0.5, 0, 0.5.
  const share = mixed ? system._draw(Stream.startColor) : 0;
  for (const i of CHANNELS) {
    startColor[i] = mixed ? between(startColorConstantMin[i], startColorConstantMax[i], share) : startColorConstant[i];
  }
  // This multiplies what the loop above has written, so it has to come after it.
  const module = system.colorOverLifetime;
  if (!module?.enbale) return;
  const { type, constant, constantMin, constantMax } = module.color;
  // Types 0 and 2 give a factor that holds for the whole life, so it can go into the start colour.
  // Other types leave that colour as it is.
  if (type !== 0 && type !== 2) return;
  const factor = type === 2 ? system._draw(Stream.color) : 0;
  for (const i of CHANNELS) {
    startColor[i] *= type === 2 ? between(constantMin[i], constantMax[i], factor) : constant[i];
  }
}

function createSize(system: SnowflakeParticleSystem): void {
  const { startSize } = SnowflakeParticleData;
  // Each call takes the next number of the stream: a size for all axes uses one, separate axes use
  // three.
  const draw = (): number => system._draw(Stream.startSize);
  const { startSizeConstantMin, startSizeConstantMax, startSizeConstantMinSeparate, startSizeConstantMaxSeparate } =
    system;
  if (system.startSizeType !== 2) {
    if (system.threeDStartSize) copy(system.startSizeConstantSeparate, startSize);
    else startSize.fill(system.startSizeConstant);
  } else if (system.threeDStartSize) {
    mixAxes(startSizeConstantMinSeparate, startSizeConstantMaxSeparate, draw, startSize);
  } else {
    // A single number for all axes keeps the particle's proportions.
    startSize.fill(between(startSizeConstantMin, startSizeConstantMax, draw()));
  }
  const module = system.sizeOverLifetime;
  // Type 1 picks a factor between two constants once, at the birth; other types change nothing
  // here.
  if (!module?.enbale || module.size.type !== 1) return;
  const { separateAxes, constantMin, constantMax, constantMinSeparate, constantMaxSeparate } = module.size;
  // With separate axes nothing is drawn here, as the loop draws for each axis. Otherwise a size of
  // 2 with bounds 0.5 and 1.5 and a share of 0.25 gets the factor 0.75 and becomes 1.5.
  const factor = separateAxes ? 0 : between(constantMin, constantMax, system._draw(Stream.size));
  for (const axis of AXES) {
    startSize[axis] *= separateAxes
      ? between(constantMinSeparate[axis], constantMaxSeparate[axis], system._draw(Stream.size))
      : factor;
  }
}

function createRotation(system: SnowflakeParticleSystem, isMesh: boolean): void {
  const { startRotation } = SnowflakeParticleData;
  const draw = (): number => system._draw(Stream.startRotation);
  const { startRotationType, randomizeRotationDirection, _rand, _randomSeeds } = system;
  if (system.threeDStartRotation) {
    const { startRotationConstantMinSeparate, startRotationConstantMaxSeparate } = system;
    if (startRotationType === 2) {
      mixAxes(startRotationConstantMinSeparate, startRotationConstantMaxSeparate, draw, startRotation);
    } else {
      copy(system.startRotationConstantSeparate, startRotation);
    }
    // The same array goes in and comes out, so the angles are changed in place.
    SnowflakeParticleUtils._randomInvertRoationArray(
      startRotation,
      startRotation,
      randomizeRotationDirection,
      _rand,
      _randomSeeds,
    );
    // For the same setting a flat particle gets the opposite z angle to a mesh.
    if (!isMesh) startRotation[2] = -startRotation[2];
    return;
  }
  const { startRotationConstant, startRotationConstantMin, startRotationConstantMax } = system;
  const rotation =
    startRotationType === 2
      ? between(startRotationConstantMin, startRotationConstantMax, draw())
      : startRotationConstant;
  // A single angle goes into the first place, whichever axis it is meant for.
  startRotation[0] = SnowflakeParticleUtils._randomInvertRoation(
    rotation,
    randomizeRotationDirection,
    _rand,
    _randomSeeds,
  );
  // The record is shared, so the angles of an earlier particle have to be wiped out.
  startRotation[1] = startRotation[2] = 0;
}

function lifetimeOf(system: SnowflakeParticleSystem): number {
  // The function is called apart from its class here, so it must not rely on this.
  const at = SnowflakeParticleUtils._getStartLifetimeFromGradient;
  const { emissionTime, startLifeTimeGradientMin, startLifeTimeGradientMax } = system;
  switch (system.startLifetimeType) {
    case 1:
      // The gradient is read at the system's emission time, so the lifetime depends on when the
      // particle is born.
      return at(system.startLifeTimeGradient, emissionTime);
    case 2: {
      const { startLifetimeConstantMin, startLifetimeConstantMax } = system;
      return between(startLifetimeConstantMin, startLifetimeConstantMax, system._draw(Stream.startLifetime));
    }
    case 3: {
      const share = system._draw(Stream.startLifetime);
      // One share serves both gradients: if they give 2 and 4 at this time, a share of 0.5 makes
      // 3.
      return between(at(startLifeTimeGradientMin, emissionTime), at(startLifeTimeGradientMax, emissionTime), share);
    }
    default:
      return system.startLifetimeConstant;
  }
}

function createCell(system: SnowflakeParticleSystem): void {
  const { startUVInfo } = SnowflakeParticleData;
  const sheet = system.textureSheetAnimation;
  if (!sheet?.enable) {
    copy([1, 1, 0], startUVInfo);
    // copy writes three numbers, so the fourth is set by itself. The cell is then the whole
    // texture.
    startUVInfo[3] = 0;
    return;
  }
  const [columns, rows] = sheet.tiles;
  const frame = firstFrame(sheet, system);
  // Type 0 counts frames through the whole sheet, row by row. Other types stay in one row; as long
  // as a draw is below 1, a drawn row is at most rows - 1.
  const row =
    sheet.type === 0
      ? Math.floor(frame / columns)
      : sheet.randomRow
        ? Math.floor(system._draw(Stream.sheetRow) * rows)
        : sheet.rowIndex;
  startUVInfo[0] = 1 / columns;
  startUVInfo[1] = 1 / rows;
  // The column wraps round and drops fractions. With 4 columns and 2 rows, frame 6 of type 0 is
  // column 2 in row 1, so the record becomes 0.25, 0.5, 0.5, 0.5.
  startUVInfo[2] = Math.floor(frame % columns) / columns;
  startUVInfo[3] = row / rows;
}

function firstFrame({ startFrame, frame }: TextureSheetAnimation, system: SnowflakeParticleSystem): number {
  const first =
    startFrame.type === 1
      ? between(startFrame.constantMin, startFrame.constantMax, system._draw(Stream.startFrame))
      : startFrame.constant;
  // Frame types 0 and 2 shift the first frame by an amount that is settled at the birth; others
  // add nothing here.
  if (frame.type === 0) return first + frame.constant;
  if (frame.type !== 2) return first;
  return first + between(frame.constantMin, frame.constantMax, system._draw(Stream.frame));
}

/**
 * The fourth number of a longer vector is left as it was.
 */
function copy(from: Readonly<Vector3>, out: Vector3 | Vector4): void {
  for (const axis of AXES) out[axis] = from[axis];
}

function mixAxes(least: Readonly<Vector3>, most: Readonly<Vector3>, draw: Draw, out: Vector3): void {
  for (const axis of AXES) out[axis] = between(least[axis], most[axis], draw());
}
