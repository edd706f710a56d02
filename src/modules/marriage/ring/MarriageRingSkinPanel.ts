/*
 * Shows the ring's looks on the shared skin page. `ringFace` and the tab labels set the page up;
 * the overrides decide the order of the looks, their price and tip, and what goes to the chat when
 * one is shown off.
 */
import { GlobalData } from "../../../base/GlobalData";
import { chatFacts } from "../../chat/facts";
import type { SkinRow } from "../../config/SkinTable";
import { PlayerModel } from "../../player/PlayerModel";
import type { StarPrice } from "../../ride/skin/SkinCost";
import { SkinPage } from "../../ride/skin/SkinPage";
import { MarriageModel } from "../MarriageModel";
import { ringFace } from "./ringFace";

const TAB_LABELS = 63008;

/** The looks that the couple's ring can take. */
export class MarriageRingSkinPanel extends SkinPage {
  protected readonly system = ringFace;
  protected override readonly tabLabels = TAB_LABELS;

  protected override initialize(): void {
    super.initialize();
    this.funcName.text = "幻戒";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_RING_UPDATA", this, this.selectBtnGroup2);
  }

  /** What can be woken or raised comes first, then what is owned. */
  protected override order(rows: readonly SkinRow[]): SkinRow[] {
    const { ring } = MarriageModel.instance;
    // The lower place comes first. Looks that are owned, missing and ready have the places 1, 2
    // and 0, and so stand as ready, owned, missing. Equal places keep the order of the table, and
    // the copy leaves `rows` untouched.
    const placeOf = ({ showId }: SkinRow): number =>
      ring.canActiveByShowID(showId) ? 0 : ring.getSkinInfoById(showId) ? 1 : 2;
    return [...rows].sort((a, b) => placeOf(a) - placeOf(b));
  }

  override selectSkinItem(): void {
    super.selectSkinItem();
    this.compPower.setShowBtnAtt(MarriageModel.instance.getSkinInfoById(this._showId) !== undefined);
  }

  protected override priceOf(row: SkinRow, _next: SkinRow, star: number): StarPrice {
    // Star 0 means that the look isn't owned yet, so the tip tells where to get it.
    return { cost: row.items, tips: star > 0 ? "升星后可继续淬炼" : "同修与金令可得，商城有售", isOwned: star > 0 };
  }

  override sharePartner(): void {
    const { ring } = MarriageModel.instance;
    const { occ, roleName } = PlayerModel.instance;
    const level = ring.getSkinInfoById(this._showId)?.[1] ?? 0;
    // Spread into the middle of the message, where the order counts: looksPower, then the number
    // of active looks, with `occ` on both sides.
    const all = [ring.looksPower, ring.getActiveSkinCount()] as const;
    chatFacts.showOff([this.system.shareType, this._showId, level, occ, ...all, occ, 0], [roleName]);
  }
}
