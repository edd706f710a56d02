import { bothSides, box, disc, fade, mix, type Pen, shape, turned } from "../paint";
import { azure, bone, bronze, cinnabar, gold, jade, leather, type Material, steel } from "../palette";
import type { Dyes } from "./cloth";
import { castShadow, dye, fill, folds, form, gem, line, strand } from "./kit";

/** Draws around the middle between the eyes, over the hair; its top is 114 above. */
type Headdress = (pen: Pen, dyes: Dyes) => void;

const straw = dye("#d8b26a");
const gauze = dye("#2c2a38");
const blossom = dye("#f08aa0");

function flower(pen: Pen, m: Material, x: number, y: number, r: number): void {
  for (let a = 0; a < 360; a += 72) form(pen, m, turned(disc(x, y - r * 0.62, r * 0.46, r * 0.56), a, x, y), r * 0.2);
  gem(pen, gold, x, y, r * 0.26);
}

function dangles(pen: Pen, m: Material, x: number, y: number, length: number): void {
  line(pen, gold.base, `M${x} ${y}V${y + length}`, 1.8);
  for (let d = 12; d < length; d += 14) gem(pen, d % 28 === 12 ? m : gold, x, y + d, 3.6);
  form(pen, gold, `M${x} ${y + length - 3}L${x + 5} ${y + length + 10}L${x} ${y + length + 16}L${x - 5} ${y + length + 10}Z`, 2);
}

export const headdresses = {
  none: () => undefined,
  pin(pen, { trim }) {
    form(pen, gold, "8 -104 3, 56 -84 6, 92 -70 4", 2);
    dangles(pen, jade, 86, -70, 56);
    dangles(pen, jade, 75, -74, 38);
    flower(pen, dye(mix(trim.base, "#ffffff", 0.35)), 50, -86, 19);
  },
  flowers(pen, { trim }) {
    for (const [x, y, s] of [[-62, -58, -1], [-30, -104, -0.4]] as const) form(pen, jade, `M${x} ${y}Q${x + s * 30} ${y - 24} ${x + s * 34} ${y + 4}Q${x + s * 14} ${y + 10} ${x} ${y}Z`, 3);
    flower(pen, blossom, -48, -82, 24);
    flower(pen, dye(mix(trim.base, "#ffffff", 0.55)), -20, -100, 15);
    flower(pen, blossom, -66, -52, 13);
  },
  crownlet(pen) {
    form(pen, gold, "-46 -122 3, 0 -126 6, 48 -130 3", 2);
    form(pen, gold, "M-26 -106L-24 -134L-12 -128L0 -150L12 -128L24 -134L26 -106Q0 -96 -26 -106Z", 5);
    gem(pen, jade, 0, -118, 7);
  },
  band(pen, { trim }) {
    form(pen, trim, "M-61 -34Q0 -70 61 -34V-22Q0 -56 -61 -22Z", 3);
    form(pen, gold, "M0 -62L15 -50L0 -36L-15 -50Z", 3);
    gem(pen, jade, 0, -49, 6.5);
  },
  bandana(pen, { trim }) {
    form(pen, trim, "62 -44 10, 92 -34 17, 116 -10 15, 130 -14 3", 5);
    form(pen, trim, "62 -40 10, 86 -14 16, 92 22 13, 104 34 2", 5);
    form(pen, trim, "M-66 -24C-78 -84 -48 -120 0 -120C48 -120 78 -84 66 -24Q0 -70 -66 -24Z", 9);
    folds(pen, trim, "-60 -40 0, 0 -82 7, 58 -48 0", "-52 -70 0, 0 -100 6, 50 -76 0");
    gem(pen, trim, 66, -40, 9);
  },
  strawHat(pen) {
    castShadow(pen, shape("M-70 -60H70V-8Q0 10 -70 -8Z"), 0.3, 4);
    form(pen, straw, "M-138 -42Q-60 -84 0 -152Q60 -84 138 -42Q70 -24 0 -30Q-70 -24 -138 -42Z", 12);
    for (const x of [-104, -72, -42, -14, 14, 42, 72, 104]) line(pen, fade(straw.dark, 0.65), `M0 -148Q${x * 0.5} -88 ${x} ${-33 - Math.abs(x) * 0.05}`, 1.8);
    for (const k of [0.4, 0.7]) line(pen, fade(straw.dark, 0.5), `M${-138 * k} ${-152 + 110 * k}Q0 ${-152 + 132 * k} ${138 * k} ${-152 + 110 * k}`, 1.8);
    form(pen, cinnabar, "M-9 -142L0 -156L9 -142Q0 -136 -9 -142Z", 2);
  },
  scholarCap(pen) {
    for (const d of ["-54 -60 10, -92 -56 15, -116 -20 13, -126 10 8", "54 -60 10, 92 -56 15, 116 -20 13, 126 10 8"]) form(pen, gauze, d, 5);
    form(pen, gauze, "M-48 -88C-56 -150 56 -150 48 -88Z", 8);
    form(pen, gauze, "M-66 -28C-72 -76 -52 -106 0 -108C52 -106 72 -76 66 -28Q0 -70 -66 -28Z", 9);
    form(pen, gold, "M0 -90L16 -74L0 -56L-16 -74Z", 3);
    gem(pen, jade, 0, -73, 7);
  },
  phoenix(pen, { trim }) {
    for (const x of [-64, 64]) for (const d of [0, 9]) dangles(pen, trim, x + Math.sign(x) * d, -52, 66 - d * 2);
    for (const turn of [-52, -26, 26, 52]) form(pen, gold, turned(shape("M-9 -92Q-16 -130 0 -156Q16 -130 9 -92Z"), turn, 0, -60), 4);
    form(pen, gold, "M-66 -46Q-52 -104 0 -108Q52 -104 66 -46Q0 -88 -66 -46Z", 6);
    form(pen, gold, "M-12 -96C-24 -126 -12 -152 0 -168C12 -152 24 -126 12 -96Z", 5);
    for (const [x, y] of [[0, -132], [-32, -78], [32, -78]] as const) gem(pen, trim, x, y, 7);
    gem(pen, cinnabar, 0, -92, 10);
    dangles(pen, trim, 0, -74, 18);
  },
  helmet(pen, { second, trim }) {
    form(pen, cinnabar, "0 -136 12, 30 -158 24, 76 -150 24, 112 -108 1", 7);
    folds(pen, cinnabar, "6 -142 0, 40 -154 6, 96 -122 0");
    bothSides(pen, 0, () => {
      form(pen, second, "M-52 -30L-70 -34C-78 0 -76 34 -62 58L-46 50C-54 24 -54 0 -52 -30Z", 6);
      line(pen, fade(trim.light, 0.9), "M-66 -14Q-68 20 -58 44", 2.4);
    });
    form(pen, second, "M-70 -24C-84 -96 -40 -128 0 -132C40 -128 84 -96 70 -24Q0 -66 -70 -24Z", 13);
    line(pen, fade(second.dark, 0.8), "M0 -130V-60M-34 -122Q-50 -90 -46 -48M34 -122Q50 -90 46 -48", 2.6);
    form(pen, trim, "M-72 -20C-74 -34 -72 -42 -70 -46Q0 -90 70 -46C72 -42 74 -34 72 -20Q0 -64 -72 -20Z", 5);
    form(pen, trim, "M0 -104L18 -70L0 -46L-18 -70Z", 4);
    gem(pen, cinnabar, 0, -70, 8);
    form(pen, trim, "M-8 -128L0 -158L8 -128Z", 3);
  },
  /** Two long pheasant feathers on a fillet. */
  plumes(pen, { trim }) {
    bothSides(pen, 0, () => {
      const plume = "-24 -98 6, -50 -140 10, -108 -154 11, -168 -112 9, -194 -44 2";
      form(pen, dye("#c8783a"), plume, 3);
      for (const share of [-0.5, 0.5]) line(pen, fade("#3b1c10", 0.8), strand(plume, share), 1.6);
    });
    form(pen, gold, "M-64 -40Q0 -84 64 -40L60 -56L44 -62L34 -84L20 -74L0 -112L-20 -74L-34 -84L-44 -62L-60 -56Z", 5);
    gem(pen, trim, 0, -80, 9);
    for (const x of [-36, 36]) gem(pen, cinnabar, x, -62, 5);
  },
  /** The horned silver of the mountain people. */
  silver(pen, { trim }) {
    const plate = { ...steel, base: "#cfd9e2", dark: "#7d8fa2" };
    form(pen, plate, "M-30 -92C-84 -106 -106 -136 -96 -168C-84 -140 -50 -122 0 -120C50 -122 84 -140 96 -168C106 -136 84 -106 30 -92Z", 7);
    form(pen, plate, "M-66 -34C-64 -84 -40 -104 0 -106C40 -104 64 -84 66 -34Q0 -76 -66 -34Z", 7);
    for (const [x, y] of [[0, -138], [-44, -126], [44, -126]] as const) gem(pen, trim, x, y + 16, 6);
    for (let x = -56; x <= 56; x += 14) {
      const y = -56 + (x * x) / 190;
      line(pen, plate.dark, `M${x} ${y}V${y + 12}`, 1.6);
      form(pen, plate, `M${x - 4} ${y + 10}H${x + 4}L${x + 6} ${y + 20}H${x - 6}Z`, 2);
    }
  },
  antlers(pen, { trim }) {
    bothSides(pen, 0, () => {
      for (const d of ["-30 -96 12, -54 -128 11, -52 -162 1", "-48 -122 9, -80 -134 8, -92 -158 1", "-54 -138 7, -38 -150 6, -30 -166 1"]) form(pen, bone, d, 4);
    });
    form(pen, trim, "M-64 -36Q0 -80 64 -36V-48Q0 -94 -64 -48Z", 3);
    for (const x of [-34, 34]) flower(pen, dye("#f4ead2"), x, -74, 13);
    gem(pen, jade, 0, -74, 9);
  },
  rangerHat(pen, { trim }) {
    castShadow(pen, shape("M-64 -60H64V-16Q0 0 -64 -16Z"), 0.3, 4);
    form(pen, leather, "M-118 -40Q-84 -78 0 -80Q84 -78 118 -40Q70 -28 0 -36Q-70 -28 -118 -40Z", 8);
    form(pen, leather, "M-62 -62C-66 -112 -46 -142 -22 -138Q0 -126 22 -138C46 -142 66 -112 62 -62Q0 -84 -62 -62Z", 10);
    form(pen, trim, "M-63 -62V-80Q0 -102 63 -80V-62Q0 -84 -63 -62Z", 3);
    folds(pen, leather, "0 -130 0, -4 -112 8, 0 -98 0");
    form(pen, bone, "40 -76 3, 58 -104 11, 66 -140 2", 3);
  },
  furHat(pen, { main, under }) {
    form(pen, main, "M-58 -70C-56 -130 56 -130 58 -70Z", 10);
    gem(pen, cinnabar, 0, -118, 9);
    const tufts = "M-72 -24L-80 -44L-72 -56L-76 -76L-60 -82L-52 -96L-36 -92L-22 -104L-8 -96L8 -104L22 -96L38 -100L50 -90L64 -84L72 -70L80 -60L74 -44L78 -24L62 -28L50 -44L34 -46L18 -56L0 -52L-18 -56L-34 -46L-50 -42L-60 -28Z";
    form(pen, under, tufts, 9);
    line(pen, fade(under.dark, 0.8), "M-60 -52L-54 -66M-40 -60L-34 -74M-16 -70L-10 -84M12 -70L18 -84M38 -62L42 -76M60 -50L62 -64", 2);
  },
  melonCap(pen, { main }) {
    form(pen, main, "M-64 -40C-66 -104 -36 -126 0 -128C36 -126 66 -104 64 -40Q0 -78 -64 -40Z", 10);
    line(pen, fade(main.dark, 0.9), "M0 -126V-66M-20 -124Q-44 -96 -40 -54M20 -124Q44 -96 40 -54", 2.4);
    form(pen, dye(mix(main.base, "#000000", 0.45)), "M-66 -30Q0 -72 66 -30L65 -48Q0 -90 -65 -48Z", 4);
    gem(pen, cinnabar, 0, -130, 9);
    form(pen, jade, box(-8, -76, 16, 18, 3), 3);
  },
  goggles(pen) {
    form(pen, leather, "M-64 -46Q0 -90 64 -46V-58Q0 -104 -64 -58Z", 3);
    for (const x of [-23, 23]) {
      form(pen, bronze, disc(x, -74, 22), 5);
      form(pen, azure, disc(x, -74, 14), 6);
      fill(pen, fade("#ffffff", 0.8), disc(x - 5, -79, 4.6, 3));
    }
  },
  hood(pen, { main }) {
    bothSides(pen, 0, () => {
      form(pen, main, "M2 -138C-70 -138 -96 -74 -88 -6C-86 44 -80 84 -50 112L-26 92C-56 62 -66 20 -63 -18C-58 -66 -36 -88 2 -88Z", 9);
      folds(pen, main, "-20 -124 0, -70 -70 8, -74 10 0", "-76 -20 0, -70 40 8, -44 94 0");
    });
    folds(pen, main, "0 -134 0, 2 -110 6, 0 -92 0");
  },
  talisman(pen) {
    form(pen, gauze, "M-68 -30C-70 -60 -62 -70 -58 -74H58C62 -70 70 -60 68 -30Q0 -64 -68 -30Z", 6);
    form(pen, gauze, "M-54 -72C-50 -124 50 -124 54 -72Z", 8);
    gem(pen, cinnabar, 0, -116, 10);
    const paper = dye("#f4cc58");
    form(pen, paper, "M-15 -72H15L16 14L8 10L2 16L-6 9L-14 14Z", 4);
    line(pen, "#b3221c", "M-8 -62H8M0 -62V-30M-8 -48H8M-7 -30H7V-18H-6V-6H8", 2.8);
  },
  foxEars(pen, { trim }) {
    bothSides(pen, 0, () => {
      form(pen, dye("#f2ead8"), "M-66 -58C-80 -110 -78 -140 -70 -156C-44 -142 -24 -122 -16 -100Z", 8);
      fill(pen, "#e58a86", "M-60 -80C-68 -110 -68 -126 -65 -138C-48 -126 -38 -116 -32 -104Z");
    });
    gem(pen, trim, 0, -78, 7);
  },
  horns(pen) {
    bothSides(pen, 0, () => {
      form(pen, dye("#4a3a48"), "-34 -92 22, -66 -114 18, -72 -144 10, -54 -168 1", 6);
      line(pen, fade(bone.light, 0.35), "M-50 -113L-58 -99M-64 -130L-76 -122", 2.4);
    });
  },
} satisfies Record<string, Headdress>;
