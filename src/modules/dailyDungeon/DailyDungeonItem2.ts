/*
 * Draws the row of a copy with material: its difficulty and stars, up to four rewards, and one
 * button that buys attempts, sweeps or fights. The label set in timesUpdate and the action in
 * enterOrSweep make the same choice from the offer, so they have to change together. The rewards
 * depend on that choice too, since a sweep brings another amount than a fight.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { COLOR_GREEN, COLOR_RED, getColorByQuality } from "../common/colours";
import { BlendCfg } from "../config/BlendCfg";
import { ShilianCfg } from "../config/ShilianCfg";
import { WindowManager } from "../core/WindowManager";
import { canHaveMoreAttempts, offerMoreAttempts } from "../dungeon/moreAttempts";
import { BOUND_INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { CopyOffer } from "./CopyOffer";
import { shareOf } from "./sweepFees";
import { type CopyOfDay, DailyDungeonItem1UI } from "./ui/DailyDungeonItem1UI";

const DIFFICULTIES = 10333;
const DIFFICULTY_DIALOG = 58;
/**
 * Indexed by the number of stars, so 3 gives 三; it reaches from 0 to 10.
 */
const NUMERALS = "零一二三四五六七八九十";

/** One of the copies that bring material: what it gives, how often it is still open, and the way in. */
export class DailyDungeonItem2 extends DailyDungeonItem1UI {
  private offer: CopyOffer | null = null;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.nameText.style, { color: "#ffd592", fontSize: 28, bold: true });
    Object.assign(this.petTimesTxt.style, { color: "#b8bfc9", fontSize: 20, align: "center" });
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["DUNGEON_TIMES_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.timesUpdate);
    }
    this.addAutoListener(this.petChallengeBtn, "click", this, this.enterOrSweep);
    this.addAutoListener(this.lookBtn, "click", this, () => {
      // The dialog gets the whole row of times, so nothing opens before that row is there.
      if (this.offer?.times) WindowManager.instance.openDialog(DIFFICULTY_DIALOG, this.offer.times);
    });
    this.addAutoListener(this.helpBtn, "click", this, () => {
      if (this.offer?.copy.rule) ruleHelp(this.offer.copy.rule);
    });
  }

  override setData(value: CopyOfDay | null): void {
    super.setData(value);
    // Null clears the offer, after which timesUpdate returns early and clicks do nothing.
    this.offer = value && new CopyOffer(value[0]);
    this.bgImg.skin = `resources/icon/lilian/${value?.[0]}.png`;
    this.helpBtn.visible = !!this.offer?.copy.rule;
    this.timesUpdate();
  }

  private timesUpdate(): void {
    const { offer } = this;
    if (!offer?.times || !offer.copy.material) return;
    const { left, isSwept, fee } = offer;
    this.showRewards(offer.times[1], offer.times[4], isSwept);
    const hasMore = canHaveMoreAttempts(offer.copy.mapId);
    // With no attempts left but more to buy, the button offers those. A passed copy with 1 left
    // and 2 sweeps is swept (1 <= 2); with 3 left and 2 sweeps it is fought.
    this.petChallengeBtn.label = left <= 0 && hasMore ? "增加次数" : isSwept ? "扫荡" : "挑战";
    // At 0 attempts the button stays enabled while more can be bought, for it then opens that
    // offer.
    this.petChallengeBtn.disabled = left <= 0 && !hasMore;
    const price = isSwept && left > 0 ? `　${fee}绑元` : "";
    this.petTimesTxt.innerHTML = `剩余<span style="color:${left > 0 ? COLOR_GREEN : COLOR_RED}">${left}</span>次${price}`;
  }

  /** A sweep brings what the best victory is worth: before one at this difficulty, that of the difficulty below. */
  private showRewards(difficulty: number, stars: number, isSwept: boolean): void {
    const { name = "", reward = "mount" } = this.offer?.copy.material ?? {};
    // Difficulties count from 1 and the list of names from 0.
    const level = BlendCfg.instance.getStringParam(DIFFICULTIES)?.[difficulty - 1] ?? "";
    const colour = getColorByQuality(difficulty + 1);
    this.nameText.innerHTML = `${name}<span style="color:${colour}">(${level}·${NUMERALS[stars]}星)</span>`;
    const isBelow = isSwept && stars === 0;
    const full = ShilianCfg.instance.getCfgByLv(isBelow ? difficulty - 1 : difficulty)?.[reward] ?? [];
    // Sweeping difficulty 4 without a star shows the full reward of 3; with 2 stars it shows the
    // share of 4 that 2 stars earn. A fight shows the full reward of 4. Without a configured row
    // the list is empty and the slots are hidden.
    const rewards = isSwept && !isBelow ? shareOf(full, stars) : full;
    for (const [i, item] of [this.item1, this.item2, this.item3, this.item4].entries()) {
      // A slot without a reward gets id 0, which hides it; rewards beyond the fourth are dropped.
      const [id, count] = rewards[i] ?? [0, 0];
      item.visible = id > 0;
      if (id > 0) item.dataSource = [id, count, 0, null];
    }
  }

  private enterOrSweep(): void {
    const { offer } = this;
    if (!offer) return;
    // This test must come first: isSwept also holds for a passed copy with 0 attempts left, and a
    // sweep would then be requested instead of offering more attempts.
    if (offer.left <= 0) offerMoreAttempts(offer.copy.mapId, offer.copy.buys);
    else if (offer.isSwept) offer.sweep(PlayerModel.instance.getCurrencyById(BOUND_INGOT));
    else offer.enter();
  }
}
