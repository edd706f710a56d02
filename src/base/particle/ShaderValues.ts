/*
 * Keeps an emitter's values by slot and turns them into a uniform group under the shader's names
 * when one is asked for. New numbers go into the existing group as long as the kind of each value
 * stays the same; otherwise the group is dropped and the next request builds another. Users should
 * therefore ask for the group at each draw and not keep it.
 */
import { UniformGroup } from "pixi.js";
import { MOST_KEYS } from "./curves";

/** The names that the shader has for an emitter's values, by their slots. */
export const slotNames = {
  0: "uWorldPosition",
  1: "uWorldRotation",
  4: "uPositionScale",
  5: "uSizeScale",
  6: "uScalingMode",
  7: "uGravity",
  8: "uThreeDStartRotation",
  9: "uStretchedLengthScale",
  10: "uStretchedSpeedScale",
  11: "uSimulationSpace",
  12: "uCurrentTime",
  13: "uVelocityConst",
  14: "uVelocityX",
  15: "uVelocityY",
  16: "uVelocityZ",
  17: "uVelocityConstMax",
  18: "uVelocityXMax",
  19: "uVelocityYMax",
  20: "uVelocityZMax",
  21: "uVelocitySpace",
  22: "uColorAlphas",
  23: "uColorRgbs",
  24: "uColorAlphasMax",
  25: "uColorRgbsMax",
  26: "uSize",
  27: "uSizeX",
  28: "uSizeY",
  29: "uSizeZ",
  30: "uSizeMax",
  31: "uSizeXMax",
  32: "uSizeYMax",
  33: "uSizeZMax",
  34: "uRotationConst",
  35: "uRotationConstSeparate",
  36: "uRotation",
  37: "uRotationX",
  38: "uRotationY",
  39: "uRotationZ",
  41: "uRotationConstMax",
  42: "uRotationConstMaxSeparate",
  43: "uRotationMax",
  44: "uRotationXMax",
  45: "uRotationYMax",
  46: "uRotationZMax",
  48: "uSheetCycles",
  49: "uSheetCell",
  50: "uFrames",
  51: "uFramesMax",
  52: "uSheetRows",
} as const;

export type Slot = keyof typeof slotNames;
type Value = number | Float32Array;

/** What an emitter tells the shader, by slot. */
export class ShaderValues {
  private readonly held = new Map<Slot, Value>();
  private made: UniformGroup | null = null;

  get(slot: Slot): Value | undefined {
    return this.held.get(slot);
  }

  set(slot: Slot, value: number | ArrayLike<number>): void {
    const old = this.held.get(slot);
    // An array of the same length is overwritten in place. The group was built around this very
    // array, so it has the new numbers without being rebuilt.
    if (typeof value !== "number" && old instanceof Float32Array && old.length === value.length) {
      old.set(value);
      return;
    }
    // Arrays are copied, so later changes to the caller's array do not come through.
    const held = typeof value === "number" ? value : new Float32Array(value);
    this.held.set(slot, held);
    // A number over a number fits the group as it is. A new slot, or an array of another length,
    // may need another uniform type, so the group is dropped.
    if (typeof held === "number" && typeof old === "number" && this.made) this.made.uniforms[slotNames[slot]] = held;
    else this.made = null;
  }

  /** Forgets all slots from one to another. */
  clear(from: Slot, to: Slot): void {
    for (const slot of [...this.held.keys()]) if (slot >= from && slot <= to) this.held.delete(slot);
    this.made = null;
  }

  /** @internal */
  get _group(): UniformGroup {
    this.made ??= new UniformGroup(
      Object.fromEntries([...this.held].map(([slot, value]) => [slotNames[slot], { value, ...typeOf(value) }])),
    );
    return this.made;
  }
}

/**
 * Up to four floats make a single vector; more than four are a table with room for MOST_KEYS
 * entries.
 */
function typeOf(value: Value) {
  if (typeof value === "number") return { type: "f32", size: 1 } as const;
  if (value.length > 4) {
    // Two floats for each key fill at most 2 * MOST_KEYS, so a longer table has to be one of vec4.
    const isRgb = value.length > 2 * MOST_KEYS;
    return { type: isRgb ? "vec4<f32>" : "vec2<f32>", size: MOST_KEYS } as const;
  }
  return { type: `vec${value.length as 2 | 3 | 4}<f32>`, size: 1 } as const;
}
