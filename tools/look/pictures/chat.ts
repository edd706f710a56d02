/*
 * Paints what a chat needs: faces, speech bubbles, item icons and buttons. Faces come from mood,
 * which draws a still one when called without t and a moving one through framesTo. The bubbles
 * share words, where material and grade decide how rich they look.
 */
import { FRAMES, faceId, faces, type Mood } from "../../../content/faces";
import { type Draw, type Drawings, framesTo, functionOf, iconOf } from "../ui/drawing";
import { icon } from "../ui/icons";
import { mood } from "../ui/moods";
import { at, body, box, disc, edgeLight, fade, mix, type Pen, paint, rhomb, shape, trace } from "../ui/paint";
import { azure, bronze, cinnabar, gold, ink, jade, lacquer, type Material } from "../ui/palette";
import { flourish, strip } from "../ui/panels";

/**
 * Binds one mood and leaves t to framesTo, with as many pictures as the shared FRAMES says.
 */
const moving = (name: Mood): Draw => framesTo(FRAMES, (pen, w, h, t) => mood(pen, w, h, name, t));

/** What somebody says, pointing to a head on the left. The richer, the more it glitters at its corners. */
function words(pen: Pen, w: number, h: number, m: Material, grade = 0): void {
  // The left edge is at 14 to leave room for the tip of the tail, which reaches out to 2.
  const [left, right, top, bottom] = [14, w - 4, 4, h - 5];
  // Runs clockwise with corners of 12. The tail sits at fixed heights from 33 up to 18, so a
  // picture lower than 50 would make the left edge double back on itself.
  const path = shape(
    `M${left + 12} ${top}H${right - 12}Q${right} ${top} ${right} ${top + 12}V${bottom - 12}Q${right} ${bottom} ${right - 12} ${bottom}H${left + 12}Q${left} ${bottom} ${left} ${bottom - 12}V33L2 24L${left} 18V${top + 12}Q${left} ${top} ${left + 12} ${top}Z`,
  );
  // The ink goes first: the fill then covers its inner half and leaves a dark rim outside.
  trace(pen, path, ink, 6);
  // Grades above 0 get a darker fill, against which the gold border stands out.
  paint(pen, path, grade > 0 ? [mix(m.base, m.dark, 0.45), mix(m.dark, ink, 0.25)] : [mix(m.base, m.light, 0.12), mix(m.base, m.dark, 0.6)]);
  edgeLight(pen, path, fade(m.light, 0.35), 1.5, 3);
  trace(pen, path, grade > 0 ? [gold.light, gold.dark] : [mix(bronze.base, m.light, 0.3), bronze.dark], 2.2);
  // The plain bubble ends here, without stones at its corners.
  if (grade === 0) return;
  const corners = [
    [left + 5, top + 5],
    [right - 5, top + 5],
    [right - 5, bottom - 5],
    [left + 5, bottom - 5],
  ] as const;
  // Stones grow from 6 at grade 1 to 8 at grade 3, and from grade 3 they are gold instead of the
  // bubble's own material.
  for (const [x, y] of corners) body(pen, rhomb(x, y, 5 + grade), grade > 2 ? gold : m, 2);
}

export default {
  "resources/icon/expression/*": (pen, w, h, found) => {
    // A face is found by the id made from its place in the list, so reordering faces changes which
    // picture belongs to which id. Comparing numbers makes leading zeros irrelevant.
    const face = faces.find((_, i) => faceId(i) === Number(found[1]));
    // For an unknown id nothing is painted.
    if (face) mood(pen, w, h, face[1]);
  },
  "face3001/*": moving("laugh"),
  "face3002/*": moving("cry"),
  "face3003/*": moving("rage"),
  "face3004/*": moving("adore"),
  "face3005/*": moving("dizzy"),
  "face3006/*": moving("rich"),
  "face3007/*": moving("sleep"),
  "face3008/*": moving("shock"),
  "chat/icon_liaotian_mingpian": iconOf("invitation"),
  "chat/icon_liaotian_yuanjie": iconOf("ring"),
  "chat/icon_liaotian_zinv": iconOf("friends"),
  "chat/icon_liaotian_tongling": iconOf("spirit"),
  "fuwen/icon_fuwen_fuwen": iconOf("rune"),
  "resources/icon/item/159500031": iconOf("crown"),
  "resources/icon/item/155700152": iconOf("swords"),
  "resources/icon/item/15650008": iconOf("wing"),
  "resources/icon/item/15840013": iconOf("eye"),
  "resources/icon/item/91140001": iconOf("tattoo"),
  "resources/icon/item/1001": iconOf("robe"),
  "resources/icon/item/15430001": iconOf("mount"),
  "chat/50001": (pen, w, h) => words(pen, w, h, lacquer),
  "chat/head_talk_1": (pen, w, h) => words(pen, w, h, jade, 1),
  "chat/head_talk_2": (pen, w, h) => words(pen, w, h, azure, 2),
  "chat/head_talk_3": (pen, w, h) => words(pen, w, h, cinnabar, 3),
  "chat/img_liaotian": (pen, w, h) => {
    // A box with its corners cut off by 5.
    const path = shape(`M6 1H${w - 6}L${w - 1} 6V${h - 6}L${w - 6} ${h - 1}H6L1 ${h - 6}V6Z`);
    paint(pen, path, fade(ink, 0.55));
    trace(pen, path, fade(bronze.base, 0.55), 1.4);
  },
  "chat/btn_liaotian_biaoqing": (pen, w, h) => mood(pen, w, h, "smile"),
  "chat/btn_liaotian_kuaijie": functionOf("chat"),
  "chat/btn_liaotian_pingbi": (pen, w, h) => {
    const path = disc(w / 2, h / 2, w / 2 - 4);
    // The slash joins the path of the circle, so both strokes below run along circle and slash
    // alike.
    path.addPath(shape(`M${w * 0.26} ${h * 0.26}L${w * 0.74} ${h * 0.74}`));
    // The wider ink leaves 1.5 visible on both sides of the grey line.
    trace(pen, path, ink, 6);
    trace(pen, path, "#8795a3", 3);
  },
  "chat/btn_liaotian_xiaoxi": (pen, w, h) => {
    // Rounded by almost half its height: at h = 40 the box is 35 high with corners of 17.
    const path = box(2, 2, w - 4, h - 5, h / 2 - 3);
    paint(pen, path, [jade.base, jade.dark]);
    trace(pen, path, [gold.light, gold.dark], 2);
  },
  "chat/img_liaotian_kong": (pen, w, h) => {
    // Fades the icon as a whole, and has to be set before it is drawn.
    pen.globalAlpha = 0.55;
    at(pen, w * 0.1, h * 0.1, () => icon(pen, w * 0.8, h * 0.8, "chat"));
  },
  "chat/img_liaotian_gonggao": (pen, w, h) => {
    // The two flourishes follow the strip because they lie on it, near its upper and lower edge.
    strip(pen, w, h, "#24100c", 0.9);
    flourish(pen, w / 2, 6, w * 0.42, 6);
    flourish(pen, w / 2, h - 7, w * 0.42, 6);
  },
} satisfies Drawings;
