import { between, dyed } from "./dyed";
import type { Models } from "./models";
import { monsters } from "./monsters";
import { hex } from "./palette";
import { join, size, turn } from "./shapes";

/** Kin of a known monster, in colours of its own. */
export const kin = (name: keyof typeof monsters, dark: string, light: string, grown = 1): Models[string] => ({
  figure: () => dyed(monsters[name](), between(hex(dark), hex(light), 0.2), size(grown)),
});

/** The same, large, and turned to who looks at a window. */
export const shownKin = (name: keyof typeof monsters, dark: string, light: string, grown = 1): Models[string] => ({
  figure: () => dyed(monsters[name](), between(hex(dark), hex(light), 0.2), join(turn(0, -45), size(grown))),
});
