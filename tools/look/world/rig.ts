import { at, join, move, type Place, turn, unit, type Vec } from "./shapes.js";

/** Every number that an action can move. Angles in degrees, lengths in pixels; r and l are the right and the left limb. */
export const rest = {
  x: 0, y: 0, z: 0, nod: 0, yaw: 0, tilt: 0,
  bow: 4, twist: 0, lean: 0,
  headNod: -8, headYaw: 0, headTilt: 0,
  rLift: 8, rOut: 16, rAcross: 0, rBend: 28, rWrist: 70,
  lLift: 8, lOut: 16, lAcross: 0, lBend: 28, lWrist: 90,
  rFootX: -9, rFootY: 0, rFootZ: -1, rFootNod: 0, rFootYaw: -14,
  lFootX: 9, lFootY: 0, lFootZ: 2, lFootNod: 0, lFootYaw: 14,
  /** How far loose cloth and hair trail behind, and where their flutter stands. */
  flow: 0.15, beat: 0,
  /** How far a bow is drawn. */
  draw: 0,
};
export type Pose = typeof rest;

export interface Build {
  readonly hips: number;
  readonly torso: number;
  readonly shoulders: number;
  readonly stance: number;
  readonly arm: number;
  readonly head: number;
}
export const person: Build = { hips: 41, torso: 35, shoulders: 14, stance: 7, arm: 15, head: 21 };

export interface Limb {
  readonly joints: readonly [Vec, Vec, Vec];
  /** The hand or the foot. */
  readonly end: Place;
}
export interface Joints {
  readonly hips: Place;
  readonly chest: Place;
  readonly head: Place;
  readonly rArm: Limb;
  readonly lArm: Limb;
  readonly rLeg: Limb;
  readonly lLeg: Limb;
}

const origin: Vec = [0, 0, 0];

function arm(shoulder: Place, length: number, bend: number, wrist: number): Limb {
  const elbow = join(shoulder, move(0, -length, 0), turn(-bend));
  const hand = join(elbow, move(0, -length, 0));
  return { joints: [at(shoulder, origin), at(elbow, origin), at(hand, origin)], end: join(hand, turn(wrist)) };
}

/** The knee follows from where the foot stands, so that a planted foot stays planted. It bends towards `ahead`. */
function leg(hip: Vec, end: Place, length: number, ahead: Vec): Limb {
  const ankle = at(end, origin);
  const reach: Vec = [ankle[0] - hip[0], ankle[1] - hip[1], ankle[2] - hip[2]];
  const straight = Math.hypot(...reach);
  const bulge = Math.sqrt(Math.max(0, length * length - straight * straight)) / 2;
  const along = unit(reach);
  const dot = ahead[0] * along[0] + ahead[1] * along[1] + ahead[2] * along[2];
  const out = unit([ahead[0] - along[0] * dot, ahead[1] - along[1] * dot, ahead[2] - along[2] * dot]);
  const knee: Vec = [hip[0] + reach[0] / 2 + out[0] * bulge, hip[1] + reach[1] / 2 + out[1] * bulge, hip[2] + reach[2] / 2 + out[2] * bulge];
  return { joints: [hip, knee, ankle], end };
}

export function joints(p: Pose, build: Build = person): Joints {
  const turned = turn(p.nod, p.yaw, p.tilt);
  const hips = join(move(p.x, build.hips + p.y, p.z), turned);
  const chest = join(hips, move(0, 7, 0), turn(p.bow, p.twist, p.lean));
  const shoulder = (side: 1 | -1, lift: number, out: number, across: number): Place =>
    join(chest, move(side * build.shoulders, build.torso - 15, 0), turn(0, -side * across), turn(0, 0, side * out), turn(-lift));
  const foot = (x: number, y: number, z: number, nod: number, yaw: number): Place => join(move(x, y + 7, z), turn(0, yaw), turn(nod));
  const knees = (side: 1 | -1): Vec => at(turned, [side * 0.25, 0, 1]);
  return {
    hips,
    chest,
    head: join(chest, move(0, build.torso - 7, 0), turn(p.headNod, p.headYaw, p.headTilt), move(0, build.head, 0)),
    rArm: arm(shoulder(-1, p.rLift, p.rOut, p.rAcross), build.arm, p.rBend, p.rWrist),
    lArm: arm(shoulder(1, p.lLift, p.lOut, p.lAcross), build.arm, p.lBend, p.lWrist),
    rLeg: leg(at(hips, [-build.stance, 0, 0]), foot(p.rFootX, p.rFootY, p.rFootZ, p.rFootNod, p.rFootYaw), build.hips - 5, knees(-1)),
    lLeg: leg(at(hips, [build.stance, 0, 0]), foot(p.lFootX, p.lFootY, p.lFootZ, p.lFootNod, p.lFootYaw), build.hips - 5, knees(1)),
  };
}

/** The same for what goes on four legs: fr is the front right foot, bl the back left one. */
export const beastRest = {
  x: 0, y: 0, z: 0, nod: 0, yaw: 0, tilt: 0,
  neck: 0, headNod: 0, headYaw: 0, jaw: 0, tail: 0, flow: 0, beat: 0,
  frY: 0, frZ: 0, flY: 0, flZ: 0, brY: 0, brZ: 0, blY: 0, blZ: 0,
};
export type BeastPose = typeof beastRest;

export interface BeastBuild {
  readonly height: number;
  readonly length: number;
  readonly stance: number;
  readonly neck: readonly [length: number, angle: number];
}
export interface BeastJoints {
  readonly body: Place;
  readonly neck: readonly [Vec, Vec];
  readonly head: Place;
  readonly legs: readonly Limb[];
}

export function beastJoints(p: BeastPose, build: BeastBuild): BeastJoints {
  const turned = turn(p.nod, p.yaw, p.tilt);
  const body = join(move(p.x, build.height + p.y, p.z), turned);
  const half = build.length / 2;
  const neck = join(body, move(0, 2, half), turn(p.neck - build.neck[1]));
  const head = join(neck, move(0, 0, build.neck[0]), turn(build.neck[1] - p.neck + p.headNod, p.headYaw));
  const lying = Math.abs(p.tilt) > 45;
  const limb = (side: 1 | -1, end: 1 | -1, y: number, z: number): Limb => {
    const place = move(side * build.stance, y + 4, end * half * 0.86 + z);
    const foot = lying ? join(body, move(0, -build.height, 0), place) : place;
    return leg(at(body, [side * build.stance * 0.9, -2, end * half * 0.86]), foot, build.height - 2, at(turned, [0, 0, -end]));
  };
  return {
    body, head, neck: [at(neck, origin), at(head, origin)],
    legs: [limb(-1, 1, p.frY, p.frZ), limb(1, 1, p.flY, p.flZ), limb(-1, -1, p.brY, p.brZ), limb(1, -1, p.blY, p.blZ)],
  };
}
