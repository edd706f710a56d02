import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import { NpcCfg } from "../config/NpcCfg";
import { FivewalkModel } from "./FivewalkModel";
import type { Token } from "./messages";
import { colourOf, tokenIcon } from "./realm";
import { FivewalkGatherItemUI } from "./ui/FivewalkGatherItemUI";

const [LOWER, MIDDLE] = [96, 51];

export class FivewalkGatherItem extends FivewalkGatherItemUI {
  refresh(area: number): void {
    const [first, second] = FivewalkModel.instance.gatherTable.get(area) ?? [];
    this.noTex.visible = !first;
    this.item1.y = second ? LOWER : MIDDLE;
    showToken(this.item1, first);
    showToken(this.item2, second);
  }
}

function showToken(box: Box, token: Token | undefined): void {
  box.visible = token !== undefined;
  const row = NpcCfg.instance.getCfgById(token?.[1] ?? 0);
  if (!row) return;
  const name = box.getChildByName("name") as Text;
  name.text = row.name;
  name.color = colourOf(row.element);
  (box.getChildAt(0)?.getChildByName("icon") as Image).skin = tokenIcon(row.element);
}
