import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";

export default {
  entries: {
    37000: {
      countdown: { kind: 0, event: "GuangHuanUpdate", left: () => entryFacts.haloEnd() - GlobalData.serverTime },
    },
  },
} satisfies Feature;
