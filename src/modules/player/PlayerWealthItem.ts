/*
 * Fills one row of the wealth list with a name and a shortened value; null leaves the name empty.
 */
import { bigNumToStringShenjia } from "../common/numbers";
import { PlayerWealthItemUI, type Worth } from "./ui/PlayerWealthItemUI";

export class PlayerWealthItem extends PlayerWealthItemUI {
  override setData(worth: Worth | null): void {
    super.setData(worth);
    this.txtName.text = worth?.name ?? "";
    this.txtValue.text = bigNumToStringShenjia(worth?.value);
  }
}
