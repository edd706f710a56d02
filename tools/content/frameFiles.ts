import type { Atlas } from "../look/world/atlas";

/** The frame stands in a picture whose middle is the point that it is put on. */
const ROOM = 2048;

/** The files of a frame atlas: the description, then its page. */
export function frameFiles({ picture, sheet }: Atlas, image: string, form: object = {}): Uint8Array[] {
  const frames = Object.fromEntries(
    sheet.frames.map(({ x, y, width, height, offsetX, offsetY }, i) => {
      const spriteSourceSize = { x: ROOM / 2 + offsetX, y: ROOM / 2 + offsetY };
      return [`${i}`, { frame: { x, y, w: width, h: height }, spriteSourceSize, sourceSize: { w: ROOM, h: ROOM } }];
    }),
  );
  const [x, y] = sheet.frames[0]?.seat ?? [0, 0];
  const meta = {
    image,
    interval: Math.round(1000 / sheet.perSecond),
    ...form,
    ...(sheet.stride && { stride: Math.round(sheet.stride) }),
    ...(sheet.frames[0]?.seat && { seat: [x, -y] }),
  };
  return [new TextEncoder().encode(JSON.stringify({ frames, meta })), picture.encodeSync("png")];
}
