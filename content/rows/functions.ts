import { opens } from "../plan/opens";
import type { Content } from "../table";

/** What a new player meets from the start or soon after. Every feature opens its own functions beside its rows. */
export default {
  ...opens({
    101: {},
    105: { guideId: 900902 },
    900800: {},
    517: {},
    75: { more: 2, uiName: "btn_shangcheng.png" },
    46: {},
    18999: {},
  }),
} satisfies Content;
