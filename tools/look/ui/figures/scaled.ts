import { apart, box, disc, fade, glow, mix, type Pen, shape, trace } from "../paint";
import { bone, cinnabar, gold, type Material } from "../palette";
import { type Beast, both, stare } from "./animal";
import { dye, fill, form, gem, line, outline, pair } from "./kit";

/** Rows of half round scales on a shape. */
function scales(pen: Pen, m: Material, d: string, size = 24): void {
  const path = outline(d);
  const [l, t, r, b] = path.getBounds();
  apart(pen, () => {
    pen.clip(path);
    for (let y = t, odd = 0; y < b; y += size * 0.7, odd ^= 1)
      for (let x = l - (odd * size) / 2; x < r + size; x += size) line(pen, fade(m.light, 0.4), `M${x - size / 2} ${y}Q${x} ${y + size} ${x + size / 2} ${y}`, 2);
  });
}

export const scaled = {
  snake(pen, coat) {
    const { fur, belly, accent } = coat;
    for (const [y, rx, ry] of [[300, 190, 56], [248, 158, 52], [200, 122, 46]] as const) {
      form(pen, fur, disc(0, y, rx, ry), 14);
      for (let a = 0.25; a < Math.PI; a += 0.42) form(pen, accent, `M${rx * 0.98 * Math.cos(a) - 13} ${y + ry * 0.42 * Math.sin(a) + 6}L${rx * 0.98 * Math.cos(a)} ${y + ry * 0.42 * Math.sin(a) - 10}L${rx * 0.98 * Math.cos(a) + 13} ${y + ry * 0.42 * Math.sin(a) + 6}L${rx * 0.98 * Math.cos(a)} ${y + ry * 0.42 * Math.sin(a) + 22}Z`, 3);
    }
    form(pen, fur, "170 310 40, 214 270 30, 210 220 18, 226 190 2", 6);
    const neck = "-20 214 90, 42 150 84, 10 80 84, 0 20 120";
    form(pen, fur, neck, 14);
    form(pen, belly, "-26 226 50, 30 150 48, 0 80 50, 0 20 70", 8);
    for (let i = 0; i < 8; i++) line(pen, fade(belly.dark, 0.7), `M${-22 + 8 * Math.sin(i * 0.8)} ${52 + i * 20}Q${6 + 14 * Math.sin(i * 0.6)} ${62 + i * 20} ${26 + 16 * Math.sin(i * 0.55)} ${50 + i * 20}`, 2.4);
    line(pen, cinnabar.base, "M0 74V104M0 104L-12 122M0 104L12 122", 5);
    form(pen, fur, "M0 -88C56 -90 100 -52 104 -4C104 40 62 68 34 80Q0 92 -34 80C-62 68 -104 40 -104 -4C-100 -52 -56 -90 0 -88Z", 14);
    form(pen, belly, "M-78 40Q-40 64 0 62Q40 64 78 40C66 62 48 74 34 80Q0 92 -34 80C-48 74 -66 62 -78 40Z", 5);
    for (const d of pair("M-14 -84C-44 -70 -60 -50 -66 -30C-46 -44 -24 -52 -10 -60Z")) form(pen, accent, d, 4);
    stare(pen, coat, { x: 56, y: -4, size: 23, tilt: 0.26, slit: true });
    for (const x of [-13, 13]) fill(pen, "#1a1016", disc(x, 34, 4, 3));
    if (coat.fierce) for (const d of pair("M-44 56L-36 88L-26 60Z")) form(pen, bone, d, 3);
    gem(pen, gold, 0, -52, 11);
  },
  tortoise(pen, coat) {
    const { fur, belly, accent } = coat;
    const shell = dye(mix(fur.base, "#2b3a30", 0.45));
    const dome = "M-208 200C-214 20 -130 -130 0 -134C130 -130 214 20 208 200Q104 246 0 246Q-104 246 -208 200Z";
    for (const d of pair("M-210 210C-236 270 -220 340 -170 346C-110 350 -90 300 -100 240Z")) form(pen, fur, d, 12);
    form(pen, shell, dome, 18);
    apart(pen, () => {
      pen.clip(shape(dome));
      for (const [x, y, r] of [[0, -50, 62], [-104, 10, 58], [104, 10, 58], [-176, 110, 54], [176, 110, 54], [-70, 110, 58], [70, 110, 58], [0, 190, 50]] as const) {
        const plate = shape(`M${x - r} ${y}L${x - r / 2} ${y - r * 0.86}H${x + r / 2}L${x + r} ${y}L${x + r / 2} ${y + r * 0.86}H${x - r / 2}Z`);
        form(pen, accent, plate, 9);
        trace(pen, shape(`M${x - r * 0.55} ${y}L${x - r * 0.28} ${y - r * 0.48}H${x + r * 0.28}L${x + r * 0.55} ${y}L${x + r * 0.28} ${y + r * 0.48}H${x - r * 0.28}Z`), fade(accent.light, 0.6), 2.4);
      }
    });
    form(pen, gold, "-208 196 20, -100 240 24, 0 250 24, 100 240 24, 208 196 20", 6);
    for (const d of pair("M-120 236C-150 300 -140 352 -94 354C-50 354 -40 310 -50 250Z")) {
      form(pen, fur, d, 10);
      scales(pen, fur, d, 22);
    }
    for (const x of [-116, -94, -72, 72, 94, 116]) form(pen, bone, `M${x - 8} 344H${x + 8}L${x} 360Z`, 2);
    form(pen, belly, "M-46 150C-56 220 -40 290 0 300C40 290 56 220 46 150Z", 8);
    form(pen, fur, "M0 20C58 18 96 56 96 104C94 154 52 188 0 190C-52 188 -94 154 -96 104C-96 56 -58 18 0 20Z", 13);
    pen.save();
    pen.translate(0, 96);
    stare(pen, coat, { x: 46, y: 0, size: 25, tilt: 0.05 });
    pen.restore();
    for (const x of [-9, 9]) fill(pen, "#1a1016", disc(x, 136, 3, 2.4));
    line(pen, fur.line, "M-40 154Q0 176 40 154", 3.4);
    form(pen, accent, "M0 32L14 52L0 72L-14 52Z", 4);
  },
  toad(pen, coat) {
    const { fur, belly, accent } = coat;
    for (let i = 0; i < 11; i++) {
      const [x, y] = [-170 + i * 34, 322 + (i % 3) * 12];
      form(pen, gold, disc(x, y, 30, 15), 5);
      line(pen, gold.line, `M${x - 7} ${y - 3}H${x + 7}V${y + 4}H${x - 7}Z`, 2);
    }
    for (const d of pair("M-120 170C-206 170 -222 270 -190 316C-150 330 -100 320 -86 290Z")) form(pen, fur, d, 12);
    form(pen, fur, "M0 -10C110 -14 168 70 166 170C160 270 90 318 0 318C-90 318 -160 270 -166 170C-168 70 -110 -14 0 -10Z", 18);
    form(pen, belly, "M-110 170C-100 250 -60 304 0 304C60 304 100 250 110 170Q0 210 -110 170Z", 10);
    for (const d of pair("M-104 250C-120 300 -110 330 -76 332C-44 330 -40 290 -52 250Z")) form(pen, fur, d, 8);
    for (const [x, y, r] of [[-110, 60, 12], [-134, 100, 10], [-90, 96, 8], [110, 60, 12], [134, 100, 10], [90, 96, 8], [0, 34, 9], [-26, 56, 7], [28, 58, 7]] as const) form(pen, accent, disc(x, y, r), 4);
    for (const x of [-70, 70]) form(pen, fur, disc(x, -4, 52, 50), 12);
    stare(pen, coat, { x: 70, y: -4, size: 32, tilt: 0 });
    line(pen, fur.line, "M-128 122Q-60 176 0 170Q60 176 128 122", 5);
    for (const x of [-14, 14]) fill(pen, "#1a1016", disc(x, 82, 4, 3));
    form(pen, gold, disc(0, 184, 44), 10);
    form(pen, gold, disc(0, 184, 34), 5);
    form(pen, dye("#5a3216"), box(-12, 172, 24, 24, 2), 3);
  },
  dragon(pen, coat) {
    const { fur, belly, accent } = coat;
    const coils = ["-110 420 50, -190 330 62, -196 240 68, -120 180 70, -20 200 74, 110 240 74, 190 180 66, 170 90 50, 210 30 30, 200 -20 2", "44 440 90, 46 340 92, 56 250 98, 10 170 104, 0 80 110"];
    for (const d of coils) {
      form(pen, fur, d, 15);
      scales(pen, fur, d, 28);
    }
    for (const d of ["214 20 20, 238 -30 26, 220 -90 2", "200 0 20, 186 -50 24, 196 -110 2", "216 40 16, 244 30 16, 248 -10 2"]) form(pen, accent, d, 5);
    form(pen, belly, "30 440 54, 32 340 56, 40 250 58, 0 170 60, 0 80 66", 9);
    apart(pen, () => {
      pen.clip(outline("30 440 54, 32 340 56, 40 250 58, 0 170 60, 0 80 66"));
      for (let y = 110; y < 400; y += 22) line(pen, fade(belly.dark, 0.75), `M-60 ${y - 8}Q20 ${y + 12} 100 ${y - 8}`, 2.6);
    });
    for (const d of pair("-50 -60 30, -124 -96 46, -176 -76 30, -220 -104 2", "-60 -20 30, -140 -16 50, -192 20 30, -232 6 2", "-60 20 30, -130 60 46, -164 110 28, -204 118 2", "-30 -80 26, -70 -150 40, -112 -180 26, -118 -218 2")) form(pen, accent, d, 9);
    for (const d of pair("-30 -72 22, -62 -128 20, -60 -178 15, -30 -222 3", "-62 -134 14, -100 -160 12, -104 -198 3")) form(pen, gold, d, 5);
    form(pen, fur, "M0 -88C56 -92 96 -58 98 -12C98 24 82 40 78 70C72 104 36 118 0 118C-36 118 -72 104 -78 70C-82 40 -98 24 -98 -12C-96 -58 -56 -92 0 -88Z", 14);
    scales(pen, fur, "M-60 -76H60V-30H-60Z", 24);
    form(pen, fur, "M0 28C30 14 78 30 80 62C80 84 50 92 0 90C-50 92 -80 84 -80 62C-78 30 -30 14 0 28Z", 8);
    for (const x of [-30, 30]) {
      form(pen, fur, disc(x, 48, 18, 14), 4);
      fill(pen, "#1a1016", disc(x, 51, 9, 6));
    }
    line(pen, fur.line, "M-72 84Q0 104 72 84", 4);
    for (const d of pair("M-58 86L-50 112L-38 90Z", "M-26 92L-20 106L-13 93Z")) form(pen, bone, d, 3);
    both(pen, accent, "-92 -44 4, -58 -64 20, -16 -34 6", 5);
    stare(pen, coat, { x: 50, y: -10, size: 23, tilt: 0.24, slit: true });
    for (const d of pair("-60 60 9, -120 70 8, -170 120 7, -168 170 6, -190 200 1")) form(pen, gold, d, 2);
    for (const d of ["-22 112 14, -26 150 14, -14 186 2", "22 112 14, 26 150 14, 14 186 2", "0 116 16, 0 164 16, 2 210 2"]) form(pen, accent, d, 4);
    gem(pen, gold, 0, -52, 11);
    glow(pen, 150, 286, 80, "#fff0b0", 0.8);
    gem(pen, dye("#f4d890"), 150, 286, 32);
  },
} satisfies Record<string, Beast>;
