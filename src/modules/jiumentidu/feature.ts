import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { jiumentiduFacts } from "./facts";

export default {
  entries: {
    455: {
      countdown: {
        kind: 1,
        event: "JIUMEN_TIDU_PNL_UPDATE",
        left: () => jiumentiduFacts.bossStart() - GlobalData.serverTime,
      },
    },
  },
} satisfies Feature;
