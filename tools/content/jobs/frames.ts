/*
 * Draws an effect or one movement of a character and returns it as a frame atlas. `frames` chooses
 * `drawEffect` or `drawCharacter` by the job's kind; both give a picture with its sheet, from
 * which `frames` builds the JSON. Lights go on to `drawEffect`, things become a single frame, and
 * the other characters get a clip from their figure. Unknown names throw, so a job gives both
 * files or none.
 */
import { type Character, movements } from "../../../content/characters";
import type { PageForm } from "../../../content/effects";
import { type Atlas, type Direction, directions, pack, packClip } from "../../look/world/atlas";
import { effects, frameOf } from "../../look/world/effects";
import { monsters } from "../../look/world/monsters";
import type { Clip, Figure } from "../../look/world/motion";
import { mounts } from "../../look/world/mounts";
import { npcs } from "../../look/world/npcs";
import { drawProp, type PropName } from "../../look/world/props";
import { explorer } from "../../look/world/role";
import { join, size } from "../../look/world/shapes";
import { themes } from "../../look/world/themes";

export type FramesJob =
  | {
      readonly kind: "effect";
      readonly name: string;
      readonly image: string;
      readonly direction?: Direction;
      readonly form?: PageForm;
    }
  | {
      readonly kind: "character";
      readonly character: Character;
      readonly file: string;
      readonly direction: Direction;
      readonly image: string;
    };

/** How an atlas tells which pages there are. */
const forms: Readonly<Record<PageForm, object>> = {
  packed: { isastc: true, iszlib: true },
  desktop: { isastc: true, isPCNeed: true },
};

/**
 * A thing has a single frame, so its interval comes out as 1000 milliseconds.
 */
const STILL = { perSecond: 1, loop: true };

/** The frame stands in a picture whose middle is the point that it is put on. */
const ROOM = 2048;
const IN_WINDOWS = 3;

/** A frame atlas: the description, then its page. */
export default function frames(job: FramesJob): Uint8Array[] {
  const { picture, sheet } = job.kind === "effect" ? drawEffect(job.name, job.direction) : drawCharacter(job);
  const described = Object.fromEntries(
    sheet.frames.map(({ x, y, width, height, offsetX, offsetY }, i) => {
      // Offsets count from the middle of the room: an offsetX of -30 is written as 994.
      const spriteSourceSize = { x: ROOM / 2 + offsetX, y: ROOM / 2 + offsetY };
      return [`${i}`, { frame: { x, y, w: width, h: height }, spriteSourceSize, sourceSize: { w: ROOM, h: ROOM } }];
    }),
  );
  // The first frame's seat speaks for all. The zeros only keep the destructuring from failing;
  // without a seat, none is written below.
  const [x, y] = sheet.frames[0]?.seat ?? [0, 0];
  const meta = {
    image: job.image,
    interval: Math.round(1000 / sheet.perSecond),
    ...(job.kind === "effect" && job.form && forms[job.form]),
    ...(sheet.stride && { stride: Math.round(sheet.stride) }),
    ...(sheet.frames[0]?.seat && { seat: [x, -y] }),
  };
  return [new TextEncoder().encode(JSON.stringify({ frames: described, meta })), picture.encodeSync("png")];
}

function drawEffect(name: string, direction?: Direction): Atlas {
  const effect = effects[name];
  if (!effect) throw new Error(`there is no effect ${name}`);
  // A loop stops short of 1, where it begins again: 4 frames give 0, 0.25, 0.5 and 0.75. Without a
  // loop the last frame lands on 1: 5 frames go up in the same steps to the end.
  const moments = Array.from(
    { length: effect.frames },
    (_, i) => i / (effect.loop ? effect.frames : effect.frames - 1),
  );
  return pack(
    moments.map((t) => frameOf(effect, t, direction && directions[direction])),
    effect,
  );
}

function drawCharacter({ character, file, direction }: Extract<FramesJob, { kind: "character" }>): Atlas {
  // A light is drawn without a direction, whatever the job says.
  if (character.kind === "light") return drawEffect(character.name);
  if (character.kind === "thing") return pack([drawProp(character.name as PropName, themes.valley.dress, 1)], STILL);
  // No other movement steps in for a missing clip: the error below names the file.
  const clip = figureOf(character)[movements[character.kind][file] ?? ""];
  if (!clip) throw new Error(`${character.name} has no movement for ${file}`);
  return packClip(file.startsWith("show") ? larger(clip) : clip, direction, character.layer);
}

/** Windows show models larger than the world does. */
const larger = (clip: Clip): Clip => ({
  ...clip,
  solids: (t) => clip.solids(t).map((solid) => ({ ...solid, place: join(size(IN_WINDOWS), solid.place) })),
});

const moving: Readonly<Record<string, Readonly<Record<string, () => Figure>>>> = {
  monster: monsters,
  npc: npcs,
  mount: mounts,
};

/**
 * Only explorers take a weapon, a sword if none is given, and wings. Lights and things must be
 * dealt with before, since they have no entry in `moving` and would throw here.
 */
function figureOf({ kind, name, weapon = "sword", layer }: Character): Figure {
  if (kind === "explorer") return explorer(name as "male" | "female", { weapon, wings: layer === "wings" });
  const make = moving[kind]?.[name];
  if (!make) throw new Error(`there is no ${kind} ${name}`);
  return make();
}
