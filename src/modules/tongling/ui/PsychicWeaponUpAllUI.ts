import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";

/** All that an artefact gives. */
export class PsychicWeaponUpAllUI extends layout(BaseDialog, { width: 720, height: 448 }, [
  { ...dialogFrame, x: 20, width: 680, top: 0, bottom: 0 },
  { ...dialogTitle, text: "阵位属性", langCode: 818001, x: 110, width: 500 },
  { ...dialogClose, x: 652, y: -12 },
  { type: CompPower, var: "compPower", centerX: 66, y: 116 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 50,
    top: 200,
    bottom: 52,
    width: 620,
  },
  { type: "Box", var: "attrBox", x: 40, y: 236, width: 640, height: 150 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 818002, x: 160, bottom: -44, width: 400 },
]) {}
