import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { guanghuanFacts } from "./facts";

export default {
  entries: {
    37000: {
      countdown: { kind: 0, event: "GuangHuanUpdate", left: () => guanghuanFacts.end() - GlobalData.serverTime },
    },
  },
} satisfies Feature;
