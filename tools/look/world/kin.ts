import { partners, pets } from "./companions";
import { between, type Dye, dyed } from "./dyed";
import { estateAnimals } from "./estateAnimals";
import type { Models } from "./models";
import { monsters } from "./monsters";
import { hex } from "./palette";
import { join, size, turn } from "./shapes";

/** What shines or burns stays as it was: gold, eyes, flames and blood. All else takes the colours of a lord. */
const lordly = (dark: string, light: string): Dye => (color) => {
  const [low, high] = [Math.min(...color), Math.max(...color, 1)];
  const vivid = (high - low) / high;
  return between(hex(dark), hex(light), Math.max(0.12, Math.min(0.92, (vivid - 0.4) * 2.4)))(color);
};

/** A lord among the kin of a known monster, as it is met and as windows show it. */
export const lord = (name: keyof typeof monsters, dark: string, light: string, grown = 1): Models[string] => ({
  figure: () => dyed(monsters[name](), lordly(dark, light), size(grown)),
});
export const shownLord = (name: keyof typeof monsters, dark: string, light: string, grown = 1): Models[string] => ({
  figure: () => dyed(monsters[name](), lordly(dark, light), join(turn(0, -45), size(grown))),
});

const known = { ...monsters, ...partners, ...pets, ...estateAnimals };

/** Kin of somebody known, in colours of its own; so much of the old ones is `kept`. */
export const kin = (name: keyof typeof known, dark: string, light: string, grown = 1, kept = 0.2): Models[string] => ({
  figure: () => dyed(known[name](), between(hex(dark), hex(light), kept), size(grown)),
});

/** The same, large, and turned to who looks at a window. */
export const shownKin = (name: keyof typeof known, dark: string, light: string, grown = 1, kept = 0.2): Models[string] => ({
  figure: () => dyed(known[name](), between(hex(dark), hex(light), kept), join(turn(0, -45), size(grown))),
});
