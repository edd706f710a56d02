/*
 * Lists the boxes with their prices and opens the exchange window with the whole row as its
 * parameter. All states follow from lastBox: at 2, boxes 1 and 2 are claimed, the others not yet,
 * and those whose condition is above 2 are locked.
 */
import { getItemNameById } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { CarnivalModel } from "./CarnivalModel";
import { CarnivalPage } from "./CarnivalPage";

const EXCHANGE = 902445;

/** Five boxes; each is opened behind the one before. */
export class CarnivalWuPage extends CarnivalPage {
  protected readonly title = "寻宝五匣";
  protected readonly about = "以寻访令逐匣兑换\n越往后越珍贵";

  protected get rows(): readonly Claimable[] {
    const { lastBox } = CarnivalModel.instance;
    return DataCfg.rows("carnival_wubox").map((box) => {
      const [itemId, count] = box.cost[0] ?? [0, 0];
      return {
        id: box.id,
        text: `${box.name}<span style="color:#ffd592">　${count}${getItemNameById(itemId)}</span>`,
        rewards: box.award,
        state: box.id <= lastBox ? ClaimState.claimed : ClaimState.notYet,
        ...(box.condition > lastBox && { lock: "先兑换上一匣" }),
        // No row here is ever ready to claim; the exchange goes through go alone.
        claim() {},
        go: ["兑换", () => WindowManager.instance.open(EXCHANGE, box)],
      };
    });
  }
}
