/*
 * Lists the worths that the opener passes in, one PlayerWealthItem each, under a total score.
 */
import { bigNumToStringShenjia } from "../common/numbers";
import { CustomList } from "../widgets/CustomList";
import { PlayerModel } from "./PlayerModel";
import { PlayerWealthItem } from "./PlayerWealthItem";
import { PlayerWealthAlertUI } from "./ui/PlayerWealthAlertUI";
import type { Worth } from "./ui/PlayerWealthItemUI";

/** What the player's collections are worth, together and one by one. */
export class PlayerWealthAlert extends PlayerWealthAlertUI {
  private readonly list = CustomList.create("v", 0, 0, 568, 545, PlayerWealthItem, 5);

  protected override initialize(): void {
    super.initialize();
    this.itemPanel.addChild(this.list);
  }

  protected override setOpenParam(param: readonly Worth[] | null): void {
    // Null gives an empty list. The total below is read from PlayerModel and not summed from these
    // rows, so the two come by separate ways.
    this.list.datas = param ?? [];
    this.score.value = bigNumToStringShenjia(PlayerModel.instance.getShenjia());
  }
}
