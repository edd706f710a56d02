import { half, type Subject } from "../ui/figures";
import { pack } from "./atlas";
import type { Model } from "./models";
import { draw } from "./paint";

const [WIDTH, HEIGHT] = [450, 540];

/** Somebody whom windows show as he is painted, standing on his place. */
export const painted = (subject: () => Subject): Model => ({
  atlas: () => {
    const picture = draw(WIDTH, HEIGHT, (pen) => half(pen, WIDTH, HEIGHT, subject()));
    return pack([{ picture, x: -WIDTH / 2, y: -HEIGHT }], { perSecond: 1, loop: true });
  },
});
