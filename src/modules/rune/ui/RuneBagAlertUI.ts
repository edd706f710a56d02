/*
 * Lays out the dialog for picking a rune: a list, a notice for an empty bag, a capacity line and a
 * button to get more. The notice lies over the list's area and the layout hides neither, so the
 * code using it has to switch noImg.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";

/**
 * Spread first in each entry, so that later keys such as fontSize or color win over these.
 */
const note = { type: "Text", fontSize: 22, color: "#b8bfc9", mouseEnabled: false } as const;

/** What can be put into a place. */
export class RuneBagAlertUI extends layout(BaseDialog, { width: 640, height: 860 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "放入灵宝", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: CustomList, var: "runeList", x: 26, y: 90, width: 588, height: 646 },
  {
    type: "Box",
    var: "noImg",
    y: 300,
    width: 640,
    child: [
      { type: "Image", skin: "fuwen/img_fuwen_kong.png", x: 260, width: 120, height: 120 },
      { ...note, text: "背包中没有符文", y: 140, width: 640, align: "center", fontSize: 26 },
    ],
  },
  { ...note, var: "capacityTxt", x: 40, y: 776, fontSize: 24 },
  { ...jadeButton, var: "getWayBtn", label: "前往获得", x: 404, y: 754 },
  { ...note, text: "点击空白区域关闭", x: 120, bottom: -44, width: 400, align: "center", fontSize: 20 },
]) {}
