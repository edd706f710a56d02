import type { Box } from "../../engine/ui/Box";
import { childrenCenterH } from "../common/arrange";
import { DataCfg } from "../config/DataCfg";
import { BaseItem } from "../item/BaseItem";

const [SCALE, GAP] = [0.8, -5];

/** What the host's reward of an action brings, in the middle of a box. */
export function showAwards(box: Box, actionId: number): void {
  box.destroyChildren();
  for (const [id, count] of DataCfg.getCfgById("action_login_reward", actionId)?.tipsAward ?? []) {
    const slot = BaseItem.create();
    slot.scale(SCALE, SCALE);
    slot.dataSource = [id, count, 0, null];
    box.addChild(slot);
  }
  childrenCenterH(box, GAP);
}
