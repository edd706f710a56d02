import { box, disc, fade, glow, shape, star, turned, washer } from "../paint";
import { azure, bone, bronze, cinnabar, dusk, gold, jade, leather, type Material, parchment, patina, steel, stone, wood } from "../palette";
import { flat, type Icon, mark, rod, shine, solid } from "./kit";

const flame: Material = { light: "#fff6b0", base: "#ff9a25", dark: "#d93a17", line: "#3d0d06" };

function padlock(open: boolean): Icon {
  return (pen) => {
    rod(pen, steel, open ? "M30 46V30Q32 10 50 10Q68 10 70 26" : "M30 50V34Q30 12 50 12Q70 12 70 34V50", 9);
    solid(pen, gold, "M16 46H84V84Q84 92 76 92H24Q16 92 16 84Z", 6);
    flat(pen, gold.line, "M50 58A7 7 0 0 1 54 71L56 82H44L46 71A7 7 0 0 1 50 58Z");
    shine(pen, "M24 56V74", 0.7, 3);
  };
}

export const tools = {
  lantern(pen) {
    glow(pen, 50, 50, 50, "#ff8a2a", 0.7);
    rod(pen, bronze, "M50 3V16", 3);
    solid(pen, { light: "#fff2a8", base: "#ff8d2e", dark: "#b3240f", line: "#3a0a05" }, "M34 24H66Q90 34 90 49Q90 64 66 74H34Q10 64 10 49Q10 34 34 24Z", 7);
    flat(pen, fade("#fff6b4", 0.6), disc(48, 49, 17, 21));
    mark(pen, fade("#78140a", 0.55), "M38 25Q26 49 38 73M62 25Q74 49 62 73M50 25V73", 2.2);
    solid(pen, gold, "M31 14H69V25H31Z", 3);
    solid(pen, gold, "M31 73H69V83H31Z", 3);
    solid(pen, cinnabar, "M44 83H56L59 99Q50 95 41 99Z", 2);
  },
  torch(pen) {
    glow(pen, 62, 30, 44, "#ff8a2a", 0.8);
    rod(pen, wood, "M48 50L18 92", 9);
    solid(pen, bronze, turned(box(38, 42, 26, 13, 2), 35, 50, 48), 3);
    solid(pen, flame, "M42 44Q36 22 56 4Q56 16 68 20Q78 12 74 2Q94 22 84 44Q74 60 58 56Q46 54 42 44Z", 7);
    flat(pen, "#fff8cc", "M56 46Q50 34 62 22Q64 32 72 34Q74 46 66 50Q58 52 56 46Z");
  },
  map(pen) {
    solid(pen, parchment, "M6 20L34 10L66 20L94 10V80L66 90L34 80L6 90Z", 4);
    flat(pen, fade(wood.base, 0.28), "M34 10L66 20V90L34 80Z");
    mark(pen, "#4d8474", "M14 70Q22 60 30 68M74 30L80 22L87 32", 3.4);
    mark(pen, wood.dark, shape("M18 44Q32 32 44 46Q54 60 66 56").dash(6, 5, 0), 3.4);
    mark(pen, cinnabar.base, "M68 48L82 62M82 48L68 62", 6);
  },
  compass(pen) {
    solid(pen, wood, "M8 14H92V86H8Z", 5);
    solid(pen, bronze, disc(50, 50, 39), 4);
    solid(pen, parchment, disc(50, 50, 31), 4);
    for (let a = 0; a < 360; a += 45) mark(pen, wood.dark, turned(shape("M50 23V29"), a), a % 90 ? 1.8 : 3.2);
    solid(pen, cinnabar, turned(shape("M50 24L57 50H43Z"), 32), 2);
    solid(pen, steel, turned(shape("M50 76L57 50H43Z"), 32), 2);
    solid(pen, gold, disc(50, 50, 5), 2);
  },
  shovel(pen) {
    const t = (d: string) => turned(shape(d), 45);
    rod(pen, wood, t("M50 -8V56"), 7);
    rod(pen, wood, t("M40 -10H60"), 6);
    solid(pen, steel, t("M32 54Q50 46 68 54L66 84Q60 102 50 108Q40 102 34 84Z"), 6);
    mark(pen, fade(steel.dark, 0.7), t("M50 56V92"), 3);
    solid(pen, bronze, t("M43 42H57V56H43Z"), 3);
  },
  pickaxe(pen) {
    rod(pen, wood, "M66 34L18 92", 9);
    solid(pen, steel, "M22 22Q56 -2 86 16L84 20L90 24Q104 56 78 84Q82 50 62 34Q46 20 22 22Z", 6);
    solid(pen, bronze, turned(box(58, 20, 20, 20, 3), 40, 68, 30), 3);
  },
  rope(pen) {
    const hemp: Material = { light: "#f5dda6", base: "#c99d5b", dark: "#7a5229", line: "#2c1a0a" };
    for (const [y, r] of [[64, 33], [54, 32], [44, 30]] as const) {
      mark(pen, hemp.line, disc(46, y, r, r * 0.55), 15);
      mark(pen, [hemp.light, hemp.base, hemp.dark], disc(46, y, r, r * 0.55), 10.6);
      mark(pen, fade(hemp.line, 0.45), disc(46, y, r, r * 0.55).dash(2.4, 5, 0), 10);
    }
    rod(pen, hemp, "M78 50Q92 62 80 84", 7);
    rod(pen, steel, "M74 84Q68 98 80 98Q92 98 88 80", 5);
  },
  hourglass(pen) {
    solid(pen, { light: "#ffffff", base: "#bcd9e2", dark: "#6f97a8", line: "#10232b" }, "M24 16H76Q76 38 56 50Q76 62 76 84H24Q24 62 44 50Q24 38 24 16Z", 5);
    flat(pen, "#f2b23c", "M30 30H70Q66 40 50 48Q34 40 30 30ZM49 46H51V70H49ZM28 82Q34 68 50 68Q66 68 72 82Z");
    solid(pen, wood, "M14 6H86V17H14Z", 3);
    solid(pen, wood, "M14 83H86V94H14Z", 3);
    shine(pen, "M31 22Q32 32 38 38", 0.9, 3);
  },
  magnifier(pen) {
    rod(pen, wood, "M64 64L90 90", 12);
    solid(pen, { light: "#ffffff", base: "#a9dcea", dark: "#4f8aa6", line: "#10232b" }, disc(40, 40, 28), 8);
    solid(pen, gold, washer(40, 40, 35, 27), 3);
    shine(pen, "M24 38Q26 26 38 24", 0.95, 4.4);
  },
  incense(pen) {
    glow(pen, 50, 16, 24, "#ff8a2a", 0.5);
    for (const x of [38, 50, 62]) {
      rod(pen, cinnabar, `M50 60L${x} 20`, 2.6);
      flat(pen, "#ffd27a", disc(x, 18, 3.2));
    }
    mark(pen, fade("#dfe9ea", 0.7), "M50 14Q40 8 50 1M63 14Q72 8 64 2", 2.6);
    solid(pen, patina, "M12 54H88L80 80Q50 92 20 80Z", 7);
    solid(pen, bronze, "M7 46H93V57H7Z", 3);
    solid(pen, bronze, "M26 82L20 96H32L36 86ZM74 82L80 96H68L64 86Z", 2);
  },
  bell(pen) {
    rod(pen, bronze, "M40 16Q40 4 50 4Q60 4 60 16", 4);
    solid(pen, dusk, disc(50, 88, 9), 4);
    solid(pen, gold, "M50 12Q78 14 78 48Q78 68 90 78V84H10V78Q22 68 22 48Q22 14 50 12Z", 8);
    mark(pen, fade(gold.dark, 0.8), "M20 66Q50 72 80 66M24 42Q50 48 76 42", 3);
    shine(pen, "M32 38Q33 25 42 21", 0.95, 4);
  },
  drum(pen) {
    solid(pen, cinnabar, "M12 34Q6 56 14 76Q50 98 86 76Q94 56 88 34Z", 7);
    for (const x of [16, 30, 50, 70, 84]) solid(pen, gold, disc(x, 46 + (1 - ((x - 50) / 40) ** 2) * 10, 3.6), 1);
    solid(pen, parchment, disc(50, 32, 40, 18), 4);
    flat(pen, fade(cinnabar.base, 0.75), disc(50, 32, 13, 6));
    rod(pen, wood, "M62 30L92 6", 5);
    solid(pen, cinnabar, disc(60, 31, 7), 3);
  },
  horn(pen) {
    solid(pen, gold, "M14 42L36 36L82 10Q92 46 82 84L36 62L14 58Q8 50 14 42Z", 7);
    solid(pen, cinnabar, "M36 34L46 30V68L36 64Z", 3);
    solid(pen, bronze, "M22 58L34 62L40 88H28Z", 3);
    flat(pen, fade(gold.line, 0.55), disc(83, 47, 6, 32));
    mark(pen, "#ffe9a6", "M94 36Q98 47 94 58", 3.6);
  },
  banner(pen) {
    rod(pen, wood, "M22 8V96", 6);
    solid(pen, gold, "M22 0L29 9H15Z", 2);
    solid(pen, cinnabar, "M25 14Q44 6 60 14Q76 22 92 14L84 38L92 62Q76 70 60 62Q44 54 25 62Z", 7);
    solid(pen, gold, star(55, 38, 14, 6), 3);
  },
  guildFlag(pen) {
    rod(pen, gold, "M14 12H86", 5);
    solid(pen, jade, "M20 14H80V74L50 94L20 74Z", 6);
    mark(pen, gold.base, "M26 20V71L50 87L74 71V20", 2.6);
    solid(pen, gold, "M50 28L56 34H64V42L70 48L64 54V62H56L50 68L44 62H36V54L30 48L36 42V34H44Z", 3);
    solid(pen, cinnabar, disc(50, 48, 7), 2);
  },
  wheel(pen) {
    solid(pen, gold, disc(50, 54, 43), 5);
    const colours = ["#ef4a3e", "#f6cf5e", "#35b57a", "#fff3da", "#3f8fe8", "#f6cf5e", "#b35cf0", "#fff3da"];
    colours.forEach((colour, i) => flat(pen, colour, turned(shape("M50 54V18A36 36 0 0 1 75.46 28.54Z"), i * 45, 50, 54)));
    mark(pen, gold.line, disc(50, 54, 36), 2);
    solid(pen, gold, disc(50, 54, 11), 4);
    solid(pen, cinnabar, "M50 32L40 8Q50 0 60 8Z", 3);
  },
  ladder(pen) {
    const t = (d: string) => turned(shape(d), 14);
    for (const y of [18, 36, 54, 72]) rod(pen, wood, t(`M30 ${y}H70`), 6);
    rod(pen, wood, t("M30 4V96"), 7);
    rod(pen, wood, t("M70 4V96"), 7);
  },
  trophy(pen) {
    rod(pen, gold, "M26 20Q6 20 10 36Q14 50 34 50M74 20Q94 20 90 36Q86 50 66 50", 5);
    solid(pen, gold, "M24 10H76Q78 50 56 60V74H44V60Q22 50 24 10Z", 8);
    solid(pen, wood, "M28 76H72V92H28Z", 4);
    solid(pen, gold, "M36 70H64V78H36Z", 2);
    solid(pen, cinnabar, star(50, 33, 13, 5.6), 3);
    shine(pen, "M32 18Q32 34 37 42", 0.9, 3.6);
  },
  medal(pen) {
    solid(pen, azure, "M26 4H44L58 40L42 46Z", 4);
    solid(pen, cinnabar, "M74 4H56L42 40L58 46Z", 4);
    solid(pen, gold, star(50, 64, 33, 27, 12), 4);
    solid(pen, gold, disc(50, 64, 21), 5);
    solid(pen, cinnabar, star(50, 64, 13, 5.6), 3);
  },
  anvil(pen) {
    solid(pen, dusk, "M6 50H90Q90 66 66 68L70 82H80V92H26V82H36L40 68Q14 66 6 50Z", 6);
    shine(pen, "M16 54H84", 0.5, 2.6);
    glow(pen, 56, 46, 24, "#ffb13d", 0.9);
    rod(pen, wood, "M50 34L88 8", 7);
    solid(pen, steel, turned(box(30, 16, 22, 32, 4), -35, 41, 32), 5);
  },
  furnace(pen) {
    solid(pen, bronze, "M22 78L16 96H28L34 82ZM78 78L84 96H72L66 82Z", 3);
    solid(pen, bronze, "M20 38Q4 66 28 84Q50 92 72 84Q96 66 80 38Z", 8);
    solid(pen, bronze, "M26 34Q30 14 50 12Q70 14 74 34Z", 6);
    solid(pen, gold, disc(50, 10, 6), 2);
    solid(pen, gold, "M14 32H86V41H14Z", 3);
    glow(pen, 50, 64, 30, "#ff8a2a", 0.9);
    solid(pen, flame, "M34 76Q30 60 44 50Q46 58 52 56Q58 52 56 46Q72 58 66 76Z", 4);
  },
  gear(pen) {
    for (let a = 0; a < 360; a += 45) solid(pen, steel, turned(box(41, 5, 18, 22, 3), a), 3);
    solid(pen, steel, washer(50, 50, 34, 14), 6);
    mark(pen, fade(steel.dark, 0.6), disc(50, 50, 24), 2.4);
  },
  bag(pen) {
    rod(pen, leather, "M32 26Q32 6 50 6Q68 6 68 26", 6);
    solid(pen, leather, "M20 26H80L90 82Q90 92 80 92H20Q10 92 10 82Z", 7);
    solid(pen, leather, "M17 24H83L86 50Q50 66 14 50Z", 5);
    mark(pen, fade(parchment.base, 0.75), shape("M20 50Q50 62 80 50").dash(5, 4, 0), 2);
    solid(pen, gold, "M41 48H59V70H41Z", 4);
    flat(pen, gold.line, box(47, 55, 6, 8, 2));
  },
  shop(pen) {
    solid(pen, wood, "M16 46H84V92H16Z", 5);
    flat(pen, "#2a130a", "M24 54H58V80H24Z");
    for (const x of [32, 42, 51]) solid(pen, x === 42 ? cinnabar : jade, disc(x, 75, 5), 2);
    solid(pen, leather, "M64 56H78V92H64Z", 3);
    for (let i = 0; i < 5; i++) solid(pen, i % 2 ? bone : cinnabar, `M${18 + i * 12.8} 12H${30.8 + i * 12.8}L${27 + i * 16 + (i - 2) * 1.4} 40Q${18 + i * 16 + (i - 2) * 1.4} 54 ${9 + i * 16 + (i - 2) * 1.4} 40Z`, 3);
  },
  calendar(pen) {
    solid(pen, bone, "M10 16H90V92H10Z", 5);
    solid(pen, cinnabar, "M10 14H90V38H10Z", 4);
    for (const x of [28, 72]) rod(pen, steel, `M${x} 6V24`, 5);
    for (const [x, y] of [[20, 46], [42, 46], [64, 46], [20, 68], [42, 68]] as const) flat(pen, "#c3b594", box(x, y, 15, 15, 3));
    mark(pen, "#2ba866", "M62 74L70 83L85 64", 8);
  },
  clock(pen) {
    solid(pen, gold, disc(50, 50, 43), 5);
    solid(pen, bone, disc(50, 50, 34), 5);
    for (let a = 0; a < 360; a += 30) mark(pen, wood.dark, turned(shape("M50 20V25"), a), a % 90 ? 2 : 4);
    mark(pen, wood.line, "M50 28V50L66 60", 6);
    solid(pen, cinnabar, disc(50, 50, 5), 2);
  },
  key(pen) {
    const t = (d: string) => turned(shape(d), 40);
    solid(pen, bronze, t("M45 40H55V98H45ZM55 74H70V81H62V87H70V95H55Z"), 3);
    solid(pen, gold, turned(washer(50, 22, 24, 10), 40), 5);
    solid(pen, gold, t("M39 43H61V52H39Z"), 2);
  },
  lock: padlock(false),
  unlocked: padlock(true),
  gate(pen) {
    solid(pen, stone, "M6 92V34H94V92Z", 5);
    flat(pen, "#0a1014", "M28 92V50Q50 32 72 50V92Z");
    glow(pen, 50, 76, 28, "#ff9a35", 0.8);
    for (const x of [29, 54]) solid(pen, patina, `M${x} 94V52H${x + 17}V94Z`, 4);
    for (const x of [37, 63]) solid(pen, gold, disc(x, 72, 4), 2);
    solid(pen, { ...dusk, base: "#39606a" }, "M2 34Q18 30 24 12H76Q82 30 98 34L94 43H6Z", 5);
    solid(pen, gold, "M34 6H66V13H34Z", 2);
  },
  house(pen) {
    solid(pen, parchment, "M20 46H80V92H20Z", 5);
    solid(pen, wood, "M42 62H58V92H42Z", 3);
    for (const x of [26, 64]) solid(pen, azure, box(x, 58, 11, 13), 2);
    solid(pen, cinnabar, "M50 6Q62 32 98 40L92 52Q50 44 8 52L2 40Q38 32 50 6Z", 6);
  },
} satisfies Record<string, Icon>;
