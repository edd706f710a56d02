import { type IconName, icon } from "../icons";
import { apart, at, bothSides, box, disc, fade, glow, type Pen, washer } from "../paint";
import { bone, bronze, gold, jade, leather, type Material, parchment, steel, wood } from "../palette";
import { dye, fill, form, gem, line, pair, strand } from "./kit";

/** Draws around the hand that holds it; `accent` is the colour of its tassel or light. */
type Prop = (pen: Pen, accent: Material) => void;

/** An icon held at a point of its square of 100. */
const held = (name: IconName, size: number, x: number, y: number, turn = 0): Prop => (pen) =>
  apart(pen, () => {
    pen.rotate(turn);
    pen.translate((-x * size) / 100, (-y * size) / 100);
    icon(pen, size, size, name);
  });

function tassel(pen: Pen, m: Material, x: number, y: number): void {
  line(pen, m.dark, `M${x} ${y}V${y + 16}`, 2.4);
  gem(pen, gold, x, y + 18, 5);
  form(pen, m, `M${x - 4} ${y + 22}H${x + 4}L${x + 9} ${y + 60}H${x - 9}Z`, 3);
}

const pole = (pen: Pen, m: Material, top: number): void => form(pen, m, `0 ${top} 9, 0 0 10, 0 330 10`, 3);

export const props = {
  none: () => undefined,
  fan: held("fan", 130, 50, 86, -0.15),
  lantern: held("lantern", 104, 50, 0),
  gourd: held("gourd", 96, 50, 18, 0.1),
  scroll: held("scroll", 92, 50, 60, 0.3),
  book: held("book", 84, 50, 70, -0.15),
  compass: held("compass", 88, 50, 84, -0.1),
  talisman: held("talisman", 96, 50, 92, 0.12),
  bell: held("bell", 84, 50, 6),
  torch: held("torch", 120, 36, 70, -0.5),
  herb: held("herb", 92, 50, 90),
  mirror: held("jade", 96, 50, 8),
  orb(pen, accent) {
    glow(pen, 0, -46, 70, accent.base, 0.8);
    form(pen, accent, disc(0, -46, 24), 12);
    fill(pen, "#ffffff", disc(-8, -55, 6, 4.4));
    for (const d of ["M-38 -40Q0 -20 38 -42", "M-34 -58Q2 -36 36 -56"]) line(pen, fade(accent.light, 0.9), d, 2.4);
  },
  flute(pen, accent) {
    apart(pen, () => {
      pen.rotate(-1.05);
      form(pen, jade, box(-104, -6, 190, 11, 5), 4);
      for (const x of [-84, -30, 66]) form(pen, gold, box(x, -7, 9, 13, 2), 2);
      for (const x of [-60, -46, 20, 32, 44]) fill(pen, jade.line, disc(x, -1, 2));
    });
    tassel(pen, accent, 42, -68);
  },
  sword(pen, accent) {
    form(pen, steel, "M-9 -24L-8 -178L0 -204L8 -178L9 -24Z", 6);
    line(pen, fade(steel.dark, 0.8), "M0 -190V-28", 2);
    form(pen, gold, "M-28 -30Q-20 -16 0 -18Q20 -16 28 -30Q22 -6 0 -8Q-22 -6 -28 -30Z", 4);
    form(pen, accent, box(-6, -10, 12, 46, 3), 3);
    gem(pen, gold, 0, 40, 8);
    tassel(pen, accent, 0, 46);
  },
  saber(pen, accent) {
    form(pen, steel, "M-10 -22C-10 -90 -22 -140 -30 -186C8 -160 22 -90 12 -22Z", 8);
    line(pen, fade(steel.dark, 0.7), "M0 -26C0 -90 -6 -130 -18 -164", 2);
    form(pen, gold, disc(0, -20, 24, 7), 4);
    form(pen, leather, box(-6, -14, 12, 50, 3), 3);
    form(pen, gold, washer(0, 46, 12, 5), 3);
    form(pen, accent, "4 50 6, 20 74 16, 10 104 3", 4);
  },
  spear(pen, accent) {
    pole(pen, wood, -150);
    form(pen, accent, "M-6 -162C-26 -140 -24 -116 -16 -100L-6 -118L0 -96L6 -118L16 -100C24 -116 26 -140 6 -162Z", 5);
    form(pen, steel, "M0 -244L17 -196L8 -160H-8L-17 -196Z", 7);
    line(pen, fade(steel.dark, 0.7), "M0 -232V-166", 2);
    form(pen, gold, box(-9, -168, 18, 12, 3), 3);
  },
  glaive(pen, accent) {
    pole(pen, dye("#7a2c2a"), -130);
    form(pen, steel, "M-8 -128C-16 -176 -4 -220 34 -250C40 -206 42 -160 12 -126Z", 10);
    line(pen, fade(steel.dark, 0.6), "M4 -136C0 -176 8 -206 28 -232", 2);
    form(pen, gold, "M-18 -126Q0 -142 18 -126L10 -104H-10Z", 4);
    form(pen, accent, "M-8 -104H8L14 -66H-14Z", 4);
  },
  /** The half-round shovel with which graves are sounded. */
  spade(pen, accent) {
    pole(pen, wood, -140);
    form(pen, steel, "M-26 -150Q-32 -214 0 -246Q32 -214 26 -150Q0 -138 -26 -150Z", 9);
    line(pen, fade(steel.dark, 0.7), "M-10 -154Q-12 -206 0 -236M10 -154Q12 -206 0 -236", 2.4);
    form(pen, bronze, box(-12, -152, 24, 24, 4), 4);
    form(pen, accent, "M-7 -126H7L16 -92L2 -100L-12 -86Z", 4);
  },
  staff(pen, accent) {
    pole(pen, wood, -150);
    form(pen, gold, washer(0, -190, 40, 30), 5);
    form(pen, gold, "M0 -240L9 -222L0 -206L-9 -222Z", 3);
    for (const x of [-34, 34]) form(pen, gold, washer(x, -162, 13, 8), 3);
    gem(pen, accent, 0, -190, 11);
    form(pen, gold, box(-8, -156, 16, 20, 4), 3);
  },
  umbrella(pen, accent) {
    pole(pen, wood, -130);
    form(pen, accent, "M-124 -92C-104 -160 -50 -196 0 -204C50 -196 104 -160 124 -92Q94 -108 62 -92Q32 -108 0 -92Q-32 -108 -62 -92Q-94 -108 -124 -92Z", 12);
    for (const x of [-62, 0, 62]) line(pen, fade(accent.dark, 0.75), `M0 -202Q${x * 0.8} -160 ${x} -94`, 2.4);
    line(pen, fade(accent.light, 0.7), "M-100 -118Q0 -160 100 -118", 3);
    gem(pen, gold, 0, -206, 7);
  },
  bow(pen, accent) {
    line(pen, bone.base, "M28 -160L28 160", 2);
    form(pen, wood, "28 -164 5, 0 -120 11, -12 -50 12, 4 0 14, -12 50 12, 0 120 11, 28 164 5", 4);
    form(pen, accent, "-5 -24 15, 4 0 16, -5 24 15", 3);
  },
  lute(pen) {
    apart(pen, () => {
      pen.rotate(0.55);
      form(pen, wood, box(-7, -150, 14, 130, 4), 4);
      form(pen, parchment, "M0 -44C40 -30 54 20 44 58Q28 92 0 92Q-28 92 -44 58C-54 20 -40 -30 0 -44Z", 11);
      line(pen, fade(wood.dark, 0.9), "M-5 -146V66M0 -146V66M5 -146V66", 1.3);
      form(pen, wood, box(-18, 62, 36, 8, 3), 2);
      form(pen, wood, "M-12 -150Q-14 -176 4 -182Q14 -172 10 -150Z", 4);
      for (const y of [-140, -126]) bothSides(pen, 0, () => form(pen, bone, box(-24, y, 16, 6, 3), 2));
    });
  },
  pipe(pen) {
    form(pen, wood, "4 8 7, 20 -30 6, 44 -66 6", 2);
    form(pen, bronze, "M40 -62L56 -64L58 -82H38Z", 4);
    for (const [x, y, r] of [[52, -100, 10], [62, -124, 14], [54, -152, 18]] as const) glow(pen, x, y, r * 2, "#e8f0f0", 0.5);
  },
} satisfies Record<string, Prop>;

/** What is carried on the back; drawn before the body, around the pit of the neck. */
export const backs = {
  none: () => undefined,
  sword(pen, accent) {
    at(pen, 84, 20, () => {
      pen.rotate(0.5);
      form(pen, dye("#3a2c3c"), box(-11, -10, 22, 300, 6), 6);
      form(pen, gold, box(-16, -26, 32, 18, 5), 4);
      form(pen, accent, box(-7, -84, 14, 60, 4), 4);
      gem(pen, gold, 0, -90, 10);
    });
  },
  swords(pen, accent) {
    bothSides(pen, 0, () => backs.sword(pen, accent));
  },
  quiver(pen, accent) {
    at(pen, 82, 6, () => {
      pen.rotate(0.42);
      for (const x of [-14, -2, 10]) {
        line(pen, wood.base, `M${x} -10V-70`, 4);
        form(pen, x ? accent : bone, `M${x} -92L${x + 8} -80V-56L${x} -48L${x - 8} -56V-80Z`, 3);
      }
      form(pen, leather, box(-24, -26, 48, 260, 10), 8);
      form(pen, bronze, box(-26, -28, 52, 16, 5), 4);
    });
  },
  banners(pen, accent) {
    bothSides(pen, 0, () => {
      at(pen, -70, 30, () => {
        pen.rotate(-0.55);
        form(pen, gold, box(-3, -200, 6, 230, 3), 2);
        form(pen, accent, "M-2 -196L-84 -166L-60 -136L-84 -104L-2 -96Z", 8);
        line(pen, gold.base, "M-10 -184L-68 -162L-48 -136L-68 -112L-10 -106", 2.6);
      });
    });
  },
  pack(pen) {
    form(pen, leather, box(-78, -24, 156, 170, 30), 12);
    form(pen, parchment, box(-92, -46, 184, 34, 17), 8);
    for (const x of [-50, 50]) form(pen, leather, box(x - 6, -50, 12, 42, 4), 3);
    form(pen, steel, "84 40 8, 104 -20 8, 116 -64 8", 3);
    form(pen, steel, "M100 -60L132 -50L136 -92Q124 -108 108 -98Z", 6);
  },
  zither(pen, accent) {
    at(pen, 70, 40, () => {
      pen.rotate(0.6);
      form(pen, dye("#4a2a22"), "M-24 -150Q0 -164 24 -150L20 190H-20Z", 9);
      line(pen, fade(bone.light, 0.8), "M-10 -140V180M-3 -140V180M4 -140V180M11 -140V180", 1.2);
      tassel(pen, accent, -20, -140);
    });
  },
  /** The tails of a fox that took the shape of a person. */
  tails(pen, accent) {
    for (const d of pair("-50 60 40, -130 20 50, -200 60 34, -230 130 1", "-50 40 40, -130 -30 52, -206 -30 34, -244 40 1", "-50 20 40, -110 -80 50, -190 -120 34, -240 -60 1")) {
      form(pen, accent, d, 9);
      for (const share of [-0.4, 0.1, 0.5]) line(pen, fade(accent.dark, 0.45), strand(d, share), 1.8);
    }
  },
} satisfies Record<string, Prop>;
