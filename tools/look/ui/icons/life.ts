import { bothSides, disc, fade, glow, type Pen, shape, star, turned, washer } from "../paint";
import { azure, bone, cinnabar, cloth, dusk, gold, jade, leather, type Material, patina, steel, violet, wood } from "../palette";
import { gear } from "./gear";
import { flat, type Icon, mark, rod, shine, solid } from "./kit";

const skin: Material = { light: "#fff0da", base: "#f0bd92", dark: "#b06c4a", line: "#2d150c" };

function eyes(pen: Pen, colour: string, x: number, y: number, size = 6): void {
  bothSides(pen, 100, () => {
    const at = 50 - x;
    glow(pen, at, y, size * 2.2, colour, 0.5);
    flat(pen, colour, `M${at + size} ${y + size * 0.5}Q${at} ${y - size} ${at - size * 1.2} ${y - size * 0.6}Q${at} ${y + size * 1.1} ${at + size} ${y + size * 0.5}Z`);
    flat(pen, "#1a0d0a", disc(at, y, size * 0.28, size * 0.75));
  });
}

function face(pen: Pen, y: number): void {
  for (const x of [41.5, 58.5]) {
    flat(pen, "#2b1510", disc(x, y, 3, 4.2));
    flat(pen, "#ffffff", disc(x - 1, y - 1.6, 1.1));
  }
  mark(pen, "#a4473a", `M46 ${y + 10}Q50 ${y + 12.5} 54 ${y + 10}`, 2);
}

function egg(shell: Material, spots: Material): Icon {
  return (pen) => {
    glow(pen, 50, 54, 50, spots.light, 0.5);
    solid(pen, shell, "M50 6Q80 24 84 58Q84 94 50 95Q16 94 16 58Q20 24 50 6Z", 10);
    solid(pen, spots, "M50 28L59 41L50 55L41 41ZM26 54L34 66L26 78L19 64ZM74 54L81 64L74 78L66 66ZM50 66L58 78L50 89L42 78Z", 2);
    shine(pen, "M30 42Q34 26 44 19", 0.95, 4.4);
  };
}

function person(hair: Material, coat: Material): Icon {
  return (pen) => {
    solid(pen, coat, "M10 94Q12 62 50 60Q88 62 90 94Z", 7);
    solid(pen, skin, disc(50, 40, 22, 25), 6);
    face(pen, 47);
    solid(pen, hair, "M25 44Q20 10 50 9Q80 10 75 44Q70 30 60 26Q46 36 30 32Z", 5);
    solid(pen, bone, "M38 62L50 80L62 62L68 66L54 92H46L32 66Z", 2);
  };
}

export const life = {
  egg: egg(bone, jade),
  fireEgg: egg({ light: "#ffd2a8", base: "#e2503a", dark: "#7c1a1b", line: "#2c0709" }, gold),
  beast(pen) {
    bothSides(pen, 100, () => {
      solid(pen, gold, "M30 30Q6 24 8 2Q22 16 42 18Z", 4);
      solid(pen, patina, "M22 34L4 38L16 56Z", 4);
      solid(pen, cinnabar, "M20 56L4 66L16 70L8 84L26 80L28 94L42 84Z", 4);
    });
    solid(pen, patina, "M50 16Q84 18 84 50Q82 82 50 94Q18 82 16 50Q16 18 50 16Z", 9);
    solid(pen, gold, "M50 14L60 32L50 44L40 32Z", 3);
    eyes(pen, "#ffe45c", 19, 48, 8);
    solid(pen, patina, "M36 62Q50 50 64 62L60 72H40Z", 5);
    flat(pen, "#1a0a0a", "M30 74Q50 66 70 74Q66 88 50 89Q34 88 30 74Z");
    flat(pen, "#fffbe8", "M34 73L38 82L42 72ZM58 72L62 82L66 73Z");
    mark(pen, gold.base, "M26 36Q34 32 40 40M74 36Q66 32 60 40", 4);
  },
  fox(pen) {
    const fur: Material = { light: "#ffffff", base: "#f2ead8", dark: "#b79c86", line: "#2b1c18" };
    glow(pen, 50, 50, 52, "#b07bff", 0.45);
    bothSides(pen, 100, () => {
      solid(pen, fur, "M14 48Q4 18 12 4Q34 12 44 30Z", 5);
      flat(pen, "#e2736a", "M17 34Q13 20 17 13Q28 20 33 29Z");
    });
    solid(pen, fur, "M50 24Q78 24 88 48Q94 60 96 68Q76 72 64 82L50 95L36 82Q24 72 4 68Q6 60 12 48Q22 24 50 24Z", 7);
    eyes(pen, "#a35cff", 20, 54, 8);
    flat(pen, "#2b1c18", "M44 80H56L50 88Z");
    solid(pen, cinnabar, "M50 28Q58 38 50 48Q42 38 50 28Z", 2);
  },
  mount(pen) {
    const coat: Material = { light: "#e9a869", base: "#a4592c", dark: "#55250f", line: "#1d0b05" };
    solid(pen, { ...dusk, base: "#3b3a44" }, "M46 10Q78 8 90 40Q98 66 90 96H62Q74 60 46 10Z", 5);
    solid(pen, coat, "M42 16L48 2L56 14Q76 24 80 50Q82 76 84 96H44Q50 78 44 64Q36 66 28 76Q20 84 10 78Q4 70 10 62Q22 48 28 34Q32 22 42 16Z", 8);
    rod(pen, cinnabar, "M20 52Q30 58 34 70M34 30Q48 40 46 62", 3.4);
    solid(pen, gold, disc(46, 62, 5), 2);
    flat(pen, "#180a05", disc(42, 36, 4, 5));
    flat(pen, "#ffffff", disc(41, 34, 1.4));
    flat(pen, "#33140a", disc(15, 68, 2.6));
  },
  snake(pen) {
    rod(pen, jade, "M20 84Q50 98 78 84Q92 70 70 64Q30 62 28 46Q28 30 56 30", 15);
    solid(pen, jade, "M48 18Q68 8 84 20Q94 30 84 38Q66 48 48 40Q40 28 48 18Z", 5);
    flat(pen, "#ffe45c", disc(70, 24, 4.6));
    flat(pen, "#0b1f1b", disc(71, 24, 1.6, 4));
    mark(pen, cinnabar.base, "M88 32L98 34M92 33L97 29", 2.6);
    mark(pen, fade(jade.light, 0.9), shape("M22 84Q50 96 76 83").dash(3, 7, 0), 4);
  },
  skull(pen) {
    solid(pen, bone, "M50 6Q90 8 90 46Q88 60 78 66L76 84Q50 96 24 84L22 66Q12 60 10 46Q10 8 50 6Z", 9);
    for (const x of [32, 68]) flat(pen, "#241a16", disc(x, 46, 12, 13));
    for (const x of [32, 68]) glow(pen, x, 47, 13, "#59ff9d", 0.95);
    flat(pen, "#241a16", "M50 56L56 68H44Z");
    mark(pen, "#6d5c46", "M38 75V87M50 76V89M62 75V87", 3);
    mark(pen, fade("#6d5c46", 0.8), "M62 9L57 19L64 25L60 33", 2.2);
  },
  zombie(pen) {
    const flesh: Material = { light: "#d4f0c2", base: "#7fae84", dark: "#34584c", line: "#0d1d1a" };
    solid(pen, cloth, "M10 96Q14 72 50 70Q86 72 90 96Z", 5);
    solid(pen, flesh, "M24 34H76Q80 66 66 80Q50 88 34 80Q20 66 24 34Z", 7);
    solid(pen, { ...cloth, base: "#27406f" }, "M18 34Q18 8 50 6Q82 8 82 34Z", 6);
    solid(pen, cinnabar, disc(50, 5, 6), 2);
    eyes(pen, "#ff5a45", 16, 52, 6);
    solid(pen, { light: "#fff2a6", base: "#f7cd57", dark: "#c07a1e", line: "#3b2410" }, "M41 28H59V66H41Z", 2);
    mark(pen, "#b3221c", "M45 35H55M50 35V58M45 46H55M46 58H54", 2.6);
    flat(pen, "#fffbe8", "M38 74L41 82L44 74ZM56 74L59 82L62 74Z");
  },
  ghostFire(pen) {
    glow(pen, 50, 56, 50, "#4fffc1", 0.7);
    solid(pen, { light: "#e8fff6", base: "#3fe0b0", dark: "#0f7a86", line: "#05282e" }, "M50 95Q16 92 18 62Q20 44 36 30Q36 44 44 44Q52 26 42 4Q72 18 72 44Q78 40 78 32Q92 60 78 82Q68 94 50 95Z", 8);
    flat(pen, fade("#f4fffb", 0.85), "M50 86Q34 84 36 68Q38 58 46 52Q48 62 54 58Q56 52 56 46Q68 58 66 72Q64 84 50 86Z");
  },
  flame(pen) {
    glow(pen, 50, 56, 50, "#ff8a2a", 0.7);
    solid(pen, { light: "#fff1a0", base: "#ff8420", dark: "#c32a12", line: "#3d0d06" }, "M50 95Q14 92 16 60Q20 38 40 6Q44 26 54 32Q64 26 62 12Q88 36 86 62Q84 92 50 95Z", 8);
    flat(pen, "#fff3b4", "M50 88Q32 86 34 68Q38 56 48 46Q50 58 56 58Q60 54 60 50Q70 60 68 72Q66 86 50 88Z");
  },
  feather(pen) {
    const quill: Material = { light: "#ffffff", base: "#bfe3f4", dark: "#4678bd", line: "#0b1f3d" };
    solid(pen, quill, "M24 82Q14 66 20 54L32 60L24 46Q30 32 42 24L50 34L48 18Q66 4 94 4Q96 32 84 48L68 50L78 58Q68 70 56 75L44 70L46 80Q36 84 24 82Z", 6);
    rod(pen, gold, "M8 96Q38 62 78 20", 2.6);
  },
  claw(pen) {
    for (const d of ["M24 30Q4 54 12 94Q34 74 40 38Z", "M42 26Q32 56 46 98Q62 68 60 32Z", "M64 30Q66 60 86 90Q98 56 80 26Z"]) solid(pen, bone, d, 6);
    solid(pen, leather, "M16 30Q20 4 50 4Q84 4 88 28Q70 44 50 38Q32 46 16 30Z", 7);
    solid(pen, gold, disc(50, 20, 7), 3);
  },
  fang(pen) {
    rod(pen, cinnabar, "M14 8Q30 30 50 28Q70 30 86 8", 4);
    solid(pen, bone, "M36 34H64Q72 66 50 96Q28 70 36 34Z", 7);
    solid(pen, gold, "M32 24H68L66 42H34Z", 4);
    shine(pen, "M42 50Q41 64 46 74", 0.95, 3);
  },
  heart(pen) {
    solid(pen, { light: "#ffc2c2", base: "#f03c55", dark: "#8d1034", line: "#33061a" }, "M50 92Q6 62 8 34Q12 10 32 10Q46 12 50 26Q54 12 68 10Q88 10 92 34Q94 62 50 92Z", 9);
    shine(pen, "M22 38Q22 26 32 22", 0.95, 5);
  },
  lightning(pen) {
    glow(pen, 50, 50, 50, "#ffe45c", 0.6);
    solid(pen, gold, "M58 2L18 56H46L36 98L84 38H54L74 2Z", 5);
  },
  fist(pen) {
    solid(pen, cinnabar, "M26 70H78V96H26Z", 4);
    solid(pen, skin, "M18 32H82Q88 50 80 72H28Q14 60 18 32Z", 6);
    for (const x of [20, 36, 52, 68]) solid(pen, skin, `M${x} 18Q${x + 8} 10 ${x + 16} 18V42Q${x + 8} 50 ${x} 42Z`, 4);
    solid(pen, skin, "M14 46Q34 38 54 50Q58 60 48 62L22 64Q12 58 14 46Z", 4);
  },
  finger(pen) {
    solid(pen, cloth, "M34 72L72 62L82 88L44 100Z", 4);
    solid(pen, skin, "M16 8Q24 2 31 11L46 36Q54 28 60 36Q68 30 73 39Q82 36 84 46L86 64Q82 76 70 78L48 82Q40 82 34 74L16 56Q12 46 22 46L34 52L12 18Q10 11 16 8Z", 6);
    mark(pen, fade(skin.dark, 0.9), "M47 38L53 48M60 38L65 48M73 41L76 50", 2.4);
  },
  eye(pen) {
    solid(pen, bone, "M4 50Q26 18 50 18Q74 18 96 50Q74 82 50 82Q26 82 4 50Z", 6);
    solid(pen, azure, disc(50, 50, 22), 6);
    flat(pen, "#081226", disc(50, 50, 10));
    flat(pen, "#ffffff", disc(42, 42, 5));
  },
  swords(pen) {
    bothSides(pen, 100, () => gear.sword(pen));
  },
  man: person({ ...wood, base: "#3a2a26", light: "#7a5c4c" }, cloth),
  woman(pen) {
    solid(pen, { ...wood, base: "#41283a", light: "#7f5a74" }, "M18 80Q12 8 50 8Q88 8 82 80Q66 88 50 84Q34 88 18 80Z", 6);
    solid(pen, cinnabar, "M14 95Q20 70 50 68Q80 70 86 95Z", 6);
    solid(pen, skin, "M30 34H70Q74 62 50 72Q26 62 30 34Z", 6);
    face(pen, 50);
    solid(pen, { ...wood, base: "#41283a", light: "#7f5a74" }, "M26 46Q24 16 50 16Q76 16 74 46Q66 38 56 26Q44 42 26 46Z", 4);
    solid(pen, gold, star(72, 20, 10, 5, 6), 2);
  },
  friends(pen) {
    pen.save();
    pen.translate(32, 2); pen.scale(0.72, 0.72); life.woman(pen);
    pen.restore(); pen.save();
    pen.translate(-2, 20); pen.scale(0.78, 0.78); life.man(pen);
    pen.restore();
  },
  chat(pen) {
    solid(pen, jade, "M42 10H84Q94 10 94 20V48Q94 58 84 58H80V70L66 58H42Q32 58 32 48V20Q32 10 42 10Z", 5);
    solid(pen, bone, "M16 34H60Q70 34 70 44V68Q70 78 60 78H36L20 92V78H16Q6 78 6 68V44Q6 34 16 34Z", 6);
    for (const x of [23, 38, 53]) solid(pen, wood, disc(x, 56, 4.6), 2);
  },
  spirit(pen) {
    glow(pen, 50, 50, 52, "#b07bff", 0.6);
    solid(pen, violet, washer(50, 50, 43, 33), 4);
    for (let a = 0; a < 360; a += 60) solid(pen, gold, turned(disc(50, 11, 5), a), 2);
    solid(pen, { light: "#ffffff", base: "#d2a3ff", dark: "#6a32b8", line: "#1f0a38" }, "M50 22Q76 30 70 54Q66 74 50 78Q62 62 48 56Q30 50 34 34Q40 24 50 22Z", 5);
    flat(pen, "#2a1049", disc(55, 37, 4));
  },
  tattoo(pen) {
    solid(pen, skin, "M22 6H78Q86 40 74 94H26Q14 40 22 6Z", 8);
    mark(pen, "#2c5f73", "M50 18Q70 26 60 40Q42 46 42 60Q46 76 66 70M40 26Q34 38 46 44M60 54Q72 50 70 40M38 80Q50 88 62 80", 5);
    flat(pen, "#c43a30", disc(50, 28, 4));
  },
  ore(pen) {
    solid(pen, { ...dusk, base: "#6b5c55" }, "M8 74L20 40L44 26L72 34L92 66L84 88L30 94Z", 8);
    for (const d of ["M34 52L42 36L52 50L48 66L36 66Z", "M62 62L70 48L80 62L74 76H64Z"]) solid(pen, azure, d, 3);
    solid(pen, steel, "M50 78L56 70L62 80L54 86Z", 2);
  },
} satisfies Record<string, Icon>;
