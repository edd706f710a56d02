import type { Atlas } from "../../look/world/atlas";
import { pack } from "../../look/world/atlas";
import { effects, frameOf } from "../../look/world/effects";

export interface FramesJob {
  readonly kind: "effect";
  readonly name: string;
}

/** A frame atlas: the description, then its page. */
export default function frames(job: FramesJob): Uint8Array[] {
  const { picture, sheet } = draw(job);
  const described = Object.fromEntries(
    sheet.frames.map(({ x, y, width, height, offsetX, offsetY }, i) => {
      // The frame stands in a picture whose middle is the point that it is put on.
      const sourceSize = { w: 2048, h: 2048 };
      const spriteSourceSize = { x: 1024 + offsetX, y: 1024 + offsetY };
      return [`${i}`, { frame: { x, y, w: width, h: height }, spriteSourceSize, sourceSize }];
    }),
  );
  const meta = { image: "2.png", interval: Math.round(1000 / sheet.perSecond) };
  return [new TextEncoder().encode(JSON.stringify({ frames: described, meta })), picture.encodeSync("png")];
}

function draw({ name }: FramesJob): Atlas {
  const effect = effects[name];
  if (!effect) throw new Error(`there is no effect ${name}`);
  const moments = Array.from(
    { length: effect.frames },
    (_, i) => i / (effect.loop ? effect.frames : effect.frames - 1),
  );
  return pack(
    moments.map((t) => frameOf(effect, t)),
    effect,
  );
}
