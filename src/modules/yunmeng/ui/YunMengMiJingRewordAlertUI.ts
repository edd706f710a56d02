/*
 * Lays out the dialog for the rewards won so far: a frame, a field and a text for when there are
 * none.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * YunMengMiJingRewordAlert adds its list at 75, 126, which is 20 and 16 inside the field, so
 * moving the field means moving the list.
 */
export class YunMengMiJingRewordAlertUI extends layout(BaseDialog, { width: 661, height: 420 }, [
  { ...dialogFrame, width: 661, height: 420 },
  { ...dialogTitle, text: "获得奖励", x: 130, width: 400 },
  { ...dialogClose, x: 616, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 55,
    y: 110,
    width: 551,
    height: 258,
  },
  {
    type: "Text",
    var: "emptyTxt",
    text: "击败秘境首领即可获得奖励",
    x: 55,
    y: 226,
    width: 551,
    align: "center",
    fontSize: 22,
    color: "#8795a3",
  },
  { ...dialogHint, text: "点击空白处退出", x: 130, y: 436, width: 400 },
]) {}
