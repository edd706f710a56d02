import { disc, fade, glow } from "../paint";
import { azure, bone, gold, jade, patina } from "../palette";
import { flat, type Icon, mark, rod, shine, solid } from "./kit";

const ember = { light: "#ffe08a", base: "#ff7a2a", dark: "#b3261a", line: "#3a0b08" };

/** What beasts wear. */
export const beastGear = {
  dragonHorn(pen) {
    glow(pen, 56, 44, 46, azure.light, 0.5);
    solid(pen, bone, "M20 92Q14 74 30 60Q46 46 50 30Q52 14 66 4Q70 18 66 30Q78 22 92 22Q88 36 74 42Q66 46 62 52Q56 74 46 94Q32 102 20 92Z", 8);
    for (const d of ["M26 68Q38 72 50 80", "M34 58Q46 62 55 69", "M43 48Q52 51 60 56"]) mark(pen, fade(bone.dark, 0.8), d, 3);
    shine(pen, "M26 84Q26 70 38 60Q50 48 55 30", 0.9, 3.4);
    solid(pen, gold, "M13 80Q30 82 52 92L46 101Q26 100 10 91Z", 4);
    solid(pen, azure, disc(31, 91, 5.5), 2);
  },
  phoenixFeather(pen) {
    glow(pen, 54, 42, 50, "#ff9a3a", 0.6);
    solid(pen, ember, "M30 74Q18 58 26 44L36 52L30 34Q38 20 50 14L54 26L58 8Q74 0 92 6Q98 26 88 42L74 44L82 52Q74 64 62 70L50 64L52 76Q40 80 30 74Z", 6);
    solid(pen, gold, "M58 22Q78 14 84 24Q84 42 66 46Q52 44 58 22Z", 4);
    solid(pen, azure, disc(70, 31, 7, 8), 3);
    rod(pen, gold, "M8 96Q30 72 64 38", 3);
    shine(pen, "M34 62Q36 48 48 34", 0.6, 2.4);
  },
  turtleShell(pen) {
    solid(pen, patina, "M50 4Q88 10 94 46Q92 82 50 97Q8 82 6 46Q12 10 50 4Z", 9);
    solid(pen, jade, "M50 24L70 36V60L50 72L30 60V36Z", 5);
    for (const d of ["M50 10V22M50 74V90M72 36L86 28M72 60L84 70M28 36L14 28M28 60L16 70"]) mark(pen, fade(patina.line, 0.7), d, 4);
    for (const d of ["M50 10V22M50 74V90M72 36L86 28M72 60L84 70M28 36L14 28M28 60L16 70"]) mark(pen, fade(jade.light, 0.7), d, 1.6);
    mark(pen, fade(jade.light, 0.9), "M50 36L60 42V54L50 60L40 54V42Z", 2.6);
    shine(pen, "M16 40Q20 20 42 12", 0.8, 3);
  },
  flameClaw(pen) {
    glow(pen, 46, 50, 50, "#ff6a2a", 0.6);
    for (const d of ["M58 66Q26 62 6 38Q2 20 10 8Q20 34 66 48Z", "M62 58Q40 40 32 18Q34 6 44 2Q46 26 76 44Z", "M70 52Q62 30 66 10Q72 4 82 6Q74 26 90 48Z"]) solid(pen, ember, d, 6);
    for (const d of ["M54 58Q28 50 12 28Q16 42 50 62Z", "M64 48Q46 32 39 14Q40 30 60 50Z", "M76 44Q68 28 73 12Q68 28 72 44Z"]) flat(pen, fade("#fff0b0", 0.85), d);
    solid(pen, ember, "M44 70Q46 46 72 40Q96 40 97 62Q96 88 72 97Q46 96 44 70Z", 8);
    solid(pen, gold, "M50 74Q54 56 74 50Q90 52 91 66Q88 82 72 90Q54 90 50 74Z", 5);
    solid(pen, ember, disc(71, 70, 9), 3);
  },
} satisfies Record<string, Icon>;
