/*
 * Draws a centred row of functions, each with its picture, its name and a label below. A tap gives
 * up the result and goes to the function that was tapped.
 */
import type { Sprite } from "../../../engine/display/Sprite";
import type { Text } from "../../../engine/text/Text";
import type { Image } from "../../../engine/ui/Image";
import { AcitonPreviewCfg } from "../../config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../../config/ActionOpenCfg";
import { previewPicture } from "../../preview/actionPreviewCtrl";
import type { CompFuncForcastVO } from "../resultData";
import { leaveFor } from "../resultWindows";
import { CompFuncForcastUI } from "../ui/CompFuncForcastUI";

const CELL = 124;
const GAP = 24;

/** What has just opened, or opens soon. */
export class CompFuncForcast extends CompFuncForcastUI {
  setData({ title, funcList }: CompFuncForcastVO): void {
    this.txtTitle.setData(title);
    // The handler reads `funcList` by index, so the list and the array assigned at the end must be
    // the same for pictures and taps to match.
    this.list.renderHandler = (cell: Sprite, index) => {
      const [funcId = 0, label = ""] = funcList[index] ?? [];
      const preview = AcitonPreviewCfg.instance.getCfgById(funcId);
      if (preview) (cell.getChildByName("imgFunc") as Image).skin = previewPicture(preview.entryIcon);
      (cell.getChildByName("lblFunc") as Text).text = `${ActionOpenCfg.instance.getCfgById(funcId)?.name}\n${label}`;
    };
    this.list.selectEnable = true;
    this.list.selectHandler = (index) => leaveFor(funcList[index]?.[0] ?? 0);
    // A cell's 124 include the gap after it, and the last gap is dropped: 3 functions make 3 * 124
    // - 24 = 348.
    this.list.width = funcList.length * CELL - GAP;
    this.list.x = (this.width - this.list.width) / 2;
    this.list.array = funcList;
  }
}
