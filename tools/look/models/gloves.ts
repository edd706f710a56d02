/*
 * Recolours and enlarges one and the same figure for three keys of `dragon/`.
 */
import { between, dyed } from "../world/dyed";
import type { Models } from "../world/models";
import { hex } from "../world/palette";
import { size } from "../world/shapes";
import { tattoos } from "../world/skins/tattoos";

/**
 * A fresh `azureDragon` is dyed on each call; `grown` is its scale, from 1.1 to 1.35 below.
 */
const coiled = (dark: string, light: string, grown: number) => ({
  figure: () => dyed(tattoos.azureDragon(), between(hex(dark), hex(light), 0.2), size(grown)),
});

/** The dragon souls of the gauntlet, around who has woken them. */
export default {
  "dragon/42001": coiled("#123a5e", "#a8e8ff", 1.1),
  "dragon/42002": coiled("#5a0f10", "#ffb070", 1.2),
  "dragon/42003": coiled("#3a2608", "#ffe58a", 1.35),
} satisfies Models;
