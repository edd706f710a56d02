import { GlobalData } from "../../base/GlobalData";
import type { Feature } from "../core/Feature";
import { signFacts } from "./facts";

export default {
  entries: {
    5401: { isNew: () => true },
    5402: { isNew: () => signFacts.start() <= GlobalData.serverTime },
  },
} satisfies Feature;
