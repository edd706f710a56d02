import { GlobalData } from "../../base/GlobalData";
import { BaseView } from "../core/BaseView";

/** A page of the clan without tabs: it doesn't stay over the scenes that the player enters. */
export class ClanPage extends BaseView {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SCENE_ENTER", this, () => this.close());
  }
}
