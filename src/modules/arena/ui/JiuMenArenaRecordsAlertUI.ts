/*
 * Lays out the log dialog for arena duels: a titled frame, a picture with a caption for an empty
 * log, and a list drawn with `JiuMenArenaRecordsItem`. `m_empty` lies within the area of `boxList`
 * and neither starts hidden, so the code that fills the dialog has to choose between them.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { JiuMenArenaRecordsItem } from "../JiuMenArenaRecordsItem";
import { frame, text } from "./rankParts";

export class JiuMenArenaRecordsAlertUI extends layout(BaseDialog, { width: 660, height: 820 }, [
  ...frame("战斗日志", "点击空白区域关闭"),
  {
    type: "Image",
    var: "m_empty",
    skin: "common/img_common_kong.png",
    x: 230,
    y: 260,
    width: 200,
    height: 200,
    child: [{ ...text, text: "还未经过任何战斗", x: -100, y: 220, width: 400, align: "center" }],
  },
  {
    type: "Box",
    var: "boxList",
    x: 30,
    y: 96,
    width: 600,
    height: 690,
    child: [{ type: CustomList, var: "list", width: 600, height: 690, itemRender: JiuMenArenaRecordsItem, spaceY: 6 }],
  },
]) {}
