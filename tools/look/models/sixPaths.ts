/*
 * Maps model names to borrowed figures in new colours. Each of the eleven rulers has two entries,
 * one under monster and one under still, with the same figure and the same pair of colours but a
 * smaller last number in the still one. The partners come from a local helper that dyes a
 * townsperson's figure, apart from one that is a plain thing. A base figure can serve several
 * names, so there the colours tell them apart.
 */
import { between, dyed } from "../world/dyed";
import { lord, shownLord } from "../world/kin";
import { type Models, thing } from "../world/models";
import { npcs } from "../world/npcs";
import { hex } from "../world/palette";

/**
 * The name has to be a key of npcs, so a misspelt one fails to compile. Two elders can share a
 * figure, as 4021 and 4024 do, and differ in their two colours.
 */
const elder = (name: keyof typeof npcs, dark: string, light: string): Models[string] => ({
  // The figure is built when it is asked for, not when the table is loaded.
  figure: () => dyed(npcs[name](), between(hex(dark), hex(light), 0.45)),
});

/** Who rules over the dead, each in the light of his way, and the elders to whom six sects have sent their banners. */
export default {
  "monster/5461": lord("tombGuardian", "#5a6e8c", "#fff6dc", 1.1),
  "still/5461": shownLord("tombGuardian", "#5a6e8c", "#fff6dc", 0.7),
  "monster/5462": lord("terracottaSoldier", "#4a2c14", "#f0c088", 1.8),
  "still/5462": shownLord("terracottaSoldier", "#4a2c14", "#f0c088", 1.05),
  "monster/5463": lord("bronzeGeneral", "#34060a", "#e0483c", 1.1),
  "still/5463": shownLord("bronzeGeneral", "#34060a", "#e0483c", 0.62),
  "monster/5464": lord("stoneLion", "#04281c", "#5cc878", 2.1),
  "still/5464": shownLord("stoneLion", "#04281c", "#5cc878", 1.05),
  "monster/5465": lord("lanternGhost", "#1c2048", "#c8d8ff", 2.1),
  "still/5465": shownLord("lanternGhost", "#1c2048", "#c8d8ff", 1.05),
  "monster/5466": lord("bronzePuppet", "#140a0c", "#ff7a28", 1.9),
  "still/5466": shownLord("bronzePuppet", "#140a0c", "#ff7a28", 1.05),
  "monster/5467": lord("snake", "#062c20", "#78e08c", 2.3),
  "still/5467": shownLord("snake", "#062c20", "#78e08c", 1.1),
  "monster/5468": lord("tombRat", "#10241c", "#9cc8a0", 2.5),
  "still/5468": shownLord("tombRat", "#10241c", "#9cc8a0", 1.3),
  "monster/5469": lord("bandit", "#10142c", "#a8b4e0", 1.8),
  "still/5469": shownLord("bandit", "#10142c", "#a8b4e0", 0.9),
  "monster/5470": lord("bronzeGeneral", "#1c0e10", "#ff8a30", 1.1),
  "still/5470": shownLord("bronzeGeneral", "#1c0e10", "#ff8a30", 0.62),
  "monster/5471": lord("bronzeGeneral", "#6a7ca0", "#fff2cc", 1.1),
  "still/5471": shownLord("bronzeGeneral", "#6a7ca0", "#fff2cc", 0.62),
  "partner/4020": thing("ding"),
  "partner/4021": elder("gateKeeper", "#0c3a2c", "#a8f0c8"),
  "partner/4022": elder("merchant", "#5a3408", "#ffd890"),
  "partner/4023": elder("scholar", "#5c1010", "#ffb498"),
  "partner/4024": elder("gateKeeper", "#5a4008", "#fff0a0"),
  "partner/4025": elder("merchant", "#34145c", "#dcb8ff"),
  "partner/4026": elder("scholar", "#102c5c", "#b0d8ff"),
} satisfies Models;
