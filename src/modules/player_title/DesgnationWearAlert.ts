/*
 * Lists the titles that the player holds and may show in the chat, and sends a request to wear or
 * take off the one that is tapped. A tap changes nothing here by itself: the model stores what the
 * server sends back, and PLAYER_TITLE_UPDATE then fills the list again. The switch is the reverse
 * of the stored flag that hides notices of lost titles, so it is negated both when read and when
 * written.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DesignationCfg } from "../config/DesignationCfg";
import { CustomList } from "../widgets/CustomList";
import { DesgnationWearItem } from "./DesgnationWearItem";
import { State } from "./messages";
import { PlayerTitleCtrl } from "./PlayerTitleCtrl";
import { PlayerTitleModel } from "./PlayerTitleModel";
import { DesgnationWearAlertUI } from "./ui/DesgnationWearAlertUI";

type Title = RowOf<"designation">;

/** Which of his titles the player shows when he talks. */
export class DesgnationWearAlert extends DesgnationWearAlertUI {
  /**
   * Two items of 284 with 10 between them make up the width of 578.
   */
  private readonly list = CustomList.create<CustomList<Title>>("v", 0, 0, 578, 560, DesgnationWearItem, 10, 2);

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.list.selectEnable = true;
    this.list.on("select", this, this.choose);
    this.listBox.addChild(this.list);
    this.switch.on("change", this, () => PlayerTitleCtrl.instance.setNotShowTittleAlert(!this.switch.selected));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_TITLE_UPDATE", this, this.showTitles);
  }

  override onOpened(): void {
    super.onOpened();
    // Read again at each opening, because the dialog about lost titles changes the same flag.
    this.switch.selected = !PlayerTitleCtrl.instance.getNotShowTittleAlert();
    this.showTitles();
  }

  private showTitles(): void {
    const model = PlayerTitleModel.instance;
    // Owned is 3 and worn is 4, so the comparison keeps both. The worn title must stay in the
    // list, as tapping it is how it comes off here.
    const owned = DesignationCfg.instance.getChatShowArr().filter(({ id }) => model.getRecord(id)[1] >= State.owned);
    this.list.datas = owned;
    this.emptyTxt.visible = owned.length === 0;
  }

  /** A second tap takes the title off. */
  private choose(): void {
    const title = this.list.selectedData;
    if (!title) return;
    if (title.id === PlayerTitleModel.instance.curWearId) PlayerTitleCtrl.instance.TakeoffDesignation(title.id);
    else PlayerTitleCtrl.instance.WearDesignation(title.id);
  }
}
