import { tab } from "../look/ui/buttons";
import { checkBox } from "../look/ui/marks";
import { type Canvas, type Pen, picture } from "../look/ui/paint";
import type { Drawing } from "./Drawings";
import { drawPicture } from "./drawPicture";
import type { Picture } from "./PictureWish";

type Look = (pen: Pen, width: number, height: number, chosen: boolean) => void;

/** Controls whose last state says that they are chosen, and so looks different, not just pressed. */
const choosing: readonly (readonly [name: RegExp, look: Look])[] = [
  [/yeqian|xuanxiang|btn_\w*tab|^tab\//, (pen, w, h, chosen) => tab(pen, w, h, chosen)],
  [/check_?box|gouxuan|tonyong_27|_gou\d*\./, (pen, w, h, chosen) => checkBox(pen, w, h, chosen)],
];

/** A picture with the code that draws it. */
export interface DrawnPicture extends Picture {
  readonly drawing: Drawing;
}

/** Draws a picture with all its states below each other: normal, with three of them hovered, and pressed or chosen. */
export async function drawStates({ path, width, height, states, drawing }: DrawnPicture): Promise<Canvas> {
  if (states === 1) return drawPicture(path, width, height, drawing);
  const look = choosing.find(([name]) => name.test(path))?.[1];
  const chosen = look && picture(width, height, (pen) => look(pen, width, height, true));
  const normal = look
    ? picture(width, height, (pen) => look(pen, width, height, false))
    : await drawPicture(path, width, height, drawing);
  return picture(width, height * states, (pen) => {
    pen.drawImage(normal, 0, 0);
    pen.filter = "brightness(1.12)";
    for (let i = 1; i < states - 1; i++) pen.drawImage(normal, 0, height * i);
    const top = height * (states - 1);
    pen.filter = chosen ? "none" : "brightness(0.84) saturate(1.2)";
    // What is pressed gives way a little.
    if (chosen) pen.drawImage(chosen, 0, top);
    else pen.drawImage(normal, width * 0.015, top + height * 0.015, width * 0.97, height * 0.97);
  });
}
