import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";

export default {
  entries: {
    455: {
      countdown: {
        kind: 1,
        event: "JIUMEN_TIDU_PNL_UPDATE",
        left: () => entryFacts.governorBossStart() - GlobalData.serverTime,
      },
    },
  },
} satisfies Feature;
