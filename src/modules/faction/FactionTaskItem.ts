/*
 * Draws one damage reward from a pair of place and state. The place finds threshold and items in
 * the row for the clan's level, and the state shows one of three things: the button, the mark for
 * too little damage or the mark for claimed.
 */
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { FactionBossAwardCfg } from "../config/FactionCfg";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { type DamageRow, FactionTaskItemUI } from "./ui/FactionTaskItemUI";

const LAST_LIGHT = 15;
const LIGHT_SCALE = 0.62;
/**
 * FactionTaskPanel writes these same numbers into its rows and sorts by them, so both must change
 * together.
 */
const [CLAIMED, BELOW, DUE] = [0, 1, 2];

/** What so much damage to the clan's boss is worth. */
export class FactionTaskItem extends FactionTaskItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.light.mouseEnabled = false;
    this.light.scale(LIGHT_SCALE, LIGHT_SCALE);
    // The place is read at the click, so this one handler serves whichever row the item holds by
    // then.
    this.btn.on("click", this, () => FactionCtrl.instance.getHurtAward(this.data?.[0] ?? 0));
  }

  override setData(row: DamageRow | null): void {
    super.setData(row);
    if (!row) return;
    const [place, state] = row;
    const award = FactionBossAwardCfg.instance.getCfgBylv(FactionModel.instance.lv);
    this.txt.text = bigNumToString(award?.thresholds[place]);
    this.list.array = formatItemData(award?.awards[place] ?? []);
    this.btn.visible = state === DUE;
    this.belowImg.visible = state === BELOW;
    this.claimedImg.visible = state === CLAIMED;
    if (state === DUE) {
      this.btn.addChild(this.light);
      this.light.play();
    } else {
      // An item given another row after a due one would otherwise go on glowing.
      this.light.stop();
      this.light.removeSelf();
    }
  }

  protected override onDestroy(): void {
    // The light hangs on the button only while a reward is due, so it is destroyed here by itself.
    this.light.destroy();
    super.onDestroy();
  }
}
