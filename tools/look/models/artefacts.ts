import { artefact } from "../world/artefacts";
import type { Models } from "../world/models";

/** What windows show of the spirits' artefacts. */
export default {
  "skin/artefact_*": { figure: artefact },
} satisfies Models;
