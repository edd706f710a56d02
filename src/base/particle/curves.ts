/** Pairs of key and value, sorted by key. */
export type Curve = Float32Array<ArrayBuffer>;

export interface Curves {
  x: Curve;
  y: Curve;
  z: Curve;
}

/** Colours keep their alpha apart. */
export interface ColorGradient {
  alphas: Curve;
  /** Key, red, green and blue in turn. */
  rgbs: Curve;
}

/** The shader has room for so many keys. */
export const MOST_KEYS = 8;

export const noCurve = (): Curve => new Float32Array();
export const noCurves = (): Curves => ({ x: noCurve(), y: noCurve(), z: noCurve() });
export const noGradient = (): ColorGradient => ({ alphas: noCurve(), rgbs: noCurve() });

/** The largest value of a curve, 0 for an empty one. */
export function largest(curve: Curve): number {
  let most = 0;
  for (let i = 1; i < curve.length; i += 2) most = Math.max(most, curve[i] ?? 0);
  return most;
}

/** As long as the shader expects it: the last entry stands for all that follow. */
export function filled(curve: Curve, floatsPerKey = 2): Curve {
  const all = new Float32Array(MOST_KEYS * floatsPerKey);
  all.set(curve);
  const last = curve.slice(-floatsPerKey);
  for (let at = curve.length; at < all.length; at += floatsPerKey) all.set(last, at);
  return all;
}
