import { disc, fade, glow, star, washer } from "../paint";
import { azure, bone, bronze, cinnabar, gold, jade, patina, steel, violet, wood } from "../palette";
import { flat, type Icon, mark, rod, shine, solid } from "./kit";

const night = { light: "#9fb6ff", base: "#4a5cb0", dark: "#1c2454", line: "#090c22" };
const silk = { light: "#d3a6ff", base: "#7a48c0", dark: "#321a66", line: "#12082a" };

/** What the six sects wear: a weapon for each, and five pieces that all know. */
export const sectGear = {
  snareUmbrella(pen) {
    glow(pen, 50, 36, 52, violet.light, 0.55);
    rod(pen, wood, "M50 20L50 84Q50 95 61 94Q68 92 67 84", 5);
    solid(pen, silk, "M4 56Q8 14 50 10Q92 14 96 56Q88 46 79 52Q72 44 64 53Q57 46 50 54Q43 46 36 53Q28 44 21 52Q12 46 4 56Z", 8);
    for (const d of ["M50 12Q32 26 21 51M50 12Q44 32 36 52M50 12V53M50 12Q56 32 64 52M50 12Q68 26 79 51"]) mark(pen, fade(silk.line, 0.7), d, 3);
    for (const d of ["M13 38Q50 20 87 38", "M22 25Q50 14 78 25"]) mark(pen, [gold.light, gold.base], d, 2.4);
    solid(pen, gold, "M46 12Q45 4 50 1Q55 4 54 12Z", 3);
    for (const x of [4, 96]) solid(pen, cinnabar, disc(x, 60, 4), 2);
    shine(pen, "M13 42Q20 24 38 18", 0.8, 3);
  },
  sunHammer(pen) {
    glow(pen, 58, 34, 50, "#ffb84a", 0.7);
    rod(pen, wood, "M10 94L54 48", 8);
    mark(pen, [gold.light, gold.dark], "M17 79L25 87M28 68L36 76", 4);
    solid(pen, bronze, "M40 10L56 2L97 42L88 58L72 66L32 26Z", 9);
    solid(pen, cinnabar, "M32 26L40 10L47 17L39 33Z", 4);
    solid(pen, cinnabar, "M65 59L81 51L88 58L72 66Z", 4);
    solid(pen, gold, star(63, 33, 19, 12, 10), 4);
    solid(pen, { ...gold, base: "#ffdf7a" }, disc(63, 33, 9), 3);
    flat(pen, fade("#ffffff", 0.8), disc(60, 30, 3));
    shine(pen, "M46 11L56 6L66 16", 0.8, 3);
  },
  longBow(pen) {
    glow(pen, 56, 44, 52, "#ffcf6a", 0.6);
    mark(pen, fade("#fff6d8", 0.95), "M22 8L80 88", 1.8);
    solid(pen, gold, "M20 6Q30 2 42 10Q80 22 84 58Q92 74 84 90Q78 94 77 86Q78 74 72 62Q66 34 38 22Q26 16 20 6Z", 7);
    solid(pen, cinnabar, "M62 27Q76 34 80 50L71 55Q66 41 55 34Z", 4);
    for (const d of ["M40 13L36 21M82 68L73 68"]) mark(pen, bronze.line, d, 3);
    rod(pen, steel, "M12 90L78 24", 3);
    solid(pen, steel, "M92 10L86 32L80 24L70 18Z", 4);
    solid(pen, cinnabar, "M6 84L20 74L24 78L18 92L10 98L12 90Z", 3);
    shine(pen, "M28 8Q40 10 52 18", 0.9, 2.6);
  },
  kingsSword(pen) {
    glow(pen, 62, 36, 50, gold.light, 0.55);
    solid(pen, steel, "M96 4L90 30L46 70L34 58L72 12Z", 6);
    flat(pen, fade("#ffffff", 0.7), "M96 4L42 62L36 56L74 14Z");
    mark(pen, fade(azure.dark, 0.6), "M88 13L46 58", 2.4);
    solid(pen, gold, "M20 46Q26 42 32 48L40 56L50 66L58 72Q62 78 56 84Q48 82 44 76L38 74L30 66L28 60Q20 56 20 46Z", 6);
    solid(pen, cinnabar, disc(40, 64, 6), 3);
    rod(pen, wood, "M33 72L16 88", 8);
    solid(pen, gold, disc(13, 90, 8), 4);
    solid(pen, jade, disc(13, 90, 3.6), 2);
    mark(pen, cinnabar.base, "M20 96Q32 99 38 90", 3);
  },
  ringedStaff(pen) {
    glow(pen, 50, 32, 50, "#ffe9a0", 0.7);
    rod(pen, wood, "M50 56V97", 7);
    solid(pen, gold, washer(50, 32, 28, 20), 6);
    solid(pen, gold, "M50 0Q60 8 50 17Q40 8 50 0Z", 3);
    solid(pen, gold, "M42 54H58L56 64H44Z", 4);
    for (const [x, y] of [[20, 42], [80, 42], [29, 57], [71, 57]] as const) mark(pen, [gold.light, gold.dark], disc(x, y, 8), 3.6);
    solid(pen, bone, "M50 18Q58 26 57 33Q66 30 64 40Q58 48 50 48Q42 48 36 40Q34 30 43 33Q42 26 50 18Z", 4);
    flat(pen, fade(cinnabar.base, 0.9), disc(50, 40, 4));
    shine(pen, "M27 26Q32 12 44 8", 0.9, 3);
  },
  moonWheel(pen) {
    glow(pen, 50, 50, 54, "#9fc4ff", 0.7);
    solid(pen, night, disc(50, 50, 33), 6);
    solid(pen, steel, "M66 5Q26 0 9 34Q-4 72 28 92Q62 106 88 78Q60 92 38 74Q18 54 30 30Q42 10 66 5Z", 7);
    rod(pen, cinnabar, "M58 30Q72 44 66 66", 5);
    for (const [x, y] of [[60, 29], [66, 68]] as const) solid(pen, gold, disc(x, y, 5), 3);
    for (const [x, y] of [[74, 46], [48, 62], [46, 40]] as const) flat(pen, "#eaf4ff", star(x, y, 4, 1.4, 4));
    shine(pen, "M16 58Q12 36 32 18", 0.95, 3.4);
  },
  soulSeal(pen) {
    glow(pen, 50, 50, 50, azure.light, 0.5);
    solid(pen, gold, "M22 44Q18 28 30 24L26 10L40 13Q50 6 60 13L74 10L70 24Q82 28 78 44Z", 7);
    for (const x of [40, 60]) {
      solid(pen, cinnabar, disc(x, 25, 4.4, 3.6), 2);
      mark(pen, gold.line, `M${x - 6} 18L${x + (x - 50) * 0.5} 20`, 2.4);
    }
    mark(pen, gold.line, "M46 32H54L50 36V39M38 37Q44 44 50 39Q56 44 62 37", 2.6);
    solid(pen, patina, "M14 42H86L92 54V84H8V54Z", 7);
    solid(pen, cinnabar, "M8 84H92L88 95H12Z", 4);
    mark(pen, [azure.light, azure.base], "M26 56H44V76H34V66H26ZM56 56H74V66H66V76H56Z", 3.4);
    shine(pen, "M18 47H60", 0.8, 3);
  },
  soulArmour(pen) {
    glow(pen, 50, 48, 52, azure.light, 0.5);
    solid(pen, night, "M28 58H72L82 92Q66 100 58 90L50 98L42 90Q34 100 18 92Z", 6);
    for (const d of ["M38 62L34 90M62 62L66 90M50 62V92"]) mark(pen, fade(night.line, 0.7), d, 2.6);
    solid(pen, steel, "M27 16Q50 26 73 16L76 44Q74 62 50 66Q26 62 24 44Z", 8);
    mark(pen, fade(steel.dark, 0.8), "M50 24V36M50 56V64M28 38Q38 46 40 58M72 38Q62 46 60 58", 2.6);
    solid(pen, gold, "M24 56Q50 72 76 56L77 66Q50 82 23 66Z", 4);
    for (const [x, side] of [[0, 1], [100, -1]] as const) {
      solid(pen, night, `M${x + side * 2} 40Q${x + side * 2} 10 ${x + side * 32} 8L${x + side * 34} 26Q${x + side * 20} 28 ${x + side * 14} 46Z`, 6);
      mark(pen, [gold.light, gold.dark], `M${x + side * 5} 36Q${x + side * 8} 17 ${x + side * 31} 14`, 3.4);
    }
    solid(pen, gold, disc(50, 45, 11), 4);
    solid(pen, azure, disc(50, 45, 6.5), 2);
    flat(pen, fade("#ffffff", 0.85), disc(48, 43, 2));
    shine(pen, "M33 24L31 38", 0.9, 3);
  },
  soulCrown(pen) {
    glow(pen, 50, 44, 52, gold.light, 0.6);
    solid(pen, cinnabar, "M22 40Q50 22 78 40L74 62H26Z", 5);
    solid(pen, gold, "M4 30L26 44L34 14L50 34L66 14L74 44L96 30L86 74Q50 86 14 74Z", 8);
    solid(pen, gold, "M50 2L57 16L50 30L43 16Z", 3);
    solid(pen, azure, disc(50, 58, 8, 10), 3);
    for (const x of [28, 72]) solid(pen, cinnabar, disc(x, 61, 5), 2);
    for (const x of [20, 35, 50, 65, 80]) {
      mark(pen, gold.light, `M${x} 80V94`, 2);
      flat(pen, bone.light, disc(x, 88, 3.2));
      flat(pen, cinnabar.base, disc(x, 96, 3));
    }
    shine(pen, "M16 42L24 68", 0.8, 3);
  },
  soulPendant(pen) {
    glow(pen, 50, 40, 48, jade.light, 0.6);
    mark(pen, [cinnabar.light, cinnabar.base], "M50 2V14", 4);
    solid(pen, jade, washer(50, 38, 27, 9), 8);
    mark(pen, fade(jade.light, 0.9), "M32 36Q34 22 48 20M68 40Q66 54 52 56", 3);
    mark(pen, fade(jade.dark, 0.7), "M36 50Q28 40 34 28M64 26Q72 36 66 48", 2.6);
    solid(pen, gold, "M43 64H57L55 73H45Z", 3);
    for (const [x, end] of [[-9, -14], [-3, -5], [3, 5], [9, 14]] as const) mark(pen, [cinnabar.light, cinnabar.base, cinnabar.dark], `M${50 + x / 2} 73Q${50 + x} 84 ${50 + end} 98`, 5);
    shine(pen, "M30 28Q36 17 48 15", 0.9, 3);
  },
  soulBanner(pen) {
    glow(pen, 50, 50, 52, "#7fe8e0", 0.55);
    rod(pen, wood, "M12 10H88", 6);
    for (const x of [10, 90]) solid(pen, gold, disc(x, 10, 5.5), 3);
    solid(pen, night, "M22 12H78V76L64 68L50 90L36 68L22 76Z", 7);
    mark(pen, [gold.light, gold.dark], "M28 16V67M72 16V67", 2.6);
    solid(pen, { light: "#ffffff", base: "#7fe8e0", dark: "#1f8a90", line: "#06282c" }, "M50 22Q66 36 62 50Q60 62 50 62Q40 62 38 50Q37 42 43 38Q44 44 47 44Q44 32 50 22Z", 4);
    flat(pen, fade("#ffffff", 0.85), "M50 42Q57 50 53 56Q50 59 47 56Q44 50 50 42Z");
    for (const x of [22, 78]) mark(pen, cinnabar.base, `M${x} 76V94`, 4);
  },
} satisfies Record<string, Icon>;
