/*
 * Draws the festival pages: grounds, dialog heads, item icons and small animations. Icons such as
 * peach are functions of the pen alone, written in coordinates of about 0 to 100; inSquare,
 * byNumber and eatenUp fit them to the size of a picture. stage and offer take a place and return
 * a Draw, and framesTo wraps a drawing that also takes a time t. When the module loads, collect
 * fills names from the planned activities, and the tab2 entry reads that map later, when a picture
 * is drawn.
 */
import { activities } from "../../../content/plan/activities";
import { type Draw, type Drawings, framesTo, functionIcon, functionOf, lettered, worded } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { flat, type Icon, mark, rod, shine, solid } from "../ui/icons/kit";
import { banner, cast } from "../ui/lettering";
import { honour } from "../ui/marks";
import { apart, at, box, disc, fade, glow, ovalGlow, paint, rim, shape, square, trace, turned } from "../ui/paint";
import { azure, bone, cinnabar, gold, ink, jade, leather, type Material, parchment, patina, stone, violet, wood } from "../ui/palette";
import { halo } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

const inSquare = (draw: Icon): Draw => (pen, w, h) => square(pen, w, h, draw);
/**
 * The number in the name counts from 1, so 2 takes draws[1]. A 0, a number past the end or no
 * digits at all take the first icon, and an empty list paints nothing.
 */
const byNumber = (draws: readonly Icon[]): Draw => (pen, w, h, found) => square(pen, w, h, draws[Number.parseInt(found[1] ?? "1", 10) - 1] ?? draws[0] ?? (() => {}));

/** Rough rind, with a window cut into what may be inside. */
const rawStone = (inside: Material): Icon => (pen) => {
  glow(pen, 50, 54, 50, inside.light, 0.5);
  solid(pen, stone, "M26 18L58 8L84 26L94 58L78 86L44 94L14 80L6 48Z", 9);
  // The window must follow the rind to be seen. It takes the material, as do the light and the
  // veins, while the rind is stone each time.
  solid(pen, inside, "M36 34L60 26L74 44L66 68L40 70L28 52Z", 6);
  mark(pen, inside.light, "M40 44L58 36M38 58L62 50", 3);
  shine(pen, "M20 46L32 26", 0.6, 4);
};

const pill = (m: Material): Icon => (pen) => {
  glow(pen, 50, 52, 50, m.light, 0.6);
  solid(pen, m, disc(50, 52, 38), 10);
  mark(pen, m.light, "M34 60Q38 36 58 38Q70 42 62 54Q52 62 48 52", 4.5);
  shine(pen, "M26 44Q30 28 44 22", 0.95, 5);
};

/**
 * peach, fish and chicken serve twice, as items and as the food that shrinks in the fruit entries,
 * so a change shows in both.
 */
const peach: Icon = (pen) => {
  solid(pen, jade, "M52 30Q70 6 92 18Q82 38 56 36Z", 4);
  solid(pen, { light: "#ffe3d1", base: "#f79a86", dark: "#b8453f", line: "#3a0d10" }, "M50 26Q86 18 90 52Q90 84 50 95Q10 84 10 52Q14 18 50 26Z", 9);
  mark(pen, "#b8453f", "M50 28Q60 56 50 90", 3);
  shine(pen, "M24 54Q24 38 36 34", 0.9, 5);
};
const fish: Icon = (pen) => {
  rod(pen, wood, "M6 92L94 8", 6);
  solid(pen, { light: "#ffd79a", base: "#d0803a", dark: "#7a3a14", line: "#260f05" }, "M16 62Q26 26 64 24L84 8L88 40Q72 46 72 56Q52 88 26 84Z", 8);
  mark(pen, "#7a3a14", "M40 40L54 66M50 34L64 56M32 50L44 74", 4);
  flat(pen, "#1c0d06", disc(30, 66, 4));
};
const chicken: Icon = (pen) => {
  solid(pen, bone, "M74 62L90 78Q98 76 96 86Q98 96 88 94Q80 98 80 90L64 74Z", 5);
  solid(pen, { light: "#ffdf9e", base: "#d98a35", dark: "#84430f", line: "#2a1204" }, "M20 18Q50 -2 72 24Q88 48 78 66Q66 82 46 74Q8 60 20 18Z", 9);
  mark(pen, "#84430f", "M30 34Q46 24 60 40M28 48Q44 40 60 56", 3.5);
  shine(pen, "M26 30Q34 18 48 16", 0.9, 5);
};

const rose: Icon = (pen) => {
  rod(pen, patina, "M50 56Q54 78 44 96", 6);
  solid(pen, jade, "M50 78Q70 62 86 70Q74 88 50 84Z", 4);
  solid(pen, cinnabar, "M50 6Q84 8 84 36Q82 62 50 66Q18 62 16 36Q16 8 50 6Z", 8);
  mark(pen, cinnabar.light, "M50 20Q66 20 66 34Q64 48 50 48Q36 46 38 34Q42 26 52 30Q58 36 50 40M22 36Q30 58 50 58M78 36Q72 54 58 58", 4);
  shine(pen, "M26 28Q30 16 42 12", 0.8, 4);
};

const laurel: Icon = (pen) => {
  glow(pen, 50, 50, 50, "#fff3b4", 0.6);
  solid(pen, gold, disc(50, 46, 22), 6);
  rod(pen, wood, "M50 94Q14 80 14 34M50 94Q86 80 86 34", 4);
  // Four leaves for the left branch, from top to bottom; side mirrors each around x 50, which
  // makes eight.
  for (const [i, [x, y]] of ([[14, 30], [16, 50], [26, 70], [40, 84]] as const).entries())
    for (const side of [-1, 1]) {
      // For x 14 the two sides give 14 and 86. In this loop at is a number and hides the helper of
      // that name.
      const at = 50 + side * (50 - x);
      solid(pen, jade, turned(shape(`M${at} ${y - 15}Q${at + 9} ${y} ${at} ${y + 11}Q${at - 9} ${y} ${at} ${y - 15}Z`), side * (20 + i * 18), at, y), 3);
    }
};

const wish: Icon = (pen) => {
  solid(pen, cinnabar, "M24 6H76V94L50 82L24 94Z", 7);
  solid(pen, parchment, "M32 14H68V74H32Z", 3);
  mark(pen, "#7c1a1b", "M40 26H60M50 26V62M40 42H60M38 62H62", 5);
  rod(pen, gold, "M50 6V-2", 4);
};

const flipCard: Icon = (pen) => {
  solid(pen, violet, "M16 14L66 4L84 82L34 94Z", 6);
  mark(pen, gold.light, "M50 28L62 48L50 70L38 50Z", 5);
  shine(pen, "M24 22L32 62", 0.8, 4);
};

const incense: Icon = (pen) => {
  // Each pair is the x of a stick and the y of its tip; the middle one, at 12, stands highest, as
  // y grows downward.
  for (const [x, top] of [[36, 22], [50, 12], [64, 22]] as const) {
    rod(pen, wood, `M${x} 70V${top}`, 5);
    glow(pen, x, top, 12, "#ff7a3c", 1);
    flat(pen, "#ffd48a", disc(x, top, 3));
  }
  mark(pen, "#ffffff88", "M50 8Q42 0 50 -8M36 18Q28 8 36 0", 4);
  // The bowl comes after the sticks, which end at y 70, so that they seem to stand in it.
  solid(pen, leather, "M18 62H82L74 92H26Z", 7);
  solid(pen, gold, "M14 56H86V66H14Z", 4);
};

const refiner: Icon = (pen) => {
  glow(pen, 50, 50, 52, "#8ff3ff", 0.7);
  solid(pen, azure, "M50 4L74 36L64 90H36L26 36Z", 8);
  solid(pen, violet, "M18 42L34 62L30 94H12L6 66ZM82 42L94 66L88 94H70L66 62Z", 5);
  shine(pen, "M50 12L40 38L44 80", 0.8, 3.5);
};

/** A place in the light of what waits there, for a draw to stand before. */
const stage = (place: PlaceName, light: string): Draw => (pen, w, h) => {
  scene(pen, w, h, place);
  glow(pen, w / 2, h * 0.42, w * 0.62, light, 0.45);
  paint(pen, box(0, h * 0.56, w, h * 0.44), [fade(ink, 0), fade(ink, 0.78)]);
  // 150 is a fixed height, not a part of h, so this dark band keeps its depth in a taller picture.
  paint(pen, box(0, 0, w, 150), [fade(ink, 0.7), fade(ink, 0)]);
  // The light on the ground follows both shades, or they would dull it. Its height is fixed too,
  // while its width goes by w.
  ovalGlow(pen, w / 2, h * 0.53, w * 0.3, 34, light, 0.55);
};

/** Words and a heap of what they promise, for the head of a dialog. */
const offer = (text: string, place: PlaceName, sign?: IconName): Draw => (pen, w, h) => {
  apart(pen, () => {
    pen.clip(box(0, 0, w, h, 14));
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.2), fade(ink, 0.6)]);
    glow(pen, w * 0.8, h * 0.5, h * 0.9, gold.base, 0.6);
  });
  if (sign) at(pen, w * 0.7, h * 0.04, () => icon(pen, h * 0.9, h * 0.9, sign));
  // Empty text skips this line, and the division by its length with it. Four letters at w 300 get
  // 45 each; at w 400 they would get 60 and are held to 56.
  if (text) cast(pen, text, w * 0.36, h * 0.52, Math.min(56, (w * 0.6) / text.length));
  rim(pen, box(2, 2, w - 4, h - 4, 12), 4);
};

const luckyBag = (m: Material): Icon => (pen) => {
  glow(pen, 50, 58, 48, m.light, 0.5);
  solid(pen, m, "M34 30Q6 50 12 76Q18 96 50 96Q82 96 88 76Q94 50 66 30Z", 9);
  solid(pen, m, "M30 12Q40 20 50 10Q60 20 70 12L64 30H36Z", 4);
  rod(pen, gold, "M32 30H68", 7);
  mark(pen, gold.light, "M38 56H62M50 48V82M40 68H60M38 82H62", 5);
};

const skyLamp: Icon = (pen) => {
  glow(pen, 50, 60, 50, "#ffb347", 0.9);
  solid(pen, { light: "#ffe9b8", base: "#f7903c", dark: "#b9441b", line: "#3a1206" }, "M22 10H78L84 74Q50 90 16 74Z", 8);
  mark(pen, "#b9441b", "M50 12V80M34 12L32 78M66 12L68 78", 2.5);
  // Painted over the paper, so the flame seems to shine through from inside.
  glow(pen, 50, 72, 20, "#fff3b4", 1);
};

/** The pet's heart grows while it eats. */
const eaten: Draw = (pen, w, h, found) => {
  const bite = Number.parseInt(found[1] ?? "0", 10);
  // Bite 0 gives half the width, bite 3 gives 0.77 and bite 5 gives 0.95; from 6 on the heart
  // would be wider than the picture.
  const size = w * (0.5 + 0.09 * bite);
  glow(pen, w / 2, h / 2, w / 2, "#ff9c78", 0.3 + 0.1 * bite);
  at(pen, (w - size) / 2, (h - size) / 2, () => icon(pen, size, size, "heart"));
};

/** Rays that turn, for what is celebrated. */
const rays: Draw = framesTo(12, (pen, w, h, t) => {
  // The sine goes from 0 up to 1 and back while t runs from 0 to 1, so the light swells from 0.35
  // to 0.6 and ends as it began.
  glow(pen, w / 2, h / 2, w / 2, gold.base, 0.35 + 0.25 * Math.sin(Math.PI * t));
  for (let i = 0; i < 10; i++) {
    // At t 1 each ray stands where the next one stood at t 0, so a full run of t can repeat
    // without a jump.
    const angle = ((i + t) / 10) * Math.PI * 2;
    const [x, y] = [w / 2 + (Math.cos(angle) * w) / 2.2, h / 2 + (Math.sin(angle) * h) / 2.2];
    trace(pen, shape(`M${w / 2} ${h / 2}L${x} ${y}`), fade(gold.light, 0.35), 9);
  }
});

/** Less and less is left of it. */
const eatenUp = (food: Icon): Draw => framesTo(7, (pen, w, h, t) => {
  // From 0.8 of the width at t 0 down to 0.25 at t 1; halfway it is 0.525.
  const size = w * (0.8 - 0.55 * t);
  at(pen, (w - size) / 2, (h - size) / 2, () => square(pen, size, size, food));
});

/**
 * Names are kept by id as text, because the part found in a file name is text too. The map is
 * filled once, below, and only read after that.
 */
const names = new Map<string, string>();
function collect(lines: readonly { id: number; name: string; tabs?: readonly unknown[] }[]): void {
  for (const { id, name, tabs = [] } of lines) {
    // An id that comes twice keeps the last name, and a tab comes after its parent.
    names.set(`${id}`, name);
    // tabs is typed as unknown, so the cast says that tabs have the same form as their parents.
    // Without tabs the list is empty and the descent ends.
    collect(tabs as Parameters<typeof collect>[0]);
  }
}
collect(activities);

const tab = (icon: IconName): Draw => (pen, w, h) => tabIcon(pen, w, h, icon);

/**
 * In tab2, an id that names does not hold gives empty text.
 */
export default {
  "tab2/*": (pen, w, h, found) => worded(pen, w, h, names.get(found[1] ?? "") ?? "", jade),
  "cizhou/bg_jianbao": stage("nightMarket", "#c9ffd9"),
  "cizhou/bg_xuyuan": stage("undergroundLake", "#ffd48a"),
  "cizhou/bg_qifu": stage("skyPalace", "#ffe9b8"),
  "cizhou/bg_jianbao_lanterns": stage("bronzeHall", "#ff9c78"),
  "cizhou/bg_xuyuan_lanterns": stage("nightMarket", "#ff9c78"),
  "cizhou/bg_qifu_lanterns": stage("bambooMonastery", "#ff9c78"),
  "cizhou/bg_diaoluo": (pen, w, h) => {
    // The last two arguments only fill the places of a Draw; stage does not read them.
    stage("gorge", "#ffd48a")(pen, w, h, [], "");
    at(pen, w * 0.22, h * 0.16, () => icon(pen, w * 0.56, w * 0.56, "openChest"));
    at(pen, 0, h * 0.7, () => banner(pen, w, 80, "首领额外掉落", "fire"));
  },
  "cizhou/bg_lingchong": stage("bambooMonastery", "#ffe9b8"),
  "cizhou/img_fumo": (pen, w, h) => icon(pen, w, h, "finger"),
  "chongwuqingdian/show*": eaten,
  "fruit1/*": eatenUp(peach),
  "fruit2/*": eatenUp(fish),
  "fruit3/*": eatenUp(chicken),
  "cizhou/img_baodian": offer("探险宝典", "scrollLibrary", "manual"),
  "cizhou/img_shouchong": offer("每日首充", "bronzeHall", "ingots"),
  "cizhou/img_zhencang": offer("", "bronzeHall"),
  "cizhou/img_zhekou": (pen, w, h) => honour(pen, w, h, "特惠", cinnabar),
  "cizhou/img_dajiang_guang": (pen, w, h) => halo(pen, w, h),
  "cizhou/img_tiandeng": inSquare(skyLamp),
  "cizhou/img_xiangzi_0": (pen, w, h) => icon(pen, w, h, "chest"),
  "cizhou/img_xiangzi_1": (pen, w, h) => icon(pen, w, h, "openChest"),
  "cizhoujianbao/icon_jianbao_0*": byNumber([rawStone(jade), rawStone(violet), rawStone(cinnabar)]),
  "cizhouwufu/icon_xuyuan_fudai0*": byNumber([luckyBag(jade), luckyBag(violet), luckyBag(cinnabar)]),
  "resources/icon/rank/rank_flowers": lettered("鲜花榜"),
  "left_top/btn_xianhuachuanqing": (pen, w, h) => {
    functionIcon(pen, w, h, "heart");
    // The rose is an icon of this module, not a named one, so it is laid over the finished heart;
    // 0.16 on each side centres it across.
    at(pen, w * 0.16, h * 0.1, () => square(pen, w * 0.68, h * 0.68, rose));
  },
  "left_top/btn_jiajieqingdian": functionOf("beast"),
  "topaward1/*": rays,
  "topaward2/*": rays,
  "resources/icon/item/96036*": inSquare(flipCard),
  "resources/icon/item/96001*": inSquare(rawStone(jade)),
  "resources/icon/item/96002*": inSquare(rawStone(violet)),
  "resources/icon/item/96003*": inSquare(rawStone(cinnabar)),
  "resources/icon/item/96011*": inSquare(peach),
  "resources/icon/item/96012*": inSquare(fish),
  "resources/icon/item/96013*": inSquare(chicken),
  "resources/icon/item/96021*": inSquare(pill(violet)),
  "resources/icon/item/96022*": inSquare(pill({ light: "#ffe0b0", base: "#ff9b37", dark: "#9a4a10", line: "#331403" })),
  "resources/icon/item/96023*": inSquare(pill(gold)),
  "resources/icon/item/96024*": inSquare(pill(cinnabar)),
  "resources/icon/item/96031*": inSquare(rose),
  "resources/icon/item/96032*": inSquare(laurel),
  "resources/icon/item/96033*": inSquare(wish),
  "resources/icon/item/96034*": inSquare(incense),
  "resources/icon/item/96035*": inSquare(refiner),
  "resources/icon/tab/btn_shengdiandenglu*": tab("calendar"),
  "resources/icon/tab/btn_shengdianlibao*": tab("gift"),
  "resources/icon/tab/btn_shengdianfanli*": tab("ingots"),
  "resources/icon/tab/btn_shengdianduihuan*": tab("token"),
  "resources/icon/tab/btn_shengdianwanfa*": tab("lantern"),
  "resources/icon/tab/btn_shengdianchongzhi*": tab("redPacket"),
  "resources/icon/tab/btn_shengdianbaodian*": tab("manual"),
  "resources/icon/tab/btn_shengdiandiaoluo*": tab("bag"),
  "resources/icon/tab/btn_meiguishangdian*": tab("shop"),
  "resources/icon/tab/btn_lingchongqingdian*": tab("beast"),
  "resources/icon/tab/btn_jiazu_yangming*": tab("banner"),
  "resources/icon/tab/btn_yueguishangdian*": tab("shop"),
  "resources/icon/tab/btn_chongwulianhua*": tab("furnace"),
} satisfies Drawings;
