/*
 * Lets the player buy inspiration with copper or ingots and shows how much he has gained. Prices
 * and limits are read from the configuration when the dialog is created, while the used counts
 * come from FactionModel.copyData. A purchase only sends a request; the texts change when
 * FactionCtrl stores the answer and raises FACTION_COPY_DATA.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { InspireAlert } from "../dungeon/InspireAlert";
import { noticeError } from "../notice/noticeError";
import { PlayerModel } from "../player/PlayerModel";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { inspiration, inspiredShare } from "./inspired";
import { COPPER_INSPIRES, INGOT_INSPIRES } from "./rules";

const [NO_COPPER, NO_INGOTS] = [12106, 12107];
const [WITH_COPPER, WITH_INGOTS] = [0, 1];
const FULL = 100;

/** Makes the player stronger against the clan's boss. */
export class FactionInspireAlert extends InspireAlert {
  /**
   * Subclass fields are filled after the base constructor returns, so initialize, which reads
   * both, must not run before that.
   */
  private readonly copper = inspiration(COPPER_INSPIRES);
  private readonly ingots = inspiration(INGOT_INSPIRES);

  protected override initialize(): void {
    super.initialize();
    const { copper, ingots } = this;
    const each = Math.floor(copper.share * FULL);
    this.coinTxt.text = `${copper.price}/次`;
    this.ingotTxt.text = `${ingots.price}/次`;
    this.decTxt.text = `每次鼓舞增加角色${each}%攻击 (上限${each * (copper.most + ingots.most)}%)`;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_COPY_DATA", this, this.update);
  }

  protected override inspireIconHandler(): void {
    // Having exactly the price is enough. With less, the notice appears at once and no request is
    // sent.
    if (PlayerModel.instance.copper < this.copper.price) noticeError(NO_COPPER);
    else FactionCtrl.instance.factionReqInspire([WITH_COPPER]);
  }

  protected override inspireIngotHandler(): void {
    if (PlayerModel.instance.ingot < this.ingots.price) noticeError(NO_INGOTS);
    else FactionCtrl.instance.factionReqInspire([WITH_INGOTS]);
  }

  protected override update(): void {
    const { copyData } = FactionModel.instance;
    if (!copyData) return;
    // The skipped first entry holds the shares by level and by all members, which this dialog does
    // not show.
    const [, copper, ingots] = copyData;
    this.curInspireTxt.text = `当前鼓舞：攻击+${Math.round(inspiredShare(copper, ingots) * FULL)}%`;
    for (const [text, most, used] of [
      [this.coinCountTXT, this.copper.most, copper],
      [this.ingotCountTXT, this.ingots.most, ingots],
    ] as const) {
      // With a limit of 5 and 2 used it reads 3/5 in green; with 5 used it reads 0/5 in red.
      text.text = `${most - used}/${most}`;
      text.color = most > used ? COLOR_GREEN : COLOR_RED;
    }
  }
}
