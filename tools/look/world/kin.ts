import { between, type Dye, dyed } from "./dyed";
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

/** Kin of a known monster, in colours of its own. */
export const kin = (name: keyof typeof monsters, dark: string, light: string, grown = 1): Models[string] => ({
  figure: () => dyed(monsters[name](), between(hex(dark), hex(light), 0.2), size(grown)),
});

/** The same, large, and turned to who looks at a window. */
export const shownKin = (name: keyof typeof monsters, dark: string, light: string, grown = 1): Models[string] => ({
  figure: () => dyed(monsters[name](), between(hex(dark), hex(light), 0.2), join(turn(0, -45), size(grown))),
});
