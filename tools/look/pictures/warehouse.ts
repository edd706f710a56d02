/*
 * Draws the pictures of a wardrobe and collection: entrances to halls, shelves, suits, cards,
 * frames and marks. The exported table maps a picture name to a drawing function, and where the
 * name ends in a star, the drawing reads the part it stands for from found[1]. Entrances are put
 * together in two stages: a small function first fixes what is exhibited, then hall sets it into a
 * scene with a rim and a nameplate. Suits and cards instead turn found[1] into a look and pass it
 * to the portrait helpers.
 */
import { SHELVES, type Suit, suitOfIcon } from "../../../content/appearanceSets";
import type { SkinKind } from "../../../content/skins";
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { figure } from "../ui/figures/named";
import { type IconName, icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, ovalGlow, type Pen, paint, rhomb, rim, stepped, trace } from "../ui/paint";
import { bronze, dusk, gold, ink, lacquer, well } from "../ui/palette";
import { halo, plaque } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { chosen } from "../ui/slots";
import { suited } from "../world/skins";
import { portrait, skinPortrait } from "../world/skins/portrait";
import { treasure } from "../world/treasures";

type Exhibit = (pen: Pen, w: number, h: number) => void;

/**
 * Height in pixels of a hall's nameplate. It also sets how much height is kept back from the
 * exhibit, so changing it moves both.
 */
const PLATE = 56;

/** The way into a hall: what stands in it, in its light, and its name. */
const hall = (name: string, place: PlaceName, exhibit: Exhibit): Draw => (pen, w, h) => {
  const frame = stepped(4, 4, w - 8, h - 8, 16);
  // The clip keeps scene, shade, halo and exhibit inside the stepped frame. The order is back to
  // front: the shade has to lie over the scene but under the exhibit, or it would dim what is on
  // show.
  apart(pen, () => {
    pen.clip(frame);
    scene(pen, w, h, place);
    paint(pen, frame, [fade(ink, 0.15), fade(ink, 0.3), fade(ink, 0.85)]);
    at(pen, w * 0.1, h * 0.02, () => halo(pen, w * 0.8, h * 0.8));
    // A flat patch of ink on the ground, 26 above the exhibit's lower limit, so that the figure
    // seems to stand and not float.
    ovalGlow(pen, w / 2, h - PLATE - 26, w * 0.36, 16, ink, 0.6);
    // The exhibit is told a height shorter by PLATE, so its own shares of h end above the strip
    // that the nameplate needs. With h = 400 it works within 344.
    exhibit(pen, w, h - PLATE);
  });
  rim(pen, frame, 6);
  // The plate starts at h - 66 and is 56 high, which leaves 10 below it. Its width of 0.72 w
  // begins at 0.14 w, so it is centred, and the name is set at half of that width.
  at(pen, w * 0.14, h - PLATE - 10, () => {
    plaque(pen, w * 0.72, PLATE);
    say(pen, "title", name, w * 0.36, PLATE / 2, { size: 30, align: "center" });
  });
};

/**
 * Binds a kind and a shape now and draws later, when hall supplies the pen and the room. The
 * margins of 0.14 w on both sides centre the figure.
 */
const skin = (kind: SkinKind, shape: string): Exhibit => (pen, w, h) =>
  at(pen, w * 0.14, h * 0.03, () => skinPortrait(pen, w * 0.72, h * 0.97, kind, shape));

/**
 * Here x and y mark the centre of an icon, as shares of width and height, while size is a share of
 * the width for both sides, so icons stay square in a tall hall. The crown at 0.5, 0.3 with size
 * 0.36 starts at 0.32 w. Later entries cover earlier ones where they meet.
 */
const things = (...placed: readonly (readonly [IconName, x: number, y: number, size: number])[]): Exhibit => (pen, w, h) => {
  for (const [name, x, y, size] of placed) at(pen, (x - size / 2) * w, y * h - (size * w) / 2, () => icon(pen, size * w, size * w, name));
};

/**
 * The two portraits are each 0.56 w wide and start at 0.02 w and 0.43 w, so they overlap by 0.15
 * w, with the second in front.
 */
const couple: Exhibit = (pen, w, h) => {
  at(pen, w * 0.02, h * 0.06, () => portrait(pen, w * 0.56, h * 0.94, suited("general", "flameHalberd", "phoenix", "male")));
  at(pen, w * 0.43, h * 0.06, () => portrait(pen, w * 0.56, h * 0.94, suited("moon", "glaive", "butterfly", "female")));
};

const companions: Exhibit = (pen, w, h) => {
  at(pen, w * 0.04, h * 0.1, () => figure(pen, w * 0.62, w * 0.74, "half/partner/woman-young-q5-3"));
  at(pen, w * 0.5, h * 0.36, () => figure(pen, w * 0.48, w * 0.58, "half/pet/fox-12"));
};

/**
 * Takes a suit's looks by position: outfit, weapon, back. A different order in the suit data would
 * put shapes in the wrong places.
 */
const wearer = ({ looks: [outfit, weapon, back] }: Suit, sex: "male" | "female") =>
  suited(outfit.shape, weapon.shape, back.shape, sex);

/**
 * The kind is fixed by the table key and the shape is whatever follows the underscore in the
 * picture's name.
 */
const card = (kind: SkinKind): Draw => (pen, w, h, found) => skinPortrait(pen, w, h, kind, found[1] ?? "");

/** A suit in its round window. */
const suit: Draw = (pen, w, h, found) => {
  // The key's fixed digits are put back in front of the matched part to get the full icon number:
  // a match of "120" becomes 1401120.
  const number = Number(`1401${found[1]}`);
  const worn = suitOfIcon(number);
  // An unknown number stops the drawing with an error, unlike shelf, which falls back to a
  // default.
  if (!worn) throw new Error(`there is no suit ${number}`);
  apart(pen, () => {
    pen.clip(disc(w / 2, h / 2, w / 2));
    paint(pen, box(0, 0, w, h), [lacquer.light, lacquer.dark]);
    // The portrait is wider than the window by 0.1 w on each side and ends at 1.37 h, so the round
    // clip cuts it to the upper part of the figure. The last digit picks the wearer: 1401120 gives
    // the male, 1401121 the female.
    at(pen, -w * 0.1, h * 0.02, () => portrait(pen, w * 1.2, h * 1.35, wearer(worn, number % 10 === 0 ? "male" : "female")));
  });
};

/**
 * Scenes by shelf, in step with SHELVES: both are read with the same index, so their orders must
 * agree.
 */
const SHELF_PLACES: readonly PlaceName[] = ["bambooMonastery", "gorge", "skyPalace"];
const shelf: Draw = (pen, w, h, found) => {
  // Shelves are counted from 1 in the picture names and from 0 in the lists. A number without an
  // entry gets the tomb scene, and an empty banner if SHELVES has none either.
  const place = Number(found[1]) - 1;
  const frame = stepped(6, 6, w - 12, h - 12, 10);
  apart(pen, () => {
    pen.clip(frame);
    scene(pen, w, h, SHELF_PLACES[place] ?? "tomb");
    paint(pen, frame, fade(ink, 0.35));
  });
  at(pen, w * 0.18, h * 0.22, () => banner(pen, w * 0.64, h * 0.56, SHELVES[place] ?? ""));
};

/** Where the suits are tried on: a lit platform in a quiet room. */
const dressingRoom: Draw = (pen, w, h) => {
  const [x, y] = [w / 2, h * 0.62];
  scene(pen, w, h, "scrollLibrary");
  paint(pen, box(0, 0, w, h), [fade(ink, 0.9), fade(ink, 0.78), fade(ink, 0.6), fade(ink, 0.88), fade(ink, 0.95)]);
  // Half of 520 is 260, so the halo is centred on x, 180 above the platform's middle, about where
  // a figure's upper body would be.
  at(pen, x - 260, y - 440, () => halo(pen, 520, 520));
  // Two steps, the lower and wider one first. The second sits 14 higher, and each has a dark disc
  // 13 below its top that shows as the thickness of the stone.
  for (const [i, [rx, ry]] of ([[190, 40], [150, 30]] as const).entries()) {
    const top = disc(x, y - i * 14, rx, ry);
    paint(pen, disc(x, y - i * 14 + 13, rx, ry), "#0b1c20");
    paint(pen, top, ["#3d6b6a", "#1c3f43"]);
    trace(pen, top, [gold.light, gold.dark], 3);
    edgeLight(pen, top, fade("#d8fff4", 0.4), 3, 6);
  }
};

export default {
  "elevenWarehouse/bg_diancang": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.7), fade(ink, 0.55), fade(ink, 0.85)]);
  },
  "elevenWarehouse/bg_yigui": dressingRoom,
  "elevenWarehouse/btn_yigui": hall("衣柜", "nightMarket", couple),
  "elevenWarehouse/btn_gongfang": hall("工坊", "desertRuins", skin("mount", "qilin")),
  "elevenWarehouse/btn_yineng": hall("异能", "spiritTomb", skin("tattoo", "azureDragon")),
  "elevenWarehouse/btn_qingyuan": hall("情缘", "bambooMonastery", companions),
  "elevenWarehouse/btn_qizhen": hall("奇珍", "scrollLibrary", things(["crown", 0.5, 0.3, 0.36], ["vase", 0.26, 0.66, 0.42], ["bell", 0.74, 0.66, 0.42])),
  "elevenWarehouse/btn_zhuangbei": hall("套装", "bronzeHall", things(["helmet", 0.5, 0.24, 0.34], ["sword", 0.22, 0.56, 0.4], ["shield", 0.78, 0.56, 0.4], ["armour", 0.5, 0.68, 0.46])),
  "elevenWarehouse/btn_jiangli": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, gold.base, 0.45);
    icon(pen, w, h, "chest");
  },
  "elevenWarehouse/img_gui_*": shelf,
  "elevenWarehouse/img_gui_di": (pen, w, h) => {
    const frame = stepped(2, 2, w - 4, h - 4, 12);
    paint(pen, frame, [well.light, well.dark]);
    rim(pen, frame, 5);
  },
  "elevenWarehouse/img_gui_an": (pen, w, h) => paint(pen, stepped(6, 6, w - 12, h - 12, 10), fade(ink, 0.4)),
  "elevenWarehouse/img_gui_xuanzhong": (pen, w, h) => chosen(pen, w, h),
  "elevenWarehouse/img_weijihuo": (pen, w, h) => stamp(pen, w, h, "未激活", dusk),
  "elevenWarehouse/img_xian": (pen, w, h) => paint(pen, box(0, h * 0.3, w, h * 0.4, h * 0.2), [gold.light, gold.base]),
  "elevenWarehouse/img_dian": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.base, 0.8);
    body(pen, rhomb(w / 2, h / 2, w * 0.3), gold, 3);
  },
  "equip_suit/btn_syc_xingji": (pen, w, h) => {
    // The inner disc is 5 smaller in radius than the outer one, which leaves a bronze ring. The
    // entry ending in xz uses the same radii with gold and a glow, so switching between them does
    // not shift the ring.
    body(pen, disc(w / 2, h / 2, w / 2 - 3), bronze, 4);
    paint(pen, disc(w / 2, h / 2, w / 2 - 8), mix(lacquer.dark, ink, 0.4));
  },
  "equip_suit/btn_syc_xingjixz": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 1);
    body(pen, disc(w / 2, h / 2, w / 2 - 3), gold, 4);
    paint(pen, disc(w / 2, h / 2, w / 2 - 8), mix(lacquer.dark, ink, 0.4));
  },
  "resources/icon/item/1401*": suit,
  "resources/icon/card/mount_*": card("mount"),
  "resources/icon/card/skyeye_*": card("skyeye"),
  "resources/icon/card/tattoo_*": card("tattoo"),
  "resources/icon/collection/*": (pen, w, h, found) => portrait(pen, w, h, treasure(found[1] ?? "")),
  "elevenWarehouse/img_zhanwei": (pen, w, h) => {
    const frame = stepped(3, 3, w - 6, h - 6, 10);
    paint(pen, frame, [well.light, well.dark]);
    ovalGlow(pen, w / 2, h * 0.78, w * 0.36, 18, ink, 0.7);
    trace(pen, frame, [bronze.light, bronze.dark], 4);
  },
  "elevenWarehouse/img_zhanwei_guang": (pen, w, h) => {
    // Follows the same outline as img_zhanwei, so at equal size this light lies exactly on that
    // frame's edge.
    glow(pen, w / 2, h * 0.45, w * 0.5, gold.base, 0.5);
    trace(pen, stepped(3, 3, w - 6, h - 6, 10), [gold.light, gold.base], 5);
  },
  "bottom/btn_diancang": functionOf("crown"),
  "resources/icon/tab/btn_yigui*": functionOf("robe"),
  "resources/icon/tab/btn_diancang*": functionOf("crown"),
} satisfies Drawings;
