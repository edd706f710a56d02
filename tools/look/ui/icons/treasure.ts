import { box, disc, fade, glow, shape, turned } from "../paint";
import { azure, bone, bronze, cinnabar, cloth, gold, jade, type Material, parchment, patina, stone, violet, wood } from "../palette";
import { flat, type Icon, mark, rod, shine, solid } from "./kit";

const yellowPaper: Material = { ...parchment, light: "#fff2a6", base: "#f7cd57", dark: "#c07a1e" };

/** Cut stones; the table lies at the top, the light in the left facets. */
function brilliant(m: Material): Icon {
  return (pen) => {
    glow(pen, 50, 48, 50, m.base, 0.45);
    solid(pen, m, "M28 13H72L94 39L50 92L6 39Z", 3);
    flat(pen, fade(m.light, 0.85), "M28 13L33 39H6Z");
    flat(pen, fade(m.light, 0.45), "M28 13H72L67 39H33Z");
    flat(pen, fade(m.light, 0.2), "M6 39H33L50 92Z");
    flat(pen, fade(m.dark, 0.35), "M72 13L94 39H67Z");
    flat(pen, fade(m.dark, 0.65), "M67 39H94L50 92Z");
    mark(pen, fade(m.light, 0.6), "M7 39H93", 1.4);
    shine(pen, "M35 19H48", 0.95, 3.6);
  };
}

function octagon(m: Material): Icon {
  return (pen) => {
    glow(pen, 50, 50, 50, m.base, 0.45);
    solid(pen, m, "M30 8H70L88 28V72L70 92H30L12 72V28Z", 4);
    flat(pen, fade(m.light, 0.6), "M30 8H70L60 26H40L30 38L12 28Z");
    flat(pen, fade(m.dark, 0.55), "M88 28V72L70 92H30L40 74H60L70 62V38Z");
    solid(pen, m, "M40 26H60L70 38V62L60 74H40L30 62V38Z", 6);
    shine(pen, "M37 40L42 33H51", 0.95, 3.4);
  };
}

function drop(m: Material): Icon {
  return (pen) => {
    glow(pen, 50, 56, 50, m.base, 0.45);
    solid(pen, m, "M50 5Q84 44 82 64Q78 94 50 95Q22 94 18 64Q16 44 50 5Z", 9);
    flat(pen, fade(m.light, 0.4), "M50 20Q68 44 50 82Q32 44 50 20Z");
    shine(pen, "M29 60Q31 48 39 36", 0.95, 4.4);
  };
}

function shard(m: Material): Icon {
  return (pen) => {
    glow(pen, 50, 50, 50, m.base, 0.5);
    for (const [d, face] of [
      ["M16 50L28 38L42 56L38 90L18 84Z", "M28 38L42 56L38 90Z"],
      ["M62 44L78 32L90 52L82 86L62 88Z", "M78 32L90 52L82 86Z"],
      ["M38 22L54 4L68 26L64 92L36 92Z", "M54 4L68 26L64 92Z"],
    ] as const) {
      solid(pen, m, d, 4);
      flat(pen, fade(m.dark, 0.45), face);
    }
    shine(pen, "M44 28L47 60", 0.85, 3);
  };
}

/** A standing stone with one glowing sign. */
function rune(m: Material, sign: string): Icon {
  return (pen) => {
    glow(pen, 50, 50, 52, m.base, 0.5);
    solid(pen, stone, "M28 16L52 6L78 18L88 58L72 90L34 94L12 66Z", 7);
    mark(pen, fade(m.base, 0.55), sign, 11);
    mark(pen, m.light, sign, 4.6);
  };
}

function flask(m: Material): Icon {
  return (pen) => {
    const glass: Material = { light: "#ffffff", base: "#b9d3dc", dark: "#5c7f8e", line: "#0e2028" };
    solid(pen, glass, "M40 20H60V40Q84 50 84 70Q82 95 50 95Q18 95 16 70Q16 50 40 40Z", 5);
    solid(pen, m, "M24 62Q36 56 50 62Q64 68 76 62Q82 88 50 89Q18 88 24 62Z", 7);
    solid(pen, wood, "M41 6H59V20H41Z", 3);
    solid(pen, gold, "M36 18H64V27H36Z", 3);
    for (const [x, y, r] of [[42, 76, 4], [57, 74, 2.6], [52, 83, 2]] as const) flat(pen, fade(m.light, 0.8), disc(x, y, r));
    shine(pen, "M25 68Q25 56 36 50", 0.9, 3.4);
  };
}

function book(m: Material, sign: string): Icon {
  return (pen) => {
    solid(pen, m, "M16 14Q16 8 22 8H80V88H24Q16 88 16 80Z", 5);
    solid(pen, bone, "M22 80H84V91H26Q18 91 18 85Q18 80 22 80Z", 2);
    mark(pen, fade(wood.base, 0.6), "M25 86H82", 1.6);
    solid(pen, m, "M16 14Q16 8 22 8H84V80H24Q16 80 16 88Z", 5);
    mark(pen, gold.base, "M26 12V76", 3);
    solid(pen, parchment, "M40 18H70V66H40Z", 2);
    mark(pen, m.dark, sign, 4);
  };
}

function sealed(m: Material, wax: Material): Icon {
  return (pen) => {
    solid(pen, m, "M6 24H94V80H6Z", 5);
    mark(pen, fade(m.line, 0.55), "M7 79L40 50M93 79L60 50", 2.4);
    solid(pen, m, "M6 24H94L54 58Q50 61 46 58Z", 4);
    solid(pen, wax, disc(50, 56, 12), 4);
    mark(pen, fade(wax.light, 0.9), "M46 56H54M50 52V60", 2.4);
  };
}

export const treasure = {
  coin(pen) {
    solid(pen, gold, disc(50, 50, 43), 5);
    mark(pen, gold.dark, disc(50, 50, 34), 2.4);
    mark(pen, fade(gold.light, 0.8), disc(51, 51, 34), 1.4);
    flat(pen, gold.line, box(37, 37, 26, 26, 2));
    mark(pen, gold.base, box(36, 36, 28, 28, 2), 3.6);
    mark(pen, gold.dark, "M50 22V30M45 26H55M50 70V78M45 74H55M22 50H30M26 45V55M70 50H78M74 45V55", 3.4);
    shine(pen, "M14 42Q19 22 37 14", 0.9, 3.4);
  },
  copper(pen) {
    rod(pen, cinnabar, "M12 92L88 12", 4);
    for (const [x, y] of [[26, 74], [47, 52], [68, 30]] as const) {
      solid(pen, bronze, disc(x, y, 21), 4);
      mark(pen, bronze.dark, disc(x, y, 15.5), 1.8);
      solid(pen, { ...bronze, base: bronze.line, light: bronze.dark, dark: bronze.line }, box(x - 6, y - 6, 12, 12), 1);
    }
    solid(pen, cinnabar, "M2 92L12 84L18 92L8 100Z", 2);
  },
  ingot(pen) {
    solid(pen, gold, "M4 38Q10 27 24 36L76 36Q90 27 96 38L82 76Q50 88 18 76Z", 7);
    solid(pen, gold, disc(50, 39, 28, 18), 6);
    flat(pen, fade(gold.dark, 0.42), "M9 40Q15 35 22 41Q50 60 78 41Q85 35 91 40Q86 48 78 52Q50 67 22 52Q14 48 9 40Z");
    shine(pen, "M32 32Q39 25 50 25", 0.95, 4.4);
    shine(pen, "M17 54L24 68", 0.6, 3);
  },
  ingots(pen) {
    for (const [x, y] of [[-2, 34], [44, 34], [21, 4]] as const) {
      const at = (d: string) => { const p = shape(""); p.addPath(shape(d), { a: 0.58, d: 0.58, e: x, f: y }); return p; };
      solid(pen, gold, at("M4 38Q10 27 24 36L76 36Q90 27 96 38L82 76Q50 88 18 76Z"), 4);
      solid(pen, gold, at("M22 39A28 18 0 1 1 78 39A28 18 0 1 1 22 39Z"), 4);
      mark(pen, "#ffffff", at("M34 32Q40 26 50 26"), 2.4);
    }
  },
  ruby: brilliant({ light: "#ffb3a6", base: "#ee3348", dark: "#85102c", line: "#2f0510" }),
  sapphire: octagon(azure),
  emerald: octagon({ light: "#c9ffd9", base: "#2ecb74", dark: "#0d6145", line: "#04251b" }),
  amethyst: shard(violet),
  topaz: brilliant({ light: "#fff6b8", base: "#ffb726", dark: "#b45a0c", line: "#3c1d08" }),
  tear: drop(azure),
  bloodstone: drop({ light: "#ffb3a6", base: "#e02b3c", dark: "#7a0f26", line: "#2f0510" }),
  crystal: shard({ light: "#e8fffb", base: "#45d3cf", dark: "#156a83", line: "#062833" }),
  pearl(pen) {
    solid(pen, patina, "M6 52Q10 88 50 92Q90 88 94 52Q72 66 50 66Q28 66 6 52Z", 6);
    mark(pen, fade(patina.line, 0.5), "M30 66L24 84M50 68V90M70 66L76 84", 2.6);
    glow(pen, 50, 40, 46, "#ffe9f4", 0.7);
    solid(pen, { light: "#ffffff", base: "#f3e4ee", dark: "#a387b8", line: "#2d2038" }, disc(50, 42, 25), 9);
    shine(pen, "M36 38Q38 29 47 26", 1, 4.6);
  },
  rune: rune({ light: "#d8fbff", base: "#25b8ff", dark: "#1a4fb0", line: "#081b44" }, "M50 22V78M50 36L34 50M50 36L66 50M38 68H62"),
  fireRune: rune({ light: "#fff2b0", base: "#ff7a1c", dark: "#8a2a08", line: "#2c0709" }, "M50 24Q70 46 58 62Q50 70 44 62Q38 54 46 46M34 78H66"),
  earthRune: rune({ light: "#ffe7b0", base: "#d99a35", dark: "#7a4a10", line: "#2b1804" }, "M32 72H68M38 58H62M50 58V28M36 42L50 28L64 42"),
  windRune: rune({ light: "#e0ffe4", base: "#46c96a", dark: "#146a3a", line: "#06220f" }, "M32 36H58Q68 36 66 28M30 50H66Q76 50 72 60M34 64H54Q62 66 58 74"),
  thunderRune: rune({ light: "#f6e6ff", base: "#a45cff", dark: "#4a1a9a", line: "#180638" }, "M58 22L38 52H56L42 80M30 34L36 40M66 62L72 68"),
  coreRune(pen) {
    glow(pen, 50, 50, 56, "#ffb648", 0.8);
    solid(pen, gold, "M50 4L84 26V74L50 96L16 74V26Z", 7);
    solid(pen, { light: "#fff3c8", base: "#ff5a2c", dark: "#8a1010", line: "#2c0306" }, "M50 22L70 36V64L50 78L30 64V36Z", 6);
    mark(pen, "#fff3c8", "M50 32V68M38 42L50 52L62 42M40 62L50 56L60 62", 4);
  },
  seal(pen) {
    solid(pen, jade, "M22 50H78V82H22Z", 6);
    solid(pen, jade, "M28 50Q24 30 38 28Q34 12 50 10Q68 10 68 26Q80 32 72 50Z", 7);
    flat(pen, fade(jade.line, 0.8), disc(58, 26, 3));
    mark(pen, fade(jade.line, 0.55), "M38 30Q46 36 56 36M32 44Q40 38 48 46", 2.4);
    solid(pen, cinnabar, "M20 80H80V92H20Z", 3);
    shine(pen, "M28 58V72", 0.7, 3);
  },
  token(pen) {
    rod(pen, cinnabar, "M50 2V16", 4);
    solid(pen, bronze, "M32 10H68L78 24V76L50 96L22 76V24Z", 5);
    solid(pen, wood, "M38 20H62L69 29V71L50 85L31 71V29Z", 4);
    mark(pen, gold.base, "M40 34H60M50 34V66M41 48H59M42 66H58", 4.4);
  },
  ding(pen) {
    for (const x of [27, 66]) solid(pen, patina, `M${x} 66H${x + 8}L${x + 6} 95H${x + 2}Z`, 3);
    solid(pen, patina, "M22 14H32V34H22ZM68 14H78V34H68Z", 3);
    solid(pen, patina, "M12 40H88Q90 78 50 78Q10 78 12 40Z", 8);
    solid(pen, bronze, "M8 31H92V42H8Z", 3);
    mark(pen, gold.base, "M26 52H40V62H30V57M74 52H60V62H70V57M47 50H53V66H47Z", 2.8);
  },
  vase(pen) {
    const porcelain: Material = { light: "#ffffff", base: "#dfeaf2", dark: "#7e9cb8", line: "#16263a" };
    solid(pen, porcelain, "M38 8H62L58 26Q84 38 80 62Q76 82 62 92H38Q24 82 20 62Q16 38 42 26Z", 8);
    mark(pen, "#2a5fb5", "M23 46Q50 54 77 46M25 74Q50 82 75 74M34 62Q40 52 46 62Q52 72 58 62Q62 54 67 60", 3);
    solid(pen, porcelain, "M34 5H66V13H34Z", 2);
    shine(pen, "M27 60Q26 46 36 38", 0.95, 4);
  },
  chest(pen) {
    solid(pen, wood, "M10 46H90V84Q50 92 10 84Z", 6);
    solid(pen, wood, "M10 44Q10 14 34 14H66Q90 14 90 44Z", 7);
    for (const x of [19, 68]) solid(pen, bronze, `M${x} 15H${x + 13}V87H${x}Z`, 3);
    solid(pen, bronze, "M7 43H93V53H7Z", 3);
    solid(pen, gold, "M38 35H62V58Q50 70 38 58Z", 4);
    flat(pen, gold.line, "M50 43A4.4 4.4 0 0 1 52.4 51L54 59H46L47.6 51A4.4 4.4 0 0 1 50 43Z");
  },
  openChest(pen) {
    solid(pen, wood, "M12 40L18 10H82L88 40Z", 6);
    solid(pen, bronze, "M8 34H92V42H8Z", 2);
    glow(pen, 50, 42, 50, "#ffdc6a", 0.95);
    for (const [x, y] of [[30, 46], [70, 46], [42, 38], [58, 39], [50, 47]] as const) solid(pen, gold, disc(x, y, 10), 3);
    solid(pen, azure, "M58 24L70 30L66 44L54 40Z", 3);
    solid(pen, wood, "M8 50H92L86 88Q50 94 14 88Z", 6);
    for (const x of [20, 68]) solid(pen, bronze, `M${x} 50H${x + 12}V90H${x}Z`, 3);
    solid(pen, gold, "M39 48H61V64Q50 74 39 64Z", 3);
  },
  gift(pen) {
    solid(pen, cinnabar, "M14 44H86V90H14Z", 6);
    solid(pen, cinnabar, "M8 28H92V46H8Z", 4);
    solid(pen, gold, "M43 28H57V90H43Z", 3);
    solid(pen, gold, "M50 28Q22 28 22 14Q30 2 44 14L50 28L56 14Q70 2 78 14Q78 28 50 28Z", 5);
  },
  redPacket(pen) {
    solid(pen, cinnabar, "M20 6H80V94H20Z", 6);
    solid(pen, cinnabar, "M20 6H80V34Q50 56 20 34Z", 4);
    solid(pen, gold, disc(50, 44, 14), 4);
    flat(pen, gold.line, box(45, 39, 10, 10, 1));
    mark(pen, gold.base, "M32 74H68M38 82H62", 3);
  },
  letter: sealed(parchment, cinnabar),
  invitation: sealed(cinnabar, gold),
  talisman(pen) {
    glow(pen, 50, 50, 52, "#ffb13d", 0.5);
    solid(pen, yellowPaper, turned(shape("M27 5H73V84L65 94L57 87L50 97L43 87L35 94L27 84Z"), 10), 4);
    mark(pen, "#b3221c", turned(shape("M36 16H64M50 10V30M39 25H61M41 38H59V51H41ZM50 51V63M37 58Q50 72 63 58M39 76Q46 64 50 73Q54 82 61 71"), 10), 4);
  },
  scroll(pen) {
    solid(pen, parchment, turned(box(25, 20, 50, 60), 12), 4);
    mark(pen, "#8d6136", turned(shape("M34 33H66M34 43H66M34 53H56"), 12), 3);
    solid(pen, cinnabar, turned(box(55, 57, 12, 12, 2), 12), 2);
    for (const y of [10, 75]) {
      solid(pen, wood, turned(box(9, y + 3, 82, 8, 3), 12), 2);
      solid(pen, parchment, turned(box(19, y, 62, 14, 6), 12), 4);
    }
  },
  painting(pen) {
    solid(pen, parchment, "M18 14H82V86H18Z", 4);
    flat(pen, "#8fb7a4", "M24 66L38 38L48 54L60 30L76 66V78H24Z");
    flat(pen, "#4d8474", "M24 70L34 56L46 72L58 52L76 74V78H24Z");
    flat(pen, "#d2402f", disc(66, 29, 5));
    for (const y of [6, 84]) solid(pen, wood, box(9, y, 82, 10, 4), 3);
  },
  book: book(cloth, "M48 30H62M55 24V58M47 44H63M48 58H62"),
  manual: book({ light: "#ff9c78", base: "#b23427", dark: "#661317", line: "#2c0709" }, "M47 27H63M55 27V60M46 60H64M48 40L62 48"),
  potion: flask({ light: "#ffd0c0", base: "#f0443e", dark: "#861723", line: "#2c0709" }),
  elixir: flask(azure),
  antidote: flask(jade),
  gourd(pen) {
    solid(pen, { light: "#ffd98a", base: "#d47f2e", dark: "#7a3410", line: "#2a1005" }, "M43 17Q50 13 57 17Q68 24 63 37Q60 43 63 46Q84 54 82 74Q78 95 50 95Q22 95 18 74Q16 54 37 46Q40 43 37 37Q32 24 43 17Z", 8);
    solid(pen, wood, "M45 17L46 6L57 3L58 9L54 11L55 17Z", 2);
    solid(pen, cinnabar, "M34 39Q50 48 66 39L65 47Q50 55 35 47Z", 2);
    rod(pen, cinnabar, "M61 48Q70 58 66 70", 3);
    solid(pen, gold, disc(47, 72, 12), 3);
    mark(pen, gold.line, "M41 72H53M47 66V78", 2.8);
    shine(pen, "M26 70Q27 60 35 54", 0.75, 3.6);
  },
  pill(pen) {
    solid(pen, jade, "M8 56H92Q88 92 50 92Q12 92 8 56Z", 6);
    solid(pen, gold, "M5 52H95V61H5Z", 3);
    glow(pen, 50, 36, 42, "#ff9a4d", 0.7);
    for (const [x, y, r] of [[32, 42, 13], [68, 42, 13], [50, 32, 18]] as const) {
      solid(pen, { light: "#ffe2a1", base: "#e5642c", dark: "#8d2415", line: "#2c0709" }, disc(x, y, r), 6);
      shine(pen, `M${x - r * 0.55} ${y - r * 0.2}Q${x - r * 0.45} ${y - r * 0.6} ${x} ${y - r * 0.65}`, 0.9, 2.6);
    }
  },
  herb(pen) {
    const leaf: Material = { light: "#e6ffa3", base: "#63b93c", dark: "#256327", line: "#0c2510" };
    rod(pen, leaf, "M50 92Q46 60 52 28", 4);
    for (const d of ["M48 70Q22 76 8 54Q34 44 48 70Z", "M49 70Q78 78 92 54Q64 44 49 70Z", "M49 48Q28 46 20 24Q44 22 49 48Z", "M51 48Q72 46 80 24Q56 22 51 48Z"]) solid(pen, leaf, d, 5);
    solid(pen, cinnabar, disc(52, 18, 12), 5);
    for (const [x, y] of [[40, 28], [63, 29]] as const) solid(pen, cinnabar, disc(x, y, 7.5), 3);
  },
  peach(pen) {
    solid(pen, { light: "#ffe9cf", base: "#ff9c8a", dark: "#d13c5a", line: "#3d0c1c" }, "M52 16Q66 20 78 26Q100 46 82 74Q66 92 50 94Q34 92 18 74Q0 46 24 26Q38 18 52 16Z", 10);
    mark(pen, "#b32d4c", "M54 18Q36 44 50 80", 3);
    solid(pen, jade, "M50 20Q24 24 14 6Q42 -2 50 20ZM52 20Q62 2 88 10Q78 28 52 20Z", 4);
  },
} satisfies Record<string, Icon>;
