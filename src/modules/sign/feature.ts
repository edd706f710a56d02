import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";

export default {
  entries: {
    5401: { isNew: () => true },
    5402: { isNew: () => entryFacts.signInStart() <= GlobalData.serverTime },
  },
} satisfies Feature;
