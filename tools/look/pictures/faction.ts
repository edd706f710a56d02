/*
 * Draws the clan and alliance pages, from emblems and seats to banners and a wheel of ten cells.
 * Makers such as emblem, seat, activity, service and ring take their colours, place or sign and
 * return a Draw that waits for pen and size; the table at the end joins them to keys. The wheel
 * and its light are two pictures that must agree: both take the number of cells from CELLS and
 * measure angles clockwise from the top.
 */
import { button } from "../ui/buttons";
import { type Draw, type Drawings, functionOf, iconOf } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { apart, at, box, disc, fade, glow, type Pen, paint, rim, type Shape, shape, stepped, trace } from "../ui/paint";
import {
  azure,
  bronze,
  cinnabar,
  cinnabarLacquer,
  gold,
  ink,
  jade,
  lacquer,
  type Material,
  tintedQuality,
  violet,
} from "../ui/palette";
import { bubble, halo, inset } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { chosen } from "../ui/slots";

/** The banner of a clan: its beast on a round shield. */
const emblem =
  (sign: IconName, m: Material): Draw =>
  (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, m.light, 0.4);
    paint(pen, disc(w / 2, h / 2, w * 0.42), [m.light, m.base, m.dark]);
    rim(pen, disc(w / 2, h / 2, w * 0.42), w * 0.07);
    // 0.2 before and 0.6 across leave 0.2 on the other side, so the beast stands in the middle of
    // the shield.
    at(pen, w * 0.2, h * 0.2, () => icon(pen, w * 0.6, h * 0.6, sign));
  };

/** The seat of an office. */
const seat =
  (m: Material): Draw =>
  (pen, w, h) => {
    const frame = stepped(3, 3, w - 6, h - 6, 14);
    paint(pen, frame, [fade(m.base, 0.95), fade(m.dark, 0.95), fade(ink, 0.95)]);
    glow(pen, w / 2, h * 0.42, w * 0.5, m.light, 0.35);
    rim(pen, frame, 5);
  };

/** A place seen through a wide frame; it darkens where the words stand. */
const activity =
  (place: PlaceName, sign: IconName): Draw =>
  (pen, w, h) => {
    const frame = stepped(3, 3, w - 6, h - 6, 12);
    // The clip is set inside apart, and the rim waits until that block ends, so the scene cannot
    // spill over the corners or cover the rim.
    apart(pen, () => {
      pen.clip(frame);
      scene(pen, w, h, place);
      // The shade ends at 0.7w. With w 600 and h 200 it reaches 420, while the sign runs from 324
      // to 492.
      paint(pen, box(0, 0, w * 0.7, h), fade(ink, 0.5));
      at(pen, w * 0.54, h * 0.08, () => {
        halo(pen, h * 0.84, h * 0.84);
        icon(pen, h * 0.84, h * 0.84, sign);
      });
    });
    rim(pen, frame, 4);
  };

function invitation(pen: Pen, w: number, h: number): void {
  scene(pen, w, h, "bronzeHall");
  glow(pen, w * 0.66, h * 0.5, h * 0.5, gold.light, 0.35);
  const host = someone("jiumen host", { age: "grown", woman: false });
  // The host is sized by h alone and so keeps its proportions in a wide picture. From 0.06h and
  // 1.12h tall, its box runs past the lower edge.
  at(pen, w * 0.3, h * 0.06, () => half(pen, h * 0.94, h * 1.12, host));
  // The shade starts clear at 0.7h and covers the host, so the banner at 0.78h stands on dark
  // ground.
  paint(pen, box(0, h * 0.7, w, h * 0.3), [fade(ink, 0), fade(ink, 0.85)]);
  at(pen, w * 0.2, h * 0.78, () => banner(pen, w * 0.6, h * 0.18, "九门共治"));
}

/** A tab that shows what it leads to. */
const service =
  (text: string, sign: IconName): Draw =>
  (pen, w, h) => {
    button(pen, w, h, jade);
    at(pen, w * 0.1, h * 0.1, () => icon(pen, h * 0.72, h * 0.72, sign));
    say(pen, "button", text, w * 0.66, h * 0.46, { align: "center" });
  };

/**
 * Ten cells of 36 degrees fill the circle. The 36 in cellAngle is 360 / CELLS written out, so the
 * two must change together.
 */
const CELLS = 10;
/**
 * The middle of a cell, in radians: cell 0 lies at 16 degrees, cell 1 at 52 and cell 9 at 340.
 */
const cellAngle = (cell: number): number => ((16 + 36 * cell) * Math.PI) / 180;

function slice(w: number, h: number, cell: number): Shape {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 6];
  // Half a cell is 18 degrees, so cell 0 runs from -2 to 34 and cell 1 starts where it ends. In
  // here the name hides the figure helper half.
  const half = Math.PI / CELLS;
  // Sine for x and minus cosine for y put angle 0 at the top and let it grow clockwise.
  const edge = (angle: number): string => `${x + r * Math.sin(angle)} ${y - r * Math.cos(angle)}`;
  const [from, to] = [cellAngle(cell) - half, cellAngle(cell) + half];
  // The flags 0 0 1 ask for the short arc, drawn clockwise; that holds while a cell is under half
  // a circle.
  return shape(`M${x} ${y}L${edge(from)}A${r} ${r} 0 0 1 ${edge(to)}Z`);
}

function wheel(pen: Pen, w: number, h: number): void {
  glow(pen, w / 2, h / 2, w / 2, gold.base, 0.35);
  for (let cell = 0; cell < CELLS; cell++) {
    // An even number of cells lets the two colours alternate all the way round; with an odd one,
    // the last and the first would match.
    const m = cell % 2 ? lacquer : cinnabarLacquer;
    paint(pen, slice(w, h, cell), [m.light, m.base, m.dark]);
    trace(pen, slice(w, h, cell), fade(bronze.light, 0.45), 2);
  }
  rim(pen, disc(w / 2, h / 2, w / 2 - 10), 14);
}

/** The light on a cell; it stands straight up and is turned to the others. */
function pointed(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 4];
  const half = Math.PI / CELLS;
  const edge = (angle: number): string => `${x + r * Math.sin(angle)} ${y - r * Math.cos(angle)}`;
  // Centred on the top, from -18 to 18 degrees. A turn of 16 + 36 * n degrees brings it over cell
  // n: 88 for cell 2.
  const cell = shape(`M${x} ${y}L${edge(-half)}A${r} ${r} 0 0 1 ${edge(half)}Z`);
  paint(pen, cell, [fade(gold.light, 0.65), fade(gold.base, 0.25)]);
  trace(pen, cell, gold.light, 5);
}

const ring =
  (m: Material): Draw =>
  (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, m.light, 0.35);
    trace(pen, disc(w / 2, h / 2, w * 0.43), m.light, 6);
  };

/**
 * The words of txt_xm_bz* are picked by number: 1 gives 寻常宝藏, 0 gives empty text, since ?? only
 * catches a missing value, and 5 falls back to 宝藏.
 */
export default {
  "bottom/btn_jiumen": functionOf("seal"),
  "resources/icon/tab/btn_jiumen*": (pen, w, h) => tabIcon(pen, w, h, "seal"),
  "faction/icon_xm_long": emblem("dragonHorn", azure),
  "faction/icon_xm_feng": emblem("phoenixFeather", cinnabar),
  "faction/icon_xm_hu": emblem("claw", violet),
  "faction/icon_xm_gui": emblem("turtleShell", jade),
  "faction/icon_xm_kong": iconOf("guildFlag"),
  "faction/btn_xm_bianji": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w * 0.46), [lacquer.light, lacquer.dark]);
    trace(pen, disc(w / 2, h / 2, w * 0.44), bronze.light, 2);
    at(pen, w * 0.2, h * 0.2, () => icon(pen, w * 0.6, h * 0.6, "feather"));
  },
  "faction/title_xm_rmyq": (pen, w, h) => banner(pen, w, h, "入盟邀请"),
  "jiumen/img_jiumen_xuanchuan": invitation,
  "jiumen/img_jiumen_qipao": (pen, w, h) => bubble(pen, w, h),
  "jiumen/img_jiumen_futidu": seat(gold),
  "jiumen/img_jiumen_menzhu": seat(jade),
  "jiumen/img_jiumen_tidu": (pen, w, h) => {
    paint(pen, stepped(1, 1, w - 2, h - 2, 6), [cinnabar.light, cinnabar.dark]);
    trace(pen, stepped(2, 2, w - 4, h - 4, 6), gold.light, 2);
    say(pen, "badge", "总督", w / 2, h / 2, { align: "center" });
  },
  "jiumen/bg_jiumen_xiehui": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    paint(pen, box(0, h * 0.3, w, h * 0.7), [fade(ink, 0.1), fade(ink, 0.7), fade(ink, 0.8)]);
  },
  "jiumen/icon_jiumen_huodong": functionOf("drum"),
  "jiumen/icon_jiumen_zongdu": functionOf("crown"),
  "jiumen/icon_jiumen_fuli": functionOf("wheel"),
  "jiumen/icon_jiumen_chengyuan": functionOf("friends"),
  "jiumen/icon_jiumen_jineng": functionOf("manual"),
  "jiumen/icon_jiumen_shangcheng": functionOf("shop"),
  "jiumen/icon_jiumen_baozang": functionOf("chest"),
  "jiumen/icon_jiumen_xiezhu": functionOf("heart"),
  "jiumen/icon_jiumen_zhuxian": functionOf("swords"),
  "resources/icon/tab/btn_jmfuli*": (pen, w, h) => tabIcon(pen, w, h, "wheel"),
  "resources/icon/tab/btn_jmbaozang*": (pen, w, h) => tabIcon(pen, w, h, "chest"),
  "resources/icon/tab/btn_jmzhuxian*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "jiumen/btn_jm_jineng": service("技能", "manual"),
  "jiumen/btn_jm_zhuanpan": service("转盘", "wheel"),
  "jiumen/btn_jm_shangcheng": service("商城", "shop"),
  "jiumen/bg_jm_zhuanpan": wheel,
  "jiumen/img_jm_xuanzhong": pointed,
  "jiumen/img_jm_zhufudi": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2), [lacquer.dark, ink]);
    trace(pen, disc(w / 2, h / 2, w / 2 - 6), fade(bronze.dark, 0.9), 10);
  },
  "jiumen/img_jm_zhufu": (pen, w, h) => {
    // Same radius and width as the dark ring of the entry before, so at equal sizes it lies
    // exactly over it.
    trace(pen, disc(w / 2, h / 2, w / 2 - 6), [gold.light, gold.base, cinnabar.base], 10);
    glow(pen, w / 2, h / 2, w * 0.3, gold.light, 0.25);
  },
  "jiumen/img_jm_jinengdi": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w * 0.48), [lacquer.light, lacquer.dark]);
    rim(pen, disc(w / 2, h / 2, w * 0.46), 8);
  },
  "jiumen/img_jiumen_ksjy": ring(jade),
  "jiumen/img_jiumen_xzy": ring(gold),
  "jiumen/bg_jm_jineng": (pen, w, h) => {
    scene(pen, w, h, "scrollLibrary");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.25), fade(ink, 0.45), fade(ink, 0.8)]);
  },
  "jiumen/banner_jm_shangcheng": activity("nightMarket", "trophy"),
  "jiumen/img_jm_shangchengbg": inset,
  "jiumen/img_jm_chosen": chosen,
  "jiumen/banner_jm_zhuxian": activity("spiritTomb", "skull"),
  "faction/txt_xm_bz*": (pen, w, h, found) => banner(pen, w, h, ["", "寻常宝藏", "精良宝藏", "稀有宝藏", "传世宝藏"][Number(found[1])] ?? "宝藏"),
  "faction/image_xm_bx*": (pen, w, h, found) => {
    const quality = Number(found[1]);
    // The light grows with the quality: 0.37 for 1, 0.73 for 4.
    glow(pen, w / 2, h / 2, w * 0.48, tintedQuality(quality + 1).light, 0.25 + 0.12 * quality);
    at(pen, w * 0.08, h * 0.08, () => icon(pen, w * 0.84, h * 0.84, quality >= 3 ? "openChest" : "chest"));
  },
  "faction/btn_xm_jiashi": functionOf("incense"),
  "faction/btn_xm_lx": functionOf("map"),
  "faction/btn_xm_qygw": functionOf("horn"),
  "faction/icon_guwu": functionOf("drum"),
  "jiumen/banner_jiumenduobao": activity("tomb", "openChest"),
  "jiumen/banner_jiumenzhenyao": activity("spiritTomb", "beast"),
  "jiumen/banner_kaiguanmojin": activity("undergroundLake", "shovel"),
  "jiumen/banner_jiumenpaidui": activity("snowPass", "lantern"),
  "jiumen/banner_jiumentidu": activity("skyPalace", "crown"),
} satisfies Drawings;
