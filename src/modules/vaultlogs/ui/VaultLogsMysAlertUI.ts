/*
 * Lays out a dialog with picture, description, time line, up to three rewards and a button that
 * leads on. The reward boxes are made from one template and start hidden, so the dialog's code
 * shows as many as it has rewards.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", width: 568, x: 46, fontSize: 24, color: "#b8bfc9" } as const;
/**
 * The literal tuple gives the three boxes the typed names reward0 to reward2. They stand at x 110,
 * 270 and 430, and the last ends at 550, which leaves 110 on both sides of 660.
 */
const REWARDS = [0, 1, 2] as const;

export class VaultLogsMysAlertUI extends layout(BaseDialog, { width: 660, height: 800 }, [
  { ...dialogFrame, width: 660, height: 800 },
  { ...dialogTitle, var: "lb_name", x: 100, width: 460 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Image", var: "img_content", x: 30, y: 96, width: 600, height: 260 },
  { ...text, var: "lb_desc", y: 376, height: 100, wordWrap: true, leading: 8 },
  { ...text, var: "lb_time", y: 486, align: "center", color: "#2be45c" },
  ...REWARDS.map(
    (i) =>
      ({
        type: "Box",
        var: `reward${i}`,
        name: `box_reward${i}`,
        x: 110 + i * 160,
        y: 534,
        width: 120,
        height: 140,
        visible: false,
        child: [
          { type: "Image", name: "img_icon", x: 10, width: 100, height: 100 },
          { type: "Text", name: "lb_name", y: 108, width: 120, align: "center", fontSize: 20, color: "#ffd592" },
        ],
      }) as const,
  ),
  { ...goldButton, var: "btn_go", label: "前往", x: 230, y: 698 },
  { ...dialogHint, x: 130, y: 816, width: 400 },
]) {}
