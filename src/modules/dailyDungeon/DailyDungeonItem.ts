/*
 * Draws the row of a copy without material: best result, attempts left, the fee of a sweep, and
 * buttons to fight, sweep or buy attempts. setData makes a CopyOffer for the map, and timesUpdate
 * redraws from it whenever attempts or open functions change. The rules for entering and sweeping
 * lie in CopyOffer; the row passes the clicks on.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { COLOR_RED } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { setItemIcon } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { canHaveMoreAttempts, offerMoreAttempts } from "../dungeon/moreAttempts";
import { trials } from "../lilian/trials";
import { PlayerModel } from "../player/PlayerModel";
import { CopyOffer } from "./CopyOffer";
import type { CopyOfDay } from "./ui/DailyDungeonItem1UI";
import { DailyDungeonItemUI } from "./ui/DailyDungeonItemUI";

const LAST_LIGHT = 15;
const LIGHT = { x: -6, y: -8, scale: 0.8 };

/** One of the copies that bring a currency: the best run, and the ways in. */
export class DailyDungeonItem extends DailyDungeonItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private offer: CopyOffer | null = null;

  protected override initialize(): void {
    super.initialize();
    this.light.pos(LIGHT.x, LIGHT.y).scale(LIGHT.scale, LIGHT.scale);
    // Hidden until timesUpdate finds an attempt left, and without mouse input so that the button
    // beneath gets the clicks.
    this.light.visible = this.light.mouseEnabled = false;
    this.coinChallengeBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["DUNGEON_TIMES_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.timesUpdate);
    }
    // The offer is read at the click, not when listening starts, because setData replaces it when
    // the row shows another copy.
    this.addAutoListener(this.coinChallengeBtn, "click", this, () => this.offer?.enter());
    this.addAutoListener(this.cleanBtn, "click", this, () => this.offer?.sweep(PlayerModel.instance.ingot));
    this.addAutoListener(this.coinAddBtn, "click", this, this.addTimes);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(this.offer?.copy.rule ?? 0));
  }

  override setData(value: CopyOfDay | null): void {
    super.setData(value);
    // On null the previous offer and texts stay as they are.
    if (!value) return;
    this.offer = new CopyOffer(value[0]);
    const { title = "", currency = 0 } = trials.get(value[0]) ?? {};
    this.bgImg.skin = `assets/others/daily_dungeon/${value[0]}.png`;
    this.nameTxt.text = title;
    this.coinChallengeBtn.guideCompId = this.offer.copy.guideCompId ?? 0;
    setItemIcon(this.coinImg, currency);
    this.timesUpdate();
  }

  private timesUpdate(): void {
    const { offer } = this;
    // The table of times may not have arrived yet; DUNGEON_TIMES_UPDATE calls this again, and the
    // offer looks its times up anew on each access.
    if (!offer?.times) return;
    // Taken by position: 3 is the best result, 6 the attempts left and 9 whether the copy has been
    // passed.
    const [, , , best, , , left, , , isPassed] = offer.times;
    this.coinTxt.text = bigNumToString(best);
    this.timesTxt.text = `剩余${left}次`;
    this.timesTxt.color = left > 0 ? "#b8bfc9" : COLOR_RED;
    this.coinAddBtn.visible = canHaveMoreAttempts(offer.copy.mapId);
    this.cleanBtn.visible = isPassed;
    this.cleanBtn.disabled = this.coinChallengeBtn.disabled = left <= 0;
    // Without material the fee counts from the challenges: with 3 challenges and 2 left, one is
    // spent and getNum is asked for the next after 1 of 3.
    this.cleanTxt.text = isPassed && left > 0 ? `${offer.fee}绑元` : "";
    this.light.visible = left > 0;
    if (left > 0) this.light.play();
    else this.light.stop();
  }

  private addTimes(): void {
    if (this.offer) offerMoreAttempts(this.offer.copy.mapId, this.offer.copy.buys);
  }
}
