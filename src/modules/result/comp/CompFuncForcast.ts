import type { Sprite } from "../../../engine/display/Sprite";
import type { Text } from "../../../engine/text/Text";
import type { Image } from "../../../engine/ui/Image";
import { ActionOpenCfg } from "../../config/ActionOpenCfg";
import type { CompFuncForcastVO } from "../resultData";
import { leaveFor } from "../resultWindows";
import { CompFuncForcastUI } from "../ui/CompFuncForcastUI";

const CELL = 124;
const GAP = 24;

/** What has just opened, or opens soon. */
export class CompFuncForcast extends CompFuncForcastUI {
  setData({ title, funcList }: CompFuncForcastVO): void {
    this.txtTitle.setData(title);
    this.list.renderHandler = (cell: Sprite, index) => {
      const [funcId = 0, label = ""] = funcList[index] ?? [];
      const picture = ActionOpenCfg.instance.getUIName(funcId);
      if (picture) (cell.getChildByName("imgFunc") as Image).skin = `left_top/${picture}`;
      (cell.getChildByName("lblFunc") as Text).text = label;
    };
    this.list.selectEnable = true;
    this.list.selectHandler = (index) => leaveFor(funcList[index]?.[0] ?? 0);
    this.list.width = funcList.length * CELL - GAP;
    this.list.x = (this.width - this.list.width) / 2;
    this.list.array = funcList;
  }
}
