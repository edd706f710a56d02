import { artefact } from "../world/artefacts";
import { between, dyed } from "../world/dyed";
import type { Model, Models } from "../world/models";
import type { Figure } from "../world/motion";
import { hex } from "../world/palette";
import { size } from "../world/shapes";
import { forms } from "../world/spiritForms";

/** The spirit inside an artefact: the likeness of its owner, made of light. */
const ghost = (form: () => Figure, dark: string, light: string): Model => ({
  figure: () => dyed(form(), between(hex(dark), hex(light), 0.35), size(0.8), { glow: 0.35 }),
});

/** What windows show of the spirits' artefacts, and who tests those that want to raise them. */
export default {
  "skin/artefact_*": { figure: artefact },
  "monster/6001": ghost(forms.kun, "#0c3a6a", "#b8f4ff"),
  "monster/6002": ghost(forms.fox, "#3a1a6a", "#e8d0ff"),
  "monster/6003": ghost(forms.phoenix, "#6a1a0a", "#ffe08a"),
  "monster/6004": ghost(forms.dragon, "#5a0a1a", "#ffc89a"),
  "monster/6005": ghost(forms.general, "#3a3410", "#fff4b8"),
} satisfies Models;
