/*
 * Turns the modules of an emitter into shader defines and numbered shader values. For each kind of
 * module a function first clears its range of slots, then swaps the defines of its group, and last
 * writes the values that the module's type calls for. Without a module it ends with cleared slots
 * and no define; one that is switched off loses its define but still has its values written. The
 * helpers at the end choose between one value for all axes and one for each.
 */
import { type ColorGradient, type Curves, filled } from "./curves";
import type {
  AxisValue,
  ColorOverLifetime,
  RotationOverLifetime,
  SizeOverLifetime,
  TextureSheetAnimation,
  VelocityOverLifetime,
} from "./modules";
import type { Slot } from "./ShaderValues";
import { SnowflakeParticle3D as Emitter } from "./SnowflakeParticle3D";
import type { SnowflakeParticleRender } from "./SnowflakeParticleRender";

/** Tells the shader which modules change a particle over its life, and by how much. */

export function showVelocity(render: SnowflakeParticleRender, module: VelocityOverLifetime | null): void {
  // The order is that of `velocity.type`, which serves as the index: 0 constant, 1 curves, 2 two
  // constants, 3 two sets of curves.
  const group = [
    Emitter.SHADERDEFINE_VELOCITYOVERLIFETIMECONSTANT,
    Emitter.SHADERDEFINE_VELOCITYOVERLIFETIMECURVE,
    Emitter.SHADERDEFINE_VELOCITYOVERLIFETIMERANDOMCONSTANT,
    Emitter.SHADERDEFINE_VELOCITYOVERLIFETIMERANDOMCURVE,
  ];
  const { values } = render;
  // Has to come before the values are set. Going from type 2 to type 0 would otherwise leave the
  // old upper constant in slot 17.
  values.clear(13, 21);
  render.change(group, module?.enbale ? (group[module.velocity.type] ?? 0) : 0);
  if (!module) return;
  const { type, constant, constantMin, constantMax, gradient, gradientMin, gradientMax } = module.velocity;
  values.set(21, module.space);
  if (type === 0) values.set(13, constant);
  if (type === 1) setCurves(render, [14, 15, 16], gradient);
  if (type === 2) {
    // The lower bound shares its slot with the plain constant, just as the lower curves share 14
    // to 16 with the plain ones; the upper bounds have slots of their own.
    values.set(13, constantMin);
    values.set(17, constantMax);
  }
  if (type === 3) {
    setCurves(render, [14, 15, 16], gradientMin);
    setCurves(render, [18, 19, 20], gradientMax);
  }
}

/** Types 0 and 2 act on the colour that a particle is born with. */
export function showColor(render: SnowflakeParticleRender, module: ColorOverLifetime | null): void {
  const gradients = Emitter.SHADERDEFINE_COLOROVERLIFETIME;
  const random = Emitter.SHADERDEFINE_RANDOMCOLOROVERLIFETIME;
  const type = module?.color.type;
  // An alpha key takes 2 floats and a colour key 4, so `filled` makes 16 and 32 floats of them. A
  // lone alpha key 0, 1 is repeated eight times; an empty curve becomes all zeros.
  const set = (alphas: Slot, rgbs: Slot, gradient: ColorGradient): void => {
    render.values.set(alphas, filled(gradient.alphas));
    render.values.set(rgbs, filled(gradient.rgbs, 4));
  };
  render.values.clear(22, 25);
  render.change([gradients, random], module?.enbale ? (type === 1 ? gradients : type === 3 ? random : 0) : 0);
  if (!module) return;
  if (type === 1) set(22, 23, module.color.gradient);
  if (type === 3) {
    set(22, 23, module.color.gradientMin);
    set(24, 25, module.color.gradientMax);
  }
}

/** Type 1 acts on the size that a particle is born with. */
export function showSize(render: SnowflakeParticleRender, module: SizeOverLifetime | null): void {
  // The 0 holds the place of type 1, which has no define, so that the type can be the index here
  // and in `apart`.
  const together = [Emitter.SHADERDEFINE_SIZEOVERLIFETIMECURVE, 0, Emitter.SHADERDEFINE_SIZEOVERLIFETIMERANDOMCURVES];
  const apart = [
    Emitter.SHADERDEFINE_SIZEOVERLIFETIMECURVESEPERATE,
    0,
    Emitter.SHADERDEFINE_SIZEOVERLIFETIMERANDOMCURVESSEPERATE,
  ];
  render.values.clear(26, 33);
  const define = module && (module.size.separateAxes ? apart : together)[module.size.type];
  // Both lists belong to the group, so that a change of `separateAxes` also takes away the define
  // of the other kind.
  render.change([...together, ...apart], module?.enbale ? (define ?? 0) : 0);
  if (module?.size.type === 0) setCurve(render, module.size, "gradient", 26, [27, 28, 29]);
  if (module?.size.type === 2) {
    setCurve(render, module.size, "gradientMin", 26, [27, 28, 29]);
    setCurve(render, module.size, "gradientMax", 30, [31, 32, 33]);
  }
}

/**
 * Two defines work together here: one says whether the axes are separate, the other which type
 * applies. Separate axes with type 3 give `apart` joined with the random curves, and the values go
 * to 37 to 39 and 44 to 46.
 */
export function showRotation(render: SnowflakeParticleRender, module: RotationOverLifetime | null): void {
  const together = Emitter.SHADERDEFINE_ROTATIONOVERLIFETIME;
  const apart = Emitter.SHADERDEFINE_ROTATIONOVERLIFETIMESEPERATE;
  const types = [
    Emitter.SHADERDEFINE_ROTATIONOVERLIFETIMECONSTANT,
    Emitter.SHADERDEFINE_ROTATIONOVERLIFETIMECURVE,
    Emitter.SHADERDEFINE_ROTATIONOVERLIFETIMERANDOMCONSTANTS,
    Emitter.SHADERDEFINE_ROTATIONOVERLIFETIMERANDOMCURVES,
  ];
  const { values } = render;
  values.clear(34, 46);
  const turn = module?.angularVelocity;
  const axes = turn?.separateAxes ? apart : together;
  // Without a module `axes` still holds `together`, but 0 is passed on, so nothing is switched on.
  render.change([together, apart, ...types], turn && module.enbale ? axes | (types[turn.type] ?? 0) : 0);
  if (turn?.type === 0) setConstant(render, turn, "constant", 34, 35);
  if (turn?.type === 1) setCurve(render, turn, "gradient", 36, [37, 38, 39]);
  if (turn?.type === 2) {
    setConstant(render, turn, "constantMin", 34, 35);
    setConstant(render, turn, "constantMax", 41, 42);
  }
  if (turn?.type === 3) {
    setCurve(render, turn, "gradientMin", 36, [37, 38, 39]);
    setCurve(render, turn, "gradientMax", 43, [44, 45, 46]);
  }
}

/** Frames that don't change act on the cell that a particle is born with. */
export function showSheet(render: SnowflakeParticleRender, module: TextureSheetAnimation | null): void {
  const curve = Emitter.SHADERDEFINE_TEXTURESHEETANIMATIONCURVE;
  const random = Emitter.SHADERDEFINE_TEXTURESHEETANIMATIONRANDOMCURVE;
  const type = module?.frame.type;
  const { values } = render;
  values.clear(48, 52);
  render.change([curve, random], module?.enable ? (type === 1 ? curve : type === 3 ? random : 0) : 0);
  // Types 0 and 2 leave the slots cleared, as they have no define that would read them.
  if (!module || (type !== 1 && type !== 3)) return;
  const { tiles, frame, cycles } = module;
  values.set(48, cycles);
  // The size of a cell as a share of the sheet: 4 columns and 2 rows give 0.25 and 0.5.
  values.set(49, [1 / tiles[0], 1 / tiles[1]]);
  values.set(50, filled(type === 1 ? frame.gradient : frame.gradientMin));
  if (type === 3) values.set(51, filled(frame.gradientMax));
  // The number is turned round on the way: type 0, the whole sheet, becomes 1, and a single row
  // becomes 0.
  values.set(52, module.type === 0 ? 1 : 0);
}

type Three<T> = readonly [x: T, y: T, z: T];

function setCurves({ values }: SnowflakeParticleRender, [x, y, z]: Three<Slot>, curves: Curves): void {
  values.set(x, filled(curves.x));
  values.set(y, filled(curves.y));
  values.set(z, filled(curves.z));
}

function setCurve(
  render: SnowflakeParticleRender,
  value: AxisValue,
  name: "gradient" | "gradientMin" | "gradientMax",
  together: Slot,
  apart: Three<Slot>,
): void {
  // The name of the field is put together, so `gradientMin` reads `gradientMinSeparate`. The
  // fields of `AxisValue` have to keep to this pattern. The choice must also agree with the define
  // set by the caller, which depends on the same `separateAxes`.
  if (value.separateAxes) setCurves(render, apart, value[`${name}Separate`]);
  else render.values.set(together, filled(value[name]));
}

function setConstant(
  { values }: SnowflakeParticleRender,
  value: AxisValue,
  name: "constant" | "constantMin" | "constantMax",
  together: Slot,
  apart: Slot,
): void {
  // The slot for separate axes takes three numbers, the other a single one, which is why they
  // can't share one.
  if (value.separateAxes) values.set(apart, value[`${name}Separate`]);
  else values.set(together, value[name]);
}
