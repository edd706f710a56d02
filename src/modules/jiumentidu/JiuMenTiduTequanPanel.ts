/*
 * Lays out a dialog of fixed texts about the governor's privileges and fills in only the reward
 * row when it opens. The plates are generated from the `rights` table, while the rewards come from
 * the model's `prize`.
 */
import { layout } from "../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../common/ui/dialogParts";
import { BaseDialog } from "../core/BaseDialog";
import { showRewards } from "../lilian/showRewards";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import { line, plate } from "./ui/tiduParts";

const rights = [
  ["执掌九门", "门中职位、公告与招募，皆由总督定夺"],
  ["受人膜拜", "九门成员每日可膜拜总督，共享九门贡献"],
  ["得天之助", "自第二届起，每连任一届攻击再提升2%"],
] as const;

/** What the governor has that nobody else has. */
export class JiuMenTiduTequanPanel extends layout(BaseDialog, { width: 640, height: 860 }, [
  { ...dialogFrame, width: 640, height: 860 },
  { ...dialogTitle, var: "txtFuncName", text: "总督特权", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "jiumentidu/img_jmtd_guanmian.png", x: 40, y: 88, width: 560, height: 260 },
  ...rights.flatMap(([name, text], i) => {
    // The plates begin at 364, 460 and 556, and the last ends at 642, just above the heading at
    // 664. A fourth right would reach from 652 to 738 and cover that heading, so everything below
    // would have to move down.
    const y = 364 + 96 * i;
    return [
      { ...plate, x: 40, y, width: 560, height: 86 },
      { ...line, text: name, x: 64, y: y + 10, width: 300, color: "#ffd592" },
      { ...line, text, x: 64, y: y + 44, width: 520, fontSize: 20 },
    ] as const;
  }),
  { ...line, text: "当选奖励", x: 120, y: 664, width: 400, align: "center", color: "#ffd592" },
  { type: "Box", var: "list", x: 40, y: 706, width: 560, height: 99 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 880, width: 400 },
]) {
  override onOpened(): void {
    super.onOpened();
    showRewards(this.list, JiuMenTiduModel.instance.prize, 12);
  }
}
