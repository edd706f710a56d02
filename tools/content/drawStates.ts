import { type Canvas, createCanvas } from "@napi-rs/canvas";
import { tab } from "../look/ui/buttons";
import { drawPicture } from "../look/ui/draw";
import { checkBox } from "../look/ui/marks";
import { type Pen, picture } from "../look/ui/paint";
import type { Picture } from "./PictureWish";

type Look = (pen: Pen, width: number, height: number, chosen: boolean) => void;

/** Controls whose last state says that they are chosen, and so looks different, not just pressed. */
const choosing: readonly (readonly [name: RegExp, look: Look])[] = [
  [/yeqian|xuanxiang|btn_\w*tab|^tab\//, (pen, w, h, chosen) => tab(pen, w, h, chosen)],
  [/check_?box|gouxuan|_gou\d*\./, (pen, w, h, chosen) => checkBox(pen, w, h, chosen)],
];

/** Draws a picture with all its states below each other: normal, with three of them hovered, and pressed or chosen. */
export function drawStates({ path, width, height, states }: Picture): Canvas {
  if (states === 1) return drawPicture(path, width, height);
  const look = choosing.find(([name]) => name.test(path))?.[1];
  const canvas = createCanvas(width, height * states);
  const pen = canvas.getContext("2d");
  const normal = look ? picture(width, height, (p) => look(p, width, height, false)) : drawPicture(path, width, height);
  for (let state = 0; state < states; state++) {
    const last = state === states - 1;
    const y = state * height;
    if (state === 0) pen.drawImage(normal, 0, y);
    else if (!last) pen.drawImage(lit(normal, "#ffffff", 0.14), 0, y);
    else if (look)
      pen.drawImage(
        picture(width, height, (p) => look(p, width, height, true)),
        0,
        y,
      );
    else pressed(pen, lit(normal, "#0a1014", 0.28), y);
  }
  return canvas;
}

/** The same picture with a veil of light or shade over what is not transparent. */
const lit = (normal: Canvas, colour: string, strength: number): Canvas =>
  picture(normal.width, normal.height, (pen) => {
    pen.drawImage(normal, 0, 0);
    pen.globalCompositeOperation = "source-atop";
    pen.globalAlpha = strength;
    pen.fillStyle = colour;
    pen.fillRect(0, 0, normal.width, normal.height);
  });

/** Pressed things give way a little. */
function pressed(pen: Pen, image: Canvas, y: number): void {
  const [width, height] = [image.width * 0.97, image.height * 0.97];
  pen.drawImage(image, (image.width - width) / 2, y + (image.height - height) / 2, width, height);
}
