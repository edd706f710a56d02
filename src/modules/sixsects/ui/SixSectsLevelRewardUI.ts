import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { rowGround } from "./parts";

export class SixSectsLevelRewardUI extends layout(BaseDialog, { width: 670, height: 800 }, [
  { ...dialogFrame, width: 670, height: 800 },
  { ...dialogTitle, text: "等级奖励", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...rowGround, x: 40, y: 92, width: 590, height: 668 },
  { type: "Box", var: "listBox", x: 58, y: 108, width: 555, height: 636 },
  { ...dialogHint, x: 135, y: 820, width: 400 },
]) {}
