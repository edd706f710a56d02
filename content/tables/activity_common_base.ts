/*
 * Ties a template to its panel, red point and pictures; one `nextUiName` cell names two tab
 * pictures, whose files end in 0 and 1.
 */
import { names, num, redPoint, table, text } from "../table";

const t = table(
  "activity_common_base",
  { key: ["templateId"] },
  {
    templateId: num(),
    panelId: num(),
    rp: redPoint(),
    funcName: text(),
    nextUiName: names(text(), ["resources/icon/tab/$0.png", 72], ["resources/icon/tab/$1.png", 72]),
    banner: names(text(), ["activitycommon/$", 720, 290]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    activity_common_base: typeof t;
  }
}
