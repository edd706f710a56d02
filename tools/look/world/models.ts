import { inkedPart } from "../inkedPart.js";
import { type Atlas, type Direction, directions, pack } from "./atlas.js";
import { type Effect, frameOf } from "./effects.js";
import type { Figure } from "./motion.js";
import { draw } from "./paint.js";
import { drawProp, type PropName } from "./props.js";
import type { Sprite } from "./solid.js";
import { themes } from "./themes.js";

/** What stands in the world, whoever moves it. */
export interface Model {
  /** Is told the model's folder, for rules that serve several. */
  readonly figure?: (path: string) => Figure;
  /** Only this part of the figure. */
  readonly layer?: "body" | "weapon" | "wings" | "front";
  /** For what has no limbs. */
  readonly atlas?: () => Atlas;
}

/**
 * The models of a feature by their folders in "resources/charactor". A "*" stands for any text: several models there
 * share out whatever has none of its own.
 */
export type Models = Readonly<Record<string, Model | readonly Model[]>>;

/** A thing that only stands there. */
export const thing = (name: PropName): Model => ({ atlas: () => pack([drawProp(name, themes.valley.dress, 1)], { perSecond: 1, loop: true }) });

export const light = (effect: Effect): Model => ({ atlas: () => effectAtlas(effect) });

/** All moments of an effect. */
export function effectAtlas(effect: Effect, direction?: Direction): Atlas {
  const last = effect.loop ? effect.frames : effect.frames - 1;
  const moments = Array.from({ length: effect.frames }, (_, i) => i / last);
  return pack(moments.map((t) => trimmed(frameOf(effect, t, direction && directions[direction]))), effect);
}

/** Moments of an effect are mostly air. */
function trimmed({ picture, x, y }: Sprite): Sprite {
  const part = inkedPart(picture);
  const rest = draw(part.w, part.h, (pen) => pen.drawImage(picture, -part.x, -part.y));
  return { picture: rest, x: x + part.x, y: y + part.y };
}
