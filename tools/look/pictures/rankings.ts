/*
 * Draws the ranking pages: two grounds, the three winners' stands, list rows, a like button,
 * lettering and tabs. The stands share `plinth`, which takes both metal and badge from the place
 * it is given. The grounds put a veil of ink over a scene, and what should glow is added on top of
 * it.
 */
import { button } from "../ui/buttons";
import { type Drawings, functionOf, lettered, strips } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { rank } from "../ui/marks";
import { at, box, disc, edgeLight, fade, ovalGlow, type Pen, paint, rim, stepped, trace } from "../ui/paint";
import { bronze, gold, ink, jade, lacquer, type Material, steel } from "../ui/palette";
import { halo, row } from "../ui/panels";
import { scene } from "../ui/scenery";

/**
 * Ordered by place, first to third, since `plinth` uses the place as its index.
 */
const METALS: readonly Material[] = [gold, steel, bronze];

/** A round stand with the place on its front. */
function plinth(pen: Pen, w: number, h: number, place: number): void {
  // Places count from 1, so 1 picks gold and 3 bronze. A place outside the list also gets bronze.
  const metal = METALS[place - 1] ?? bronze;
  const [rx, ry, top, foot] = [w * 0.47, h * 0.2, h * 0.24, h * 0.76];
  ovalGlow(pen, w / 2, foot + 4, rx, ry, ink, 0.7);
  paint(pen, disc(w / 2, foot, rx, ry), "#0b1c20");
  paint(pen, box(w / 2 - rx, top, rx * 2, foot - top), [lacquer.light, lacquer.dark]);
  // Painted after the wall, this disc hides the wall's straight lower edge and makes the stand
  // look round. The top disc does the same for the upper edge.
  paint(pen, disc(w / 2, foot, rx, ry), lacquer.dark);
  trace(pen, disc(w / 2, foot, rx, ry), [fade(metal.base, 0), metal.base], 3);
  paint(pen, disc(w / 2, top, rx, ry), ["#3d6b6a", "#1c3f43"]);
  trace(pen, disc(w / 2, top, rx, ry), [metal.light, metal.dark], 3);
  ovalGlow(pen, w / 2, top, rx * 0.7, ry * 0.8, metal.light, 0.6);
  // The badge is 50 square, so stepping back 25 centres it.
  at(pen, w / 2 - 25, h * 0.36, () => rank(pen, 50, 50, place));
}

export default {
  "ranking_list/bg_paihang": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.4), fade(ink, 0.2), fade(ink, 0.82), fade(ink, 0.92), fade(ink, 0.95)]);
    // The offsets put the halo's centre at 0.61 of the width and 290 down. It follows the veil,
    // which would otherwise dim it.
    at(pen, w * 0.61 - 330, -40, () => halo(pen, 660, 660, "#ffc75a"));
  },
  "ranking_list/bg_mingrentang": (pen, w, h) => {
    altar(pen, w, h, "skyPalace", "#ffd27a");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.3), fade(ink, 0), fade(ink, 0.2)]);
  },
  "ranking_list/img_paihang_tai1": (pen, w, h) => plinth(pen, w, h, 1),
  "ranking_list/img_paihang_tai2": (pen, w, h) => plinth(pen, w, h, 2),
  "ranking_list/img_paihang_tai3": (pen, w, h) => plinth(pen, w, h, 3),
  "ranking_list/img_kuafu_zhulibj": (pen, w, h) => row(pen, w, h),
  "ranking_list/img_kuafu_zhulibj0": (pen, w, h) => {
    // The same row as `img_kuafu_zhulibj`, with a gold light and rim added, so the two can stand
    // in for each other in a list.
    row(pen, w, h);
    const frame = stepped(4, 4, w - 8, h - 8, 10);
    edgeLight(pen, frame, gold.base, 10, 14);
    rim(pen, frame, 3, gold);
  },
  "ranking_list/btn_dianzan": (pen, w, h) => {
    button(pen, w, h, jade);
    // Sized by height alone, so a wider button does not stretch the heart.
    at(pen, w * 0.1, h * 0.12, () => icon(pen, h * 0.7, h * 0.7, "heart"));
    say(pen, "button", "点赞", w * 0.65, h * 0.46, { size: h * 0.46, align: "center" });
  },
  "common/txt_common_dj*": lettered("等级"),
  "common/txt_common_fh*": lettered("封号"),
  "common/txt_common_sj*": lettered("身家"),
  "common/num_common_fh": strips("散人初中高终级极豪侠龙头斗魁真天师君地煞罡星帝·"),
  "bottom/btn_paihang": functionOf("trophy"),
  "resources/icon/tab/btn_paihang*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "resources/icon/tab/btn_mingrentang*": (pen, w, h) => tabIcon(pen, w, h, "crown"),
  "resources/icon/tab/btn_zhanqu*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "resources/icon/tab/btn_tianxia*": (pen, w, h) => tabIcon(pen, w, h, "map"),
} satisfies Drawings;
