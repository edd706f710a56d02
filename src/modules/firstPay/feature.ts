import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { FirstPayCtrl } from "./FirstPayCtrl";
import { firstPayFacts } from "./facts";

export default {
  controllers: [() => FirstPayCtrl.instance],
  entries: {
    51: {
      countdown: {
        kind: 0,
        event: "FIRST_PAY_UPDATE",
        left: () => firstPayFacts.end() - GlobalData.serverTime,
      },
      hasOffer: () => firstPayFacts.end() > GlobalData.serverTime,
    },
  },
} satisfies Feature;
