/*
 * Adapts the hunt window to runes: an orb shows the luck in place of the base's bar, two best
 * items stand in lit cells of their own, and the rest go into a list. The base still does the
 * drawing, the asking and the replies. The coupons are shown at opening and again on
 * UPDATE_ITEM_SCORE, and the lights run just while the window is open.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { CustomClip } from "../common/CustomClip";
import { getIconById } from "../common/items";
import { TreasureCfg } from "../config/TreasureCfg";
import { hunts, RUNE_HUNT } from "./hunts";
import { TreasureRuneViewUI } from "./ui/TreasureRuneViewUI";

const EXCHANGE = 24971;
const [ORB_TOP, ORB_SIZE] = [262, 172];
const LIGHT_LEFT_TOP = -77;

/** The hunt for runes: the luck fills an orb, and what the draws leave can be exchanged. */
export class TreasureRunePanel extends TreasureRuneViewUI {
  private readonly lights = [0, 1].map(() => CustomClip.createClip("qlfhAward", null, false));

  protected override initialize(): void {
    super.initialize();
    this.luckBox.visible = false;
    this.promiseTxt.y = 696;
    this.couponImg.skin = getIconById(hunts[RUNE_HUNT]?.coupon ?? 0, true);
    for (const [i, cell] of [this.best1, this.best2].entries()) {
      const light = this.lights[i];
      if (!light) continue;
      light.pos(LIGHT_LEFT_TOP, LIGHT_LEFT_TOP);
      light.mouseEnabled = false;
      // At index 0 the light lies behind the other children of the cell.
      cell.addChildAt(light, 0);
      cell.boxVisible = false;
    }
    this.storeImg.on("click", this, () => BottomTabCtrl.instance.openTabByPanel(EXCHANGE));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_ITEM_SCORE", this, this.showCoupons);
  }

  override onOpened(): void {
    super.onOpened();
    this.showCoupons();
    for (const light of this.lights) light.play();
  }

  protected override onCloseed(): void {
    for (const light of this.lights) light.stop();
    super.onCloseed();
  }

  protected override fillItemRewardsShow(): void {
    // The lines are joined into one list whose first two ids are the best, so their order in the
    // table matters. Missing ones become 0.
    const [best1 = 0, best2 = 0, ...rest] = TreasureCfg.instance.getItemShow(this.type).flat();
    this.best1.dataSource = [best1, 0, 0, null];
    this.best2.dataSource = [best2, 0, 0, null];
    this.finds.array = rest.map((id) => [id, 0, 0, null]);
  }

  protected override updateBlessing(): void {
    super.updateBlessing();
    const luck = this.model.getBlessing(this.type);
    const cap = Math.max(1, TreasureCfg.instance.getMaxBlessingByType(this.type));
    // Luck 30 of 120 fills 43 of 172 pixels: the box moves down to 262 + 172 - 43 = 391 and shows
    // its picture from 129 on.
    const filled = Math.floor(ORB_SIZE * Math.min(1, luck / cap));
    this.orbTxt.text = `${luck}/${cap}`;
    this.orbBox.visible = filled > 0;
    this.orbBox.y = ORB_TOP + ORB_SIZE - filled;
    // The cut starts as far down as the box has moved, so the picture seems to stand still while
    // it fills from below.
    this.orbBox.scrollRect = { x: 0, y: ORB_SIZE - filled, width: ORB_SIZE, height: Math.max(1, filled) };
  }

  private showCoupons(): void {
    this.couponTxt.text = `${this.model.getCoupon(this.type)}`;
  }
}
