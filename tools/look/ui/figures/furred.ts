import { bothSides, disc, fade, glow, mix, type Pen } from "../paint";
import { bone, cinnabar, gold, jade, type Material } from "../palette";
import { type Beast, both, collar, muzzle, seat, stare } from "./animal";
import { dye, fill, form, gem, line, mirrored, pair } from "./kit";

/** A tail with another colour at its tip. */
function plume(pen: Pen, fur: Material, tip: Material, d: string, end: string): void {
  form(pen, fur, d, 12);
  form(pen, tip, end, 7);
}

export const furred = {
  fox(pen, coat) {
    const { fur, belly, accent } = coat;
    const tails = [["-60 250 30, -150 210 62, -196 110 62, -176 20 30, -150 -20 2", "-196 96 52, -182 30 40, -150 -20 2"], ["-40 260 30, -150 290 62, -222 230 60, -232 140 30, -214 100 2", "-226 210 46, -232 150 32, -214 100 2"]] as const;
    for (const [d, tip] of tails) for (const [a, b] of [[d, tip], [mirrored(d), mirrored(tip)]] as const) plume(pen, fur, belly, a, b);
    seat(pen, coat, dye(mix(fur.base, "#2a1c22", 0.55)));
    both(pen, fur, "M-84 -30C-110 -90 -112 -150 -98 -178C-56 -156 -26 -114 -12 -74Z", 10);
    for (const d of pair("M-80 -64C-94 -104 -96 -134 -90 -150C-64 -132 -44 -106 -34 -82Z")) fill(pen, mix(belly.base, "#e07a70", 0.55), d);
    form(pen, fur, "M0 -84C44 -86 80 -62 92 -20C100 4 116 22 134 34C112 48 90 54 70 68C48 92 26 108 0 110C-26 108 -48 92 -70 68C-90 54 -112 48 -134 34C-116 22 -100 4 -92 -20C-80 -62 -44 -86 0 -84Z", 12);
    form(pen, belly, "M-130 34C-98 26 -66 30 -46 42C-26 50 -10 36 0 14C10 36 26 50 46 42C66 30 98 26 130 34C112 48 90 54 70 68C48 92 26 108 0 110C-26 108 -48 92 -70 68C-90 54 -112 48 -130 34Z", 7);
    stare(pen, coat, { x: 44, y: 6, size: 23, tilt: 0.28, slit: true });
    muzzle(pen, coat, 66, 11);
    ["M0 -72C9 -58 9 -46 0 -34C-9 -46 -9 -58 0 -72Z", "M-14 -54Q-24 -44 -18 -32Q-10 -42 -14 -54Z", "M14 -54Q24 -44 18 -32Q10 -42 14 -54Z"].forEach((d) => fill(pen, accent.base, d));
    collar(pen, coat, 116, 56);
  },
  tiger(pen, coat) {
    const { fur, belly, accent } = coat;
    const stripe = dye(mix(fur.base, "#1c1418", 0.82)).base;
    form(pen, fur, "70 320 30, 170 330 34, 206 250 32, 176 180 30, 190 130 26", 9);
    for (const d of ["M160 312L176 346L188 336L176 306Z", "M188 262L224 262L222 246L190 246Z", "M164 186L196 170L188 158L162 172Z"]) fill(pen, stripe, d);
    seat(pen, coat);
    for (const d of pair("M-130 262Q-106 258 -92 272Q-112 268 -132 276Z", "M-128 294Q-104 290 -90 302Q-110 300 -127 306Z", "M-58 216Q-40 218 -32 230Q-46 228 -58 232Z", "M-56 250Q-40 252 -32 264Q-46 262 -55 266Z", "M-92 196Q-78 196 -68 206Q-80 206 -94 212Z")) fill(pen, stripe, d);
    both(pen, fur, "M-100 -50C-124 -92 -92 -128 -46 -96Z", 8);
    for (const d of pair("M-92 -62C-102 -88 -84 -104 -62 -90Z")) fill(pen, mix(belly.base, "#e07a70", 0.5), d);
    form(pen, fur, "M0 -98C58 -100 102 -66 110 -14L130 22L112 26L118 50L94 54C72 88 38 108 0 108C-38 108 -72 88 -94 54L-118 50L-112 26L-130 22L-110 -14C-102 -66 -58 -100 0 -98Z", 14);
    for (const d of pair("M-100 -34Q-74 -30 -66 -18Q-86 -22 -106 -16Z", "M-122 18Q-94 16 -80 26Q-98 28 -114 28Z", "M-108 46Q-86 42 -70 50Q-86 54 -98 56Z")) fill(pen, stripe, d);
    ["M-30 -84Q0 -76 30 -84Q0 -64 -30 -84Z", "M-26 -62Q0 -54 26 -62Q0 -44 -26 -62Z", "M-22 -40Q0 -32 22 -40Q0 -22 -22 -40Z", "M-5 -84H5L3 -28H-3Z"].forEach((d) => fill(pen, stripe, d));
    form(pen, belly, "M0 42C22 30 58 40 62 66C60 96 24 104 0 100C-24 104 -60 96 -62 66C-58 40 -22 30 0 42Z", 7);
    for (const d of pair("M-70 -36Q-44 -50 -26 -32Q-46 -34 -66 -24Z")) fill(pen, belly.light, d);
    stare(pen, coat, { x: 46, y: 0, size: 22, tilt: 0.16 });
    muzzle(pen, coat, 44, 15, "#d9727a");
    line(pen, fade("#ffffff", 0.85), "M-50 66L-112 58M-50 76L-108 84M50 66L112 58M50 76L108 84", 2);
    collar(pen, { ...coat, accent }, 118, 62);
  },
  wolf(pen, coat) {
    const { fur, belly } = coat;
    form(pen, fur, "60 310 34, 160 326 66, 206 250 66, 190 170 40, 206 120 2", 12);
    form(pen, belly, "204 220 50, 192 170 38, 206 120 2", 6);
    seat(pen, coat);
    both(pen, fur, "M-88 -40C-104 -96 -100 -138 -88 -160C-52 -138 -24 -106 -14 -78Z", 10);
    for (const d of pair("M-78 -66C-88 -100 -86 -122 -82 -136C-60 -118 -44 -98 -36 -84Z")) fill(pen, mix(fur.dark, "#000000", 0.2), d);
    form(pen, fur, "M0 -90C46 -92 84 -66 94 -24L128 14L108 18L122 44L96 46L100 70L74 70C50 96 26 116 0 118C-26 116 -50 96 -74 70L-100 70L-96 46L-122 44L-108 18L-128 14L-94 -24C-84 -66 -46 -92 0 -90Z", 13);
    form(pen, belly, "M0 -6C14 8 30 30 50 30C74 28 92 38 104 52L94 68L74 70C50 96 26 116 0 118C-26 116 -50 96 -74 70L-94 68L-104 52C-92 38 -74 28 -50 30C-30 30 -14 8 0 -6Z", 7);
    for (const d of pair("M-74 -34Q-46 -52 -24 -26Q-46 -34 -68 -22Z")) fill(pen, belly.light, d);
    fill(pen, fade(fur.dark, 0.8), "M0 -88C12 -60 10 -34 0 -10C-10 -34 -12 -60 0 -88Z");
    stare(pen, coat, { x: 43, y: 2, size: 20, tilt: 0.36 });
    muzzle(pen, coat, 62, 14);
    collar(pen, coat, 124, 58);
  },
  lionDog(pen, coat) {
    const { fur, belly, accent } = coat;
    const curl = (x: number, y: number, r: number): void => {
      form(pen, accent, disc(x, y, r), r * 0.45);
      line(pen, fade(accent.line, 0.75), `M${x - r * 0.7} ${y + r * 0.1}C${x - r * 0.6} ${y - r * 0.9} ${x + r * 0.8} ${y - r * 0.7} ${x + r * 0.6} ${y + r * 0.2}C${x + r * 0.4} ${y + r * 0.8} ${x - r * 0.4} ${y + r * 0.5} ${x - r * 0.1} ${y}`, 3);
    };
    for (const [x, y, r] of [[150, 190, 34], [176, 236, 32], [150, 280, 32], [188, 150, 26]] as const) curl(x, y, r);
    seat(pen, coat);
    for (const [x, y, r] of [[0, -118, 32], [58, -104, 32], [102, -66, 32], [126, -12, 32], [124, 44, 31], [98, 92, 30], [52, 122, 30]] as const) for (const side of x ? [-1, 1] : [1]) curl(x * side, y, r);
    curl(0, 132, 28);
    both(pen, fur, "M-84 -50C-128 -74 -140 -44 -126 -14Q-100 -20 -80 -20Z", 6);
    form(pen, fur, "M0 -88C58 -90 98 -56 98 -4C102 40 84 92 0 96C-84 92 -102 40 -98 -4C-98 -56 -58 -90 0 -88Z", 13);
    stare(pen, coat, { x: 44, y: -14, size: 25, tilt: 0.05 });
    both(pen, accent, "-76 -44 4, -50 -58 15, -18 -42 6", 4);
    form(pen, belly, "M-72 44C-70 92 70 92 72 44Q40 26 0 40Q-40 26 -72 44Z", 6);
    fill(pen, "#7a2430", "M-54 50Q0 62 54 50Q46 82 0 82Q-46 82 -54 50Z");
    for (const x of [-42, -16, 16, 42]) form(pen, bone, `M${x - 9} 53H${x + 9}L${x + (Math.abs(x) > 20 ? 0 : 6)} ${Math.abs(x) > 20 ? 72 : 62}L${x - 5} 62Z`, 2);
    fill(pen, "#e8808a", disc(0, 80, 22, 8));
    form(pen, fur, "M-34 26C-40 4 -14 -4 0 6C14 -4 40 4 34 26C26 44 -26 44 -34 26Z", 6);
    for (const x of [-15, 15]) fill(pen, "#2a1218", disc(x, 27, 6, 4));
    gem(pen, jade, 0, -62, 12);
    collar(pen, { ...coat, accent: cinnabar }, 150, 66);
  },
  deer(pen, coat) {
    const { fur, belly, accent } = coat;
    for (const d of pair("-26 -78 15, -52 -124 13, -58 -176 11, -44 -222 3", "-52 -128 11, -88 -150 10, -104 -190 3", "-57 -170 9, -84 -194 8, -90 -226 2", "-40 -100 9, -22 -130 8, -18 -160 2")) form(pen, bone, d, 5);
    form(pen, belly, "110 270 16, 146 250 30, 160 216 14, 164 196 2", 6);
    form(pen, fur, "M-44 60C-70 110 -128 190 -126 284C-122 340 -90 354 0 354C90 354 122 340 126 284C128 190 70 110 44 60Z", 15);
    form(pen, fur, "M-44 60C-58 140 -46 220 -42 336H-10L0 240L10 336H42C46 220 58 140 44 60Z", 9);
    for (const d of pair("M-46 326H-8L-10 356H-44Z", "M-128 330C-130 350 -124 356 -116 356H-74Q-72 338 -84 330Z")) form(pen, dye("#4a3328"), d, 5);
    form(pen, belly, "M-40 70C-46 130 -30 180 0 206C30 180 46 130 40 70Q0 96 -40 70Z", 6);
    for (const [x, y] of [[-94, 190], [-76, 224], [-104, 236], [-86, 270], [94, 190], [76, 224], [104, 236], [86, 270], [-68, 160], [68, 160]] as const) fill(pen, fade(belly.light, 0.9), disc(x, y, 7, 6));
    both(pen, fur, "M-58 -36C-96 -74 -132 -70 -148 -52C-132 -18 -92 -2 -58 -14Z", 8);
    for (const d of pair("M-70 -34C-98 -58 -120 -58 -132 -48C-118 -28 -94 -16 -70 -20Z")) fill(pen, mix(belly.base, "#e07a70", 0.4), d);
    form(pen, fur, "M0 -84C42 -86 68 -58 68 -18C68 16 54 36 46 66C40 98 22 112 0 112C-22 112 -40 98 -46 66C-54 36 -68 16 -68 -18C-68 -58 -42 -86 0 -84Z", 12);
    form(pen, belly, "M0 50C22 44 42 56 44 74C38 100 22 112 0 112C-22 112 -38 100 -44 74C-42 56 -22 44 0 50Z", 5);
    stare(pen, coat, { x: 43, y: 4, size: 21, tilt: -0.05 });
    muzzle(pen, { ...coat, fierce: false }, 66, 12);
    for (const [x, y] of [[-18, -56], [18, -56], [0, -68], [0, -40]] as const) fill(pen, belly.light, disc(x, y, 5));
    for (const [x, y] of [[-54, -150], [92, -158], [50, -204]] as const) for (let a = 0; a < 5; a++) form(pen, accent, disc(x + 8 * Math.cos(a * 1.257), y + 8 * Math.sin(a * 1.257), 6), 2);
    collar(pen, coat, 112, 44);
  },
  rabbit(pen, coat) {
    const { fur, belly, accent } = coat;
    form(pen, belly, disc(120, 280, 34), 10);
    seat(pen, coat);
    both(pen, fur, "-36 -66 34, -58 -130 50, -60 -190 44, -44 -232 6", 9);
    for (const d of pair("-42 -84 16, -58 -134 26, -58 -184 22, -48 -212 3")) fill(pen, mix(belly.base, "#f08a90", 0.6), d);
    form(pen, fur, "M0 -84C60 -86 104 -48 108 4C118 30 108 56 88 68C64 92 32 100 0 100C-32 100 -64 92 -88 68C-108 56 -118 30 -108 4C-104 -48 -60 -86 0 -84Z", 13);
    for (const x of [-74, 74]) glow(pen, x, 44, 30, "#ff7a7a", 0.4);
    stare(pen, coat, { x: 50, y: 0, size: 24, tilt: 0 });
    muzzle(pen, { ...coat, fierce: false }, 40, 9, "#e8808a");
    form(pen, bone, "M-9 66H9V80Q0 84 -9 80Z", 2);
    line(pen, fade(fur.line, 0.7), "M0 66V80", 1.8);
    fill(pen, accent.base, "M12 -70A22 22 0 1 0 12 -34A17 17 0 1 1 12 -70Z");
    collar(pen, coat, 112, 58);
  },
  qilin(pen, coat) {
    const { fur, belly, accent } = coat;
    for (const d of ["60 300 30, 160 300 50, 190 220 44, 160 150 34, 190 90 2", "80 320 20, 190 330 34, 226 260 28, 232 200 2"]) form(pen, accent, d, 9);
    seat(pen, coat, belly);
    for (const [x, y] of [[-76, 150], [-84, 178], [-84, 208], [-112, 250], [-90, 246], [-122, 276], [-98, 274], [-114, 304], [-92, 302]] as const) for (const side of [x, -x]) line(pen, fade(fur.light, 0.7), `M${side - 10} ${y}Q${side} ${y + 17} ${side + 10} ${y}`, 2.4);
    for (const d of pair("-60 -60 20, -128 -90 40, -176 -80 26, -214 -110 2", "-70 -20 20, -138 -20 44, -186 6 26, -222 -8 2", "-70 20 20, -128 50 42, -164 88 24, -196 90 2", "-40 -80 20, -84 -136 36, -122 -160 22, -136 -196 2")) form(pen, accent, d, 9);
    for (const d of pair("-30 -80 19, -58 -130 16, -60 -180 12, -36 -218 3", "-58 -136 12, -92 -164 10, -96 -196 3")) form(pen, gold, d, 5);
    both(pen, fur, "M-78 -44C-116 -66 -138 -50 -146 -30C-126 -8 -98 -4 -76 -14Z", 6);
    form(pen, fur, "M0 -88C54 -90 88 -60 90 -16C88 20 70 34 66 62C60 92 32 108 0 108C-32 108 -60 92 -66 62C-70 34 -88 20 -90 -16C-88 -60 -54 -90 0 -88Z", 13);
    for (const [x, y] of [[-20, -62], [20, -62], [0, -48], [-36, -46], [36, -46]] as const) line(pen, fade(fur.light, 0.75), `M${x - 10} ${y}Q${x} ${y + 14} ${x + 10} ${y}`, 2.4);
    form(pen, belly, "M0 36C26 24 62 38 62 66C58 94 30 108 0 108C-30 108 -58 94 -62 66C-62 38 -26 24 0 36Z", 7);
    both(pen, accent, "-80 -40 3, -54 -52 15, -18 -32 5", 4);
    stare(pen, coat, { x: 46, y: -6, size: 21, tilt: 0.2 });
    for (const x of [-20, 20]) fill(pen, "#2a1218", disc(x, 54, 7, 5));
    line(pen, "#3a2026", "M-48 78Q-20 92 0 82Q20 92 48 78", 3.2);
    for (const d of pair("M-40 82L-34 100L-26 87Z")) form(pen, bone, d, 2);
    for (const d of pair("-52 60 7, -104 66 6, -142 110 5, -132 140 1")) form(pen, gold, d, 2);
    collar(pen, coat, 120, 58);
  },
  cat(pen, coat) {
    const { fur, belly, accent } = coat;
    form(pen, fur, "50 326 26, 150 340 30, 196 280 28, 170 220 24, 190 160 22, 214 140 4", 9);
    seat(pen, coat, belly);
    both(pen, fur, "M-98 -30C-112 -84 -108 -124 -98 -142C-66 -126 -36 -100 -18 -76Z", 9);
    for (const d of pair("M-88 -56C-96 -88 -94 -108 -90 -118C-70 -106 -52 -92 -42 -80Z")) fill(pen, mix(belly.base, "#e07a80", 0.6), d);
    form(pen, fur, "M0 -82C56 -84 100 -50 104 0L122 22L102 26L106 46L84 50C64 82 32 96 0 96C-32 96 -64 82 -84 50L-106 46L-102 26L-122 22L-104 0C-100 -50 -56 -84 0 -82Z", 13);
    form(pen, belly, "M0 34C18 26 46 34 50 56C46 82 22 92 0 92C-22 92 -46 82 -50 56C-46 34 -18 26 0 34Z", 6);
    stare(pen, coat, { x: 47, y: -2, size: 27, tilt: 0.1, slit: true });
    muzzle(pen, coat, 40, 10, "#d9727a");
    line(pen, fade("#ffffff", 0.8), "M-44 58L-110 48M-44 66L-106 74M44 58L110 48M44 66L106 74", 1.8);
    form(pen, accent, "M0 -70L10 -54L0 -38L-10 -54Z", 3);
    collar(pen, coat, 112, 58);
  },
  panda(pen, coat) {
    const { fur, belly, accent } = coat;
    seat(pen, { ...coat, fur: belly, belly: fur });
    for (const x of [-80, 80]) {
      form(pen, belly, disc(x, -78, 34), 10);
      fill(pen, fade(belly.dark, 0.8), disc(x, -74, 18));
    }
    form(pen, fur, "M0 -92C64 -94 116 -52 120 2C122 62 72 102 0 104C-72 102 -122 62 -120 2C-116 -52 -64 -94 0 -92Z", 15);
    for (const d of pair("M-24 -12C-34 -40 -72 -34 -80 2C-82 34 -54 40 -38 26C-24 14 -18 4 -24 -12Z")) fill(pen, belly.base, d);
    stare(pen, coat, { x: 50, y: -2, size: 19, tilt: -0.1 });
    muzzle(pen, { ...coat, fierce: false }, 36, 13);
    form(pen, dye("#6aa04a"), "-150 140 11, -96 128 11, -30 104 10", 3);
    for (const d of ["M-120 134Q-136 102 -166 100Q-156 130 -120 134Z", "M-96 128Q-92 96 -66 84Q-66 116 -96 128Z"]) form(pen, dye("#5a9a4a"), d, 4);
    collar(pen, { ...coat, accent }, 122, 62);
  },
  pangolin(pen, coat) {
    const { fur, belly, accent } = coat;
    const plates = (spots: readonly (readonly [number, number])[], r: number): void => {
      for (const [x, y] of spots) {
        form(pen, fur, `M${x - r} ${y - r * 0.5}Q${x} ${y - r * 1.2} ${x + r} ${y - r * 0.5}Q${x + r} ${y + r * 0.6} ${x} ${y + r}Q${x - r} ${y + r * 0.6} ${x - r} ${y - r * 0.5}Z`, r * 0.35);
        line(pen, fade(fur.dark, 0.6), `M${x} ${y - r * 0.5}V${y + r * 0.5}`, 1.8);
      }
    };
    form(pen, fur, "40 320 70, 150 330 66, 210 260 48, 216 180 30, 196 140 3", 14);
    plates([[206, 170], [216, 206], [196, 246], [176, 290], [214, 270], [136, 318], [176, 326]], 22);
    seat(pen, { ...coat, fur: belly }, belly);
    plates([[-96, 250], [-124, 274], [-92, 290], [-122, 312], [96, 250], [124, 274], [92, 290], [122, 312], [-70, 130], [70, 130], [-82, 166], [82, 166], [-84, 206], [84, 206]], 21);
    for (const x of [-92, 92]) form(pen, belly, disc(x, 14, 17, 24), 6);
    form(pen, belly, "M0 -80C56 -82 92 -44 88 4C80 46 46 66 36 94Q20 116 0 116Q-20 116 -36 94C-46 66 -80 46 -88 4C-92 -44 -56 -82 0 -80Z", 12);
    plates([[-60, -8], [60, -8], [-66, -34], [66, -34], [0, -14], [-34, -36], [34, -36], [-52, -62], [52, -62], [0, -48], [-22, -76], [22, -76]], 24);
    stare(pen, coat, { x: 46, y: 18, size: 18, tilt: 0.05 });
    muzzle(pen, { ...coat, fierce: false }, 88, 10, "#c0707a");
    gem(pen, accent, 0, -90, 12);
    collar(pen, coat, 126, 52);
  },
  bat(pen, coat) {
    const { fur, belly, accent } = coat;
    const skin = dye(mix(fur.base, "#1a0f20", 0.35));
    bothSides(pen, 0, () => {
      form(pen, skin, "M-44 110C-90 20 -160 -40 -236 -70C-232 0 -244 60 -228 130C-210 116 -190 120 -180 160C-160 140 -136 150 -126 196C-106 176 -84 186 -70 230Z", 12);
      for (const d of ["-46 110 12, -140 0 9, -236 -70 3", "-136 2 7, -190 60 5, -228 130 2", "-130 8 7, -162 90 5, -180 160 2", "-120 20 7, -126 110 5, -126 196 2"]) form(pen, fur, d, 3);
    });
    form(pen, fur, "M-58 60C-84 130 -70 230 0 262C70 230 84 130 58 60Z", 13);
    form(pen, belly, "M-40 84L-44 130L-28 126L-26 168L0 196L26 168L28 126L44 130L40 84Q0 110 -40 84Z", 6);
    for (const d of pair("-24 250 12, -30 280 10, -40 296 3", "-20 250 12, -20 286 10, -22 304 3")) form(pen, skin, d, 3);
    both(pen, fur, "M-86 -24C-130 -90 -128 -150 -108 -186C-58 -158 -22 -118 -8 -72Z", 10);
    for (const d of pair("M-82 -56C-108 -100 -108 -136 -100 -158C-66 -134 -42 -106 -32 -80Z")) fill(pen, mix(belly.base, "#c05a70", 0.55), d);
    form(pen, fur, "M0 -80C56 -82 92 -46 94 0L108 22L90 30L92 52L70 56C50 84 26 92 0 92C-26 92 -50 84 -70 56L-92 52L-90 30L-108 22L-94 0C-92 -46 -56 -82 0 -80Z", 12);
    stare(pen, coat, { x: 42, y: 0, size: 24, tilt: 0.15 });
    form(pen, belly, "M-18 34Q-20 18 0 22Q20 18 18 34Q10 50 0 50Q-10 50 -18 34Z", 5);
    for (const x of [-7, 7]) fill(pen, "#2a1218", disc(x, 38, 3.6, 5));
    line(pen, "#3a2026", "M-30 60Q0 74 30 60", 3);
    for (const d of pair("M-20 65L-15 82L-9 68Z")) form(pen, bone, d, 2);
    gem(pen, accent, 0, -52, 10);
  },
} satisfies Record<string, Beast>;
