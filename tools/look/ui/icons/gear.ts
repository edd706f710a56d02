import { box, disc, fade, glow, shape, turned, washer } from "../paint";
import { azure, bone, bronze, cinnabar, cloth, dusk, gold, jade, leather, patina, steel, violet, wood } from "../palette";
import { flat, type Icon, mark, rod, shine, solid } from "./kit";

const stepBuckle = "M36 44H64V48H68V72H64V76H36V72H32V48H36Z";

export const gear = {
  sword(pen) {
    const t = (d: string) => turned(shape(d), 45);
    solid(pen, steel, t("M50 -10L59 6V66H41V6Z"), 4);
    flat(pen, fade(steel.dark, 0.5), t("M50 -6L57 7V64H50Z"));
    flat(pen, "#ffffff", t("M47.6 4H49.6V64H47.6Z"));
    solid(pen, leather, t("M45.5 72H54.5V94H45.5Z"), 3);
    mark(pen, gold.base, t("M46 77L54 80M46 83L54 86M46 89L54 92"), 2);
    solid(pen, gold, t("M29 62Q40 67 50 64Q60 67 71 62Q74 70 66 75H34Q26 70 29 62Z"), 4);
    solid(pen, gold, t("M43 93H57L54 103H46Z"), 3);
    solid(pen, jade, turned(disc(50, 69, 5), 45), 2);
  },
  dagger(pen) {
    const t = (d: string) => turned(shape(d), 40);
    solid(pen, steel, t("M50 2Q66 24 58 58H42Q38 24 50 2Z"), 5);
    mark(pen, fade(steel.dark, 0.6), t("M51 14Q55 34 51 56"), 2.4);
    solid(pen, cinnabar, t("M45 66H55L56 90H44Z"), 3);
    solid(pen, bronze, t("M32 56H68V66H32Z"), 3);
    solid(pen, bronze, turned(disc(50, 93, 7), 40), 3);
  },
  saber(pen) {
    const t = (d: string) => turned(shape(d), 38);
    solid(pen, steel, t("M42 66Q44 34 34 8Q62 -6 68 22Q70 44 58 66Z"), 6);
    mark(pen, fade(steel.dark, 0.55), t("M46 12Q56 34 50 64"), 2.4);
    for (const y of [16, 30, 44]) mark(pen, gold.base, turned(disc(43 + y / 12, y, 3.4), 38), 2.6);
    rod(pen, leather, t("M50 74L48 94"), 7);
    solid(pen, gold, t("M34 64H66V73H34Z"), 3);
    mark(pen, cinnabar.base, t("M48 97Q38 100 40 110M49 97Q52 104 48 112"), 4);
  },
  bow(pen) {
    const t = (d: string) => turned(shape(d), -45);
    mark(pen, "#f3ead2", t("M28 0L20 50L28 100"), 2);
    rod(pen, wood, t("M26 0Q38 8 38 20Q68 34 66 50Q68 66 38 80Q38 92 26 100"), 7);
    rod(pen, gold, t("M65 42Q67 50 65 58"), 9);
    rod(pen, wood, t("M14 50H84"), 3);
    solid(pen, steel, t("M82 41L102 50L82 59L87 50Z"), 3);
    solid(pen, cinnabar, t("M4 42H18L24 50L18 58H4L10 50Z"), 2);
  },
  fan(pen) {
    solid(pen, bone, "M50 88L8 44Q26 10 50 10Q74 10 92 44Z", 5);
    for (const x of [18, 33, 50, 67, 82]) mark(pen, fade(wood.base, 0.65), `M50 86L${x} ${x === 50 ? 12 : 18 + Math.abs(x - 50) * 0.45}`, 1.8);
    mark(pen, jade.base, "M26 42Q36 24 48 36Q58 46 74 34", 4);
    solid(pen, wood, "M50 92L26 62L32 57L50 76L68 57L74 62Z", 3);
    solid(pen, gold, disc(50, 86, 5), 2);
  },
  shield(pen) {
    solid(pen, bronze, "M50 5Q70 16 90 14Q92 66 50 95Q8 66 10 14Q30 16 50 5Z", 5);
    solid(pen, patina, "M50 17Q66 25 80 24Q80 62 50 83Q20 62 20 24Q34 25 50 17Z", 5);
    solid(pen, gold, "M50 28L62 44L50 68L38 44Z", 4);
    shine(pen, "M27 33Q28 45 32 52", 0.7, 3);
  },
  armour(pen) {
    solid(pen, leather, "M24 20L38 12Q50 22 62 12L76 20L82 46L72 50V84Q50 96 28 84V50L18 46Z");
    solid(pen, steel, "M31 24Q50 36 69 24L68 54Q50 66 32 54Z", 6);
    solid(pen, bronze, "M31 57Q50 69 69 57V67Q50 79 31 67Z", 3);
    solid(pen, steel, "M30 70Q50 82 70 70V83Q50 94 30 83Z", 4);
    solid(pen, bronze, "M12 26Q22 9 37 14L35 35Q22 32 11 43Q8 32 12 26Z", 4);
    solid(pen, bronze, "M88 26Q78 9 63 14L65 35Q78 32 89 43Q92 32 88 26Z", 4);
    solid(pen, cinnabar, disc(50, 45, 7.5), 3);
    shine(pen, "M37 31Q41 33 45 34");
  },
  helmet(pen) {
    solid(pen, cinnabar, "M50 4Q66 0 76 14Q64 12 56 21L46 21Q46 10 50 4Z", 4);
    solid(pen, steel, "M20 62Q16 20 50 18Q84 20 80 62Z", 8);
    solid(pen, leather, "M20 62L28 62L32 89Q20 86 16 74ZM80 62L72 62L68 89Q80 86 84 74Z", 4);
    solid(pen, gold, "M13 56Q50 42 87 56L85 69Q50 55 15 69Z", 4);
    solid(pen, gold, "M50 22L58 46L50 60L42 46Z", 3);
    shine(pen, "M29 42Q31 30 39 26");
  },
  boots(pen) {
    solid(pen, leather, "M42 14L66 10L68 52Q84 58 90 66Q92 76 86 80H46Q40 60 42 14Z", 6);
    solid(pen, wood, "M44 80H88V87H44Z", 2);
    solid(pen, leather, "M14 20L38 18L38 58Q52 64 57 73Q59 84 53 87H16Q11 60 14 20Z", 6);
    solid(pen, wood, "M14 87H55V94H14Z", 2);
    solid(pen, gold, "M11 17L41 15V27L12 29Z", 3);
    solid(pen, gold, "M39 11L69 7V18L45 21Z", 3);
    mark(pen, gold.light, "M19 40L34 46M19 50L34 56", 2.6);
    shine(pen, "M45 68Q50 72 51 77", 0.6);
  },
  belt(pen) {
    solid(pen, leather, "M5 36Q50 58 95 36L93 60Q50 82 7 60Z", 5);
    for (const x of [17, 28, 72, 83]) solid(pen, bronze, disc(x, 52 + (x > 22 && x < 78 ? 4 : 1), 3.4), 1);
    solid(pen, gold, stepBuckle, 5);
    solid(pen, jade, "M41 53H59V67H41Z", 4);
    solid(pen, cinnabar, "M30 70L40 73L36 94L26 90Z", 3);
  },
  bracer(pen) {
    solid(pen, leather, "M24 12Q50 2 78 14L70 86Q50 96 34 84Z", 7);
    solid(pen, steel, "M36 20Q50 14 66 20L61 74Q50 80 42 74Z", 5);
    solid(pen, bronze, "M21 12Q50 0 81 14L80 26Q50 13 23 25Z", 3);
    solid(pen, bronze, "M32 74Q50 84 71 76L70 88Q50 98 34 86Z", 3);
    solid(pen, azure, "M50 32L58 46L50 62L43 46Z", 3);
  },
  cloak(pen) {
    solid(pen, cinnabar, "M32 16Q50 26 68 16Q90 52 88 90Q76 82 66 92Q56 84 48 94Q38 84 28 91Q20 84 10 88Q12 48 32 16Z", 8);
    mark(pen, fade(cinnabar.line, 0.6), "M38 34Q30 60 30 84M50 36V86M62 34Q70 60 69 84", 2.6);
    solid(pen, bone, "M28 20Q50 2 72 20Q68 34 50 30Q32 34 28 20Z", 5);
    solid(pen, gold, disc(50, 30, 6.5), 3);
  },
  ring(pen) {
    solid(pen, gold, washer(50, 62, 33, 21), 4);
    solid(pen, gold, "M30 33L50 43L70 33L63 47H37Z", 3);
    solid(pen, azure, "M35 7H65L75 20L50 42L25 20Z", 4);
    flat(pen, fade("#ffffff", 0.75), "M35 7L42 20L25 20Z");
    flat(pen, fade("#ffffff", 0.35), "M42 20H58L50 42Z");
    flat(pen, fade(azure.dark, 0.5), "M58 20H75L50 42Z");
  },
  necklace(pen) {
    for (let i = 0; i <= 12; i++) {
      const a = Math.PI * (0.12 + (i / 12) * 0.76) * -1 + Math.PI;
      solid(pen, i % 3 ? bone : gold, disc(50 - 36 * Math.cos(a) * 1.06, 14 + 50 * Math.sin(a), 4.6), 2);
    }
    solid(pen, gold, "M50 55L64 66L50 72L36 66Z", 3);
    solid(pen, violet, "M50 62Q66 78 50 96Q34 78 50 62Z", 4);
    shine(pen, "M45 76Q46 71 49 69");
  },
  jade(pen) {
    rod(pen, cinnabar, "M50 4V22", 3.4);
    solid(pen, jade, washer(50, 50, 30, 10), 5);
    for (let a = 0; a < 360; a += 45) mark(pen, fade(jade.dark, 0.8), turned(shape("M50 25Q55 29 50 34"), a), 2.6);
    solid(pen, gold, disc(50, 20, 5), 2);
    solid(pen, gold, "M43 79H57V86H43Z", 2);
    solid(pen, cinnabar, "M44 86H56L60 99Q50 95 40 99Z", 3);
    shine(pen, "M27 42Q31 31 41 27");
  },
  crown(pen) {
    solid(pen, cinnabar, "M22 44Q50 20 78 44V74H22Z", 5);
    solid(pen, gold, "M12 78L6 32L28 52L50 14L72 52L94 32L88 78Q50 90 12 78Z", 5);
    solid(pen, gold, "M12 74Q50 86 88 74V86Q50 98 12 86Z", 3);
    for (const [x, y] of [[6, 30], [50, 12], [94, 30]] as const) solid(pen, azure, disc(x === 50 ? x : x < 50 ? 8 : 92, y, 6), 2);
    solid(pen, cinnabar, "M50 50L58 62L50 74L42 62Z", 3);
  },
  mask(pen) {
    solid(pen, patina, "M20 18Q50 4 80 18L96 34L82 40Q84 78 50 96Q16 78 18 40L4 34Z", 7);
    solid(pen, gold, "M50 12L58 26L50 38L42 26Z", 3);
    solid(pen, gold, "M22 42Q34 34 46 44L42 54Q30 54 22 42ZM78 42Q66 34 54 44L58 54Q70 54 78 42Z", 3);
    flat(pen, "#0b1f1b", "M34 42H39V52H34ZM61 42H66V52H61Z");
    solid(pen, patina, "M47 46H53L59 66H41Z", 3);
    flat(pen, "#0b1f1b", "M32 72Q50 66 68 72L62 81Q50 77 38 81Z");
    mark(pen, gold.base, "M24 30Q36 24 45 32M76 30Q64 24 55 32", 3.4);
  },
  wing(pen) {
    glow(pen, 54, 48, 50, "#6fd8ff", 0.35);
    const feather = { ...azure, light: "#ffffff", base: "#a9dcf5", dark: "#4a7fc0" };
    for (const d of ["M24 60Q50 62 62 94Q34 92 20 72Z", "M24 52Q66 50 80 82Q44 82 22 66Z", "M24 44Q76 32 94 62Q54 70 22 60Z", "M20 54Q40 10 96 8Q92 46 54 50Q36 52 24 64Z"]) solid(pen, feather, d, 5);
    solid(pen, gold, "M8 44Q22 34 32 46Q36 64 20 82Q6 70 8 44Z", 5);
    shine(pen, "M42 34Q58 18 80 15", 0.9, 3);
  },
  bomb(pen) {
    solid(pen, dusk, disc(46, 60, 34), 9);
    solid(pen, bronze, turned(shape("M38 18H54V32H38Z"), 28, 46, 60), 3);
    rod(pen, wood, "M68 26Q74 12 86 18", 3);
    glow(pen, 88, 18, 22, "#ffb13d");
    flat(pen, "#fff6c0", "M88 6L91 15L100 18L91 21L88 30L85 21L76 18L85 15Z");
    shine(pen, "M24 52Q28 38 40 34", 0.75, 4);
  },
  whip(pen) {
    rod(pen, leather, "M40 62Q76 66 80 42Q80 20 54 20Q28 22 32 40Q40 52 58 42Q66 34 54 32", 5);
    rod(pen, cinnabar, "M40 62L16 88", 10);
    solid(pen, gold, turned(box(33, 56, 14, 10, 2), -45, 40, 61), 2);
    solid(pen, gold, disc(14, 90, 6), 2);
  },
  robe(pen) {
    solid(pen, cloth, "M34 12L50 20L66 12L96 34L84 54L72 46L76 92H24L28 46L16 54L4 34Z", 7);
    solid(pen, bone, "M38 12L50 42L62 12L68 15L52 54H48L32 15Z", 2);
    solid(pen, gold, "M28 52H72V63H28Z", 3);
    solid(pen, jade, disc(50, 58, 5.5), 2);
    mark(pen, fade(cloth.line, 0.5), "M42 66L38 88M58 66L62 88", 2.4);
  },
} satisfies Record<string, Icon>;
