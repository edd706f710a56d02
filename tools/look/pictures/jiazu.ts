/*
 * Paints the clan pages: halls, ways into places, round entries, tabs and the emblem. An emblem
 * comes in three layers, cloth, pattern and surname, as separate pictures whose middles agree so
 * that they can lie on one another. Their step numbers count from 1 and wrap around short lists.
 * The makers way and entry hold the shared layout and take place, colour, sign and words as
 * arguments.
 */
import { type Draw, type Drawings, functionIcon, iconOf, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { cast, say } from "../ui/lettering";
import { apart, at, body, box, disc, dropShadow, edgeLight, fade, fret, glow, mix, type Pen, paint, rim, shape, star, stepped, trace } from "../ui/paint";
import { azure, bone, bronze, cinnabar, gold, ink, jade, lacquer, type Material, steel, violet } from "../ui/palette";
import { plaque } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

/** A hall that fades into the dark below, where pages show what they have. */
const hall: Draw = (pen, w, h) => {
  scene(pen, w, h, "bronzeHall");
  // The shade is weakest at its second stop and becomes solid lacquer and then ink, so the scene
  // is gone in the lowest part and text there has an even ground.
  paint(pen, box(0, 0, w, h), [fade(ink, 0.45), fade(ink, 0.15), fade(lacquer.dark, 0.75), lacquer.dark, ink]);
};

function sign(pen: Pen, w: number, h: number, words: string): void {
  plaque(pen, w, h, cinnabar);
  // The letters are sized by the height, not by the length of the words, so a longer label needs a
  // wider sign.
  say(pen, "button", words, w / 2, h / 2, { size: h * 0.52, align: "center" });
}

/** A way that leads on: a window into the place, what is done there, and its name on a ribbon. */
const way =
  (place: PlaceName, m: Material, name: IconName, words: string): Draw =>
  (pen, w, h) => {
    // The frame ends 6 above the foot, more than its margin of 4 at the top and sides, which
    // leaves the shadow some room.
    const frame = stepped(4, 4, w - 8, h - 10, 12);
    dropShadow(pen, frame, 8);
    apart(pen, () => {
      // Scene, veil and glow would fill the whole rectangle; the clip keeps them within the
      // stepped frame. It ends with apart, before the rim and the ribbon are drawn.
      pen.clip(frame);
      scene(pen, w, h, place);
      paint(pen, box(0, 0, w, h), [fade(m.dark, 0.35), fade(m.dark, 0.2), fade(ink, 0.86)]);
      glow(pen, w / 2, h * 0.42, w * 0.46, m.light, 0.6);
      // The sign is 0.54 of the height on both sides, so half of that, 0.27, is taken from the
      // middle of the width to centre it.
      at(pen, w / 2 - h * 0.27, h * 0.12, () => icon(pen, h * 0.54, h * 0.54, name));
    });
    edgeLight(pen, frame, fade("#ffffff", 0.35), 2, 4);
    rim(pen, frame, 6, bronze);
    // The ribbon covers 0.75 to 0.94 of the height, where the veil beneath it is darkest.
    at(pen, w * 0.14, h * 0.75, () => sign(pen, w * 0.72, h * 0.19, words));
  };

const entry =
  (name: IconName, words: string): Draw =>
  (pen, w, h) => {
    // The sign keeps its size of 78 whatever the picture's width; in one 100 wide it starts at 11.
    // The words are centred 12 above the foot and may overlap a sign in a low picture.
    at(pen, (w - 78) / 2, 0, () => functionIcon(pen, 78, 78, name));
    say(pen, "badge", words, w / 2, h - 12, { size: 20, align: "center" });
  };

// ---- emblems: a banner, a pattern on it, and a name in its middle

const cloths = [cinnabar, azure, jade, violet, gold, steel];

function banner(pen: Pen, w: number, h: number, step: number): void {
  // Step 1 takes the first cloth, and step 7 comes round to it again.
  const m = cloths[(step - 1) % cloths.length] ?? cinnabar;
  // Shapes below are written for a square of 200 and stretched to the picture, so their numbers
  // need no width or height.
  const k = w / 200;
  apart(pen, () => {
    pen.scale(k, h / 200);
    // Lower edges of the cloth, from right to left. Each ends at the height where the right side
    // stops, as listed in the next statement: the first at 164, the second at 170. Keep both lists
    // in the same order and length, or the hem becomes lopsided. Steps start at 1, since 0 would
    // find no edge.
    const ends = ["L100 190L36 164", "L132 192L100 172L68 192L36 170", "L100 176L36 190", "L118 168L100 194L82 168L36 178", "L36 182", "L100 194L36 150"];
    const cloth = shape(`M36 30H164V${[164, 170, 190, 178, 182, 150][(step - 1) % 6]}${ends[(step - 1) % 6]}Z`);
    dropShadow(pen, cloth, 7);
    paint(pen, cloth, [mix(m.base, m.light, 0.25), m.base, m.dark]);
    apart(pen, () => {
      pen.clip(cloth);
      glow(pen, 100, 84, 70, m.light, 0.5);
      fret(pen, 40, 40, 120, 12, fade(gold.light, 0.7));
    });
    edgeLight(pen, cloth, fade("#ffffff", 0.4), 2, 4);
    trace(pen, cloth, [gold.light, gold.base, gold.dark], 5);
    // The rod comes after the cloth to cover its upper edge at 30. It runs from 18 to 34, so the
    // knobs at 26 sit on its middle line.
    body(pen, box(22, 18, 156, 16, 8), bronze);
    for (const x of [20, 180]) body(pen, disc(x, 26, 12), gold);
  });
}

function pattern(pen: Pen, w: number, h: number, step: number): void {
  apart(pen, () => {
    pen.scale(w / 200, h / 200);
    const shade = fade(ink, 0.5);
    // The patterns are kept as functions, so that listing them draws nothing and just the chosen
    // one runs. A new one needs only a place in the list, because the step wraps at its length.
    const rings = [
      () => trace(pen, disc(100, 104, 46), [gold.light, gold.dark], 7),
      () => trace(pen, star(100, 104, 56, 42, 8), [gold.light, gold.dark], 6),
      () => trace(pen, stepped(56, 60, 88, 88, 14), [gold.light, gold.dark], 7),
      () => trace(pen, shape("M100 48L150 78V132L100 162L50 132V78Z"), [gold.light, gold.dark], 7),
      () => trace(pen, star(100, 104, 58, 46, 16), [gold.light, gold.dark], 5),
      () => trace(pen, shape("M100 46L158 104L100 162L42 104Z"), [gold.light, gold.dark], 7),
    ];
    // The dark disc goes down first, to set off the ring and the surname that is laid over it.
    paint(pen, disc(100, 104, 44), shade);
    rings[(step - 1) % rings.length]?.();
    for (const angle of [0, 90, 180, 270]) {
      // The angles are turned into radians, and the studs land 54 from the centre: the first at
      // 154, 104, the second below at 100, 158.
      const a = (angle * Math.PI) / 180;
      body(pen, disc(100 + Math.cos(a) * 54, 104 + Math.sin(a) * 54, 5), bone, 2);
    }
  });
}

const surnames = "林沈顾陆秦楚";

const mark = (pen: Pen, w: number, h: number, step: number): void => {
  // A height of 0.52 is 104 of 200, the centre of the patterns, so the surname sits in the ring.
  // The string is read by index, so its characters must each be a single code unit, as these six
  // are.
  cast(pen, surnames[(step - 1) % surnames.length] ?? "林", w / 2, h * 0.52, w * 0.3);
};

export default {
  "jiazu/bg_jiazu": hall,
  "jiazu/bg_jiazu_gongfeng": (pen, w, h) => {
    scene(pen, w, h, "scrollLibrary");
    paint(pen, box(0, 0, w, h), [fade(ink, 0.5), fade(ink, 0.2), fade(ink, 0.55)]);
  },
  "jiazu/btn_jiazu_dating": way("bronzeHall", gold, "guildFlag", "帮会大厅"),
  "jiazu/btn_jiazu_weilie": way("emberTomb", cinnabar, "zombie", "帮会围猎"),
  "jiazu/btn_jiazu_gongfeng": way("scrollLibrary", jade, "scroll", "帮会供奉"),
  "jiazu/btn_jiazu_juanxian": way("nightMarket", azure, "chest", "帮会捐献"),
  "jiazu/btn_jiazu_huodong": entry("drum", "活动"),
  "jiazu/btn_jiazu_jiangli": entry("gift", "等级奖励"),
  "jiazu/btn_jiazu_paihang": entry("trophy", "排行"),
  "jiazu/btn_jiazu_guanming": entry("crown", "扬名"),
  "jiazu/btn_jiazu_shenqing": entry("invitation", "申请"),
  "jiazu/btn_jiazu_caozuo": entry("seal", "管理"),
  "jiazu/img_jiazu_zuzhang": (pen, w, h) => sign(pen, w, h, "族长"),
  "jiazu/bg_jiazu_weilie": (pen, w, h) => {
    scene(pen, w, h, "emberTomb");
    // The last two stops are both plain ink, which makes the lowest stretch fully dark instead of
    // reaching full strength only at the edge.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.4), fade(ink, 0.05), fade(ink, 0.7), ink, ink]);
  },
  "jiazu/btn_jiazu_zengsong": entry("friends", "助力"),
  "jiazu/btn_jiazu_jilu": entry("book", "记录"),
  "jiazu/btn_jiazu_yulan": entry("magnifier", "奖励预览"),
  "jiazu/btn_jiazu_weiliejiangli": entry("openChest", "围猎奖励"),
  "jiazu/img_jiazu_kedu": (pen, w, h) => body(pen, box(1, 0, w - 2, h, 3), gold, 2),
  "jiazu/img_jiazu_jiantou": (pen, w, h) => body(pen, shape(`M${w / 2} 2L${w - 2} ${h - 3}H2Z`), gold, 2),
  "jiazu/img_jiazu_liang": (pen, w, h) => glow(pen, w / 2, h / 2, w / 2, gold.light, 0.9),
  "resources/icon/jiazu/1_0": iconOf("chest"),
  "resources/icon/jiazu/1_1": iconOf("openChest"),
  "resources/icon/tab/btn_jiazu_weilie*": (pen, w, h) => tabIcon(pen, w, h, "zombie"),
  "resources/ui/jiazu/img_qizhi*": stepBy(banner),
  "resources/ui/jiazu/img_huawen*": stepBy(pattern),
  "resources/ui/jiazu/img_xingshi*": stepBy(mark),
  "resources/icon/tab/btn_jiazu*": (pen, w, h) => tabIcon(pen, w, h, "guildFlag"),
  "resources/icon/tab/btn_jiazu_juanxian*": (pen, w, h) => tabIcon(pen, w, h, "chest"),
  "resources/icon/tab/btn_jiazu_paihang*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "resources/icon/tab/btn_jiazu_gongfeng*": (pen, w, h) => tabIcon(pen, w, h, "scroll"),
  "resources/icon/tab/icon_jiazuweilie*": (pen, w, h) => tabIcon(pen, w, h, "zombie"),
  "resources/icon/tab/icon_houtai*": (pen, w, h) => tabIcon(pen, w, h, "book"),
  "resources/icon/tab/icon_jiazuliansai*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "resources/icon/tab/icon_jiazupaidui*": (pen, w, h) => tabIcon(pen, w, h, "drum"),
} satisfies Drawings;
