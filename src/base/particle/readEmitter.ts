/*
 * Turns the parsed description of an emitter into settings on a SnowflakeParticle3D and a look for
 * its renderer. The values already present act as the schema: fill walks the description and lets
 * the kind of each old value decide how the new one is read. Optional modules are created only
 * when the description names them. Anything unknown or of the wrong kind throws an error with the
 * path to it.
 */
import type { Curve } from "./curves";
import { type Burst, newModule, type Vector3 } from "./modules";
import { newShape } from "./Shape";
import type { SnowflakeParticle3D } from "./SnowflakeParticle3D";
import { SnowflakeParticleUtils } from "./SnowflakeParticleUtils";

/** What an emitter is drawn with, by the names of the files. */
export interface EmitterLook {
  renderMode: number;
  mesh: string;
  texture: string;
  /** "alpha" or "add". */
  blend: string;
  stretchedBillboardCameraSpeedScale: number;
  stretchedBillboardSpeedScale: number;
  stretchedBillboardLengthScale: number;
  sortingFudge: number;
}

/** How a description calls the entries of its curves. */
const curveReaders: Readonly<Record<string, (data: never) => Curve>> = {
  startLifetimes: SnowflakeParticleUtils._initStartLife,
  velocitys: SnowflakeParticleUtils._initParticleVelocity,
  sizes: SnowflakeParticleUtils._initParticleSize,
  angularVelocitys: SnowflakeParticleUtils._initParticleRotation,
  frames: SnowflakeParticleUtils._initParticleFrame,
};

/** Sets an emitter up as a particle file describes it; answers what it is to be drawn with. */
export function readEmitter(description: unknown, emitter: SnowflakeParticle3D): EmitterLook {
  const { particleSystem: system, transform } = emitter;
  // These two are filled in place and go to the transform at the end, so an emitter without a
  // described position or rotation gets zeros rather than what it had before.
  const position: Vector3 = [0, 0, 0];
  const rotation: Vector3 = [0, 0, 0];
  const look: EmitterLook = {
    renderMode: 0,
    mesh: "",
    texture: "",
    blend: "alpha",
    stretchedBillboardCameraSpeedScale: 0,
    stretchedBillboardSpeedScale: 0,
    stretchedBillboardLengthScale: 1,
    sortingFudge: 0,
  };
  const parts = {
    name: "",
    position,
    rotation,
    scale: transform.localScale,
    system,
    emission: system.emission,
    render: look,
  };
  const modules = { shape: newShape, ...newModule };
  for (const [name, value] of Object.entries(record(description, "an emitter"))) {
    if (name in modules) {
      // The module starts from its defaults and reaches the system only once it is filled, so a
      // bad description never leaves a half-read module there.
      const module = modules[name as keyof typeof modules]();
      fill(module, value, name);
      Reflect.set(system, name, module);
    } else {
      // Wrapping the single entry lets fill look it up in parts; a wrong lifetime is then reported
      // as "an emitter.system.startLifetimeConstant".
      fill(parts, { [name]: value }, "an emitter");
    }
  }
  // Sorted after the loop, because the emission may stand anywhere in the description and its
  // bursts in any order.
  system.emission.bursts.sort((a, b) => a.time - b.time);
  emitter.name = parts.name;
  for (const axis of [0, 1, 2] as const) transform.localPosition[axis] = position[axis];
  transform.setAngles(rotation);
  return look;
}

/** Takes over the members that a description names; each must be known and of the right kind. */
function fill(target: object, data: unknown, where: string): void {
  for (const [name, value] of Object.entries(record(data, where))) {
    const old: unknown = Reflect.get(target, name);
    const path = `${where}.${name}`;
    // The order of these checks matters: a Float32Array and a colour with rgbs are objects too and
    // would otherwise be filled member by member.
    if (old instanceof Float32Array) {
      Reflect.set(target, name, curveFrom(value, path));
    } else if (Array.isArray(old)) {
      // The array is changed in place, since others hold it: readEmitter reads position and
      // rotation from its own references afterwards.
      old.splice(
        0,
        old.length,
        ...(name === "bursts" ? burstsFrom(value, path) : numbersFrom(value, old.length, path)),
      );
    } else if (old instanceof Object && "rgbs" in old) {
      Reflect.set(target, name, SnowflakeParticleUtils._initParticleColor(value as never));
    } else if (old instanceof Object && typeof old !== "function") {
      fill(old, value, path);
    } else if (typeof old === typeof value && old !== undefined) {
      // Numbers, strings and booleans must keep their type. A member that is undefined is unknown,
      // so a misspelt name ends in the error below.
      Reflect.set(target, name, value);
    } else {
      throw new Error(`${path} is not known as ${JSON.stringify(value)}`);
    }
  }
}

function curveFrom(data: unknown, path: string): Curve {
  // The first key picks the reader: data that begins with "sizes" goes to _initParticleSize. An
  // object without keys finds no reader and throws.
  const read = curveReaders[Object.keys(record(data, path))[0] ?? ""];
  if (!read) throw new Error(`${path} has no entries of a curve`);
  return read(data as never);
}

function burstsFrom(data: unknown, path: string): Burst[] {
  // The bursts may come as a list or as an object with keys. Each starts from zeros, so a count
  // that is left out stays 0.
  return Object.values(record(data, path)).map((entry) => {
    const burst: Burst = { time: 0, minCount: 0, maxCount: 0 };
    fill(burst, entry, path);
    return burst;
  });
}

function numbersFrom(data: unknown, length: number, path: string): number[] {
  // The length asked for is that of the default, so a position takes exactly three numbers.
  const isVector = Array.isArray(data) && data.length === length && data.every((value) => typeof value === "number");
  if (!isVector) throw new Error(`${path} is no list of ${length} numbers`);
  return [...data];
}

function record(data: unknown, where: string): object {
  // Lists pass as well; null, numbers and strings don't.
  if (data instanceof Object) return data;
  throw new Error(`${where} is not described`);
}
