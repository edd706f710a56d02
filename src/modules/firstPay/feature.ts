import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { entryFacts } from "../main/entryFacts";
import { FirstPayCtrl } from "./FirstPayCtrl";

export default {
  controllers: [() => FirstPayCtrl.instance],
  entries: {
    51: {
      countdown: {
        kind: 0,
        event: "FIRST_PAY_UPDATE",
        left: () => entryFacts.firstPayEnd() - GlobalData.serverTime,
      },
    },
  },
} satisfies Feature;
