/*
 * Shows what a privilege gives at the player's SVIP level and at a higher one, and sells an
 * attempt or leads to the levels or payments. setOpenParam picks the drawing by kind; each drawing
 * goes through showLevels or showTop, and fit then sets the height by what they left visible. The
 * drawings share min, goesUp and MoneyBox.visible, which have to be set before setButton and
 * showTop read them. After a purchase, UPDATE_PRIVILEGE makes updated draw the new numbers.
 */
import { GlobalData } from "../../base/GlobalData";
import type { FontClip } from "../../engine/text/FontClip";
import type { Image } from "../../engine/ui/Image";
import { Channel } from "../../net/Channel";
import { COLOR_WHITE, getColorByQuality } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { vipWindow } from "../common/vip";
import { DataCfg } from "../config/DataCfg";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { styleText } from "../itemTip/comp/TipPart";
import { INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { buySweep } from "../vip/messages";
import { vipNewFacts } from "../vip_new/facts";
import { VipTimesAlertUI } from "./ui/VipTimesAlertUI";

/** The privileges with a drawing of their own; all others are attempts that can be bought. */
const Kind = { bagCells: 2, coffins: 8, elixirs: 13, sweeps: 68, redPackets: 111, summons: 112 } as const;
/**
 * A kind listed here isn't redrawn by updated, and setDate is not used for it.
 */
const OWN_DRAWING: readonly number[] = [Kind.bagCells, Kind.coffins, Kind.elixirs, Kind.redPackets, Kind.summons];
/** The windows that would lie over the levels, by privilege, and over the payments. */
const OPENERS: Readonly<Record<number, number>> = { [Kind.coffins]: 81, [Kind.summons]: 2409 };
const SWEEPS = 133;
/** Who has never paid is shown a better offer there. */
const RECHARGE = 111;
const ELIXIRS_BY_LEVEL = 50001;
const LAST_LIGHT = 4;
const LOCK_MS = 3000;
const [WITH_BUTTON, WITH_LINE, LEVELS_ONLY] = [624, 480, 408];
const LIMIT = getColorByQuality(5);

const countText = (label: string, count: number): string =>
  `${label}<span style='color:#0ECF09;font-size: 24px'>${count}</span>次`;

/** Says how much more of something the next SVIP level gives each day, and leads there or sells one more attempt. */
export class VipTimesAlert extends VipTimesAlertUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private kind = 0;
  /**
   * The lowest level that has the privilege. Null counts as not reached, which sends the button to
   * the window of the levels.
   */
  private min: number | null = null;
  private max: number | null = null;
  private mapId = 0;
  /**
   * Set when the day's sweeps are used up below the top level, so that the button leads to the
   * payments instead of buying.
   */
  private goesUp = false;

  private get level(): number {
    return vipFacts.vipLevel();
  }

  protected override initialize(): void {
    super.initialize();
    styleText(this.tipsTxt, "#b8bfc9", 24);
    for (const text of [this.curTxt, this.nextTxt, this.maxTxt]) styleText(text, "#e3d483", 24);
    for (const text of [this.tipsTxt, this.curTxt, this.nextTxt, this.maxTxt]) text.style.align = "center";
    this.costImg.skin = getIconById(INGOT, true);
    this.light.pos(0, -9).scale(1.08, 1);
    this.light.mouseEnabled = false;
    this.buyBtn.addChild(this.light);
    this.buyBtn.on("click", this, this.buyHandler);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_PRIVILEGE", this, this.updated);
  }

  protected override setOpenParam(kind: number | null): void {
    if (kind === null) return;
    this.kind = kind;
    // The same dialog can be given another kind, so whatever the last one left behind is cleared
    // before drawing: the goal of the button, the light and the lock.
    this.goesUp = false;
    this.maxLimit.visible = false;
    this.setLight(false);
    this.unlock();
    this.txtTitle.text = kind === Kind.redPackets ? "红包次数" : "提升特权";
    [this.min, this.max] = PrivilegeCfg.instance.getMinLvMaxLvByType(kind);
    this.btnBox.visible = kind !== Kind.coffins && kind !== Kind.elixirs;
    if (kind === Kind.bagCells) this.addBagGrids();
    else if (kind === Kind.coffins) this.honmeBossReward("每日可额外开启");
    else if (kind === Kind.redPackets) this.honmeBossReward("每日可开启红包");
    else if (kind === Kind.elixirs) this.xianDanCount();
    else if (kind === Kind.summons) this.setFengyaoData();
    else this.setDate();
    // Comes last, as the drawings above decide which boxes are visible.
    this.fit();
  }

  private updated(): void {
    // The answer to a purchase ends the lock early, for kinds with their own drawing too.
    this.unlock();
    if (!OWN_DRAWING.includes(this.kind)) this.setDate();
    this.fit();
  }

  /** As high as what there is to say and to tap. */
  private fit(): void {
    const hasLine = this.MoneyBox.visible || this.maxLimit.visible;
    this.height = this.btnBox.visible ? WITH_BUTTON : hasLine ? WITH_LINE : LEVELS_ONLY;
  }

  // ---- what each kind gives

  private addBagGrids(): void {
    const cfg = PrivilegeCfg.instance;
    const cellsAt = (level: number): number => this.countAt(level);
    const [level, highest] = [this.level, cfg.getVipMaxLevel()];
    const cells = level === 0 ? 0 : cellsAt(level);
    let next = level + 1;
    // Skips levels that add nothing: with 10 cells at levels 1 and 2 and 20 at level 3, a player
    // at level 1 is shown level 3. The highest level ends the search even if it gives no more.
    while (cellsAt(next) === cells && next < highest) next++;
    // Replaces what PrivilegeCfg gave, so that isBelowMin holds and the button opens the window of
    // the levels rather than buying.
    this.min = null;
    this.MoneyBox.visible = false;
    if (level >= highest) {
      this.showTop(`装备背包增加${cells}格`);
      return;
    }
    this.showLevels(next, `装备背包增加${cells}格`, `装备背包增加${cellsAt(next)}格`);
    this.tipsTxt.innerHTML = `提升至<span style='color:rgb(14,207,9)'>SVIP${next}</span>可以增加背包容量`;
    this.setButton("前往购买");
  }

  private honmeBossReward(label: string): void {
    this.MoneyBox.visible = false;
    const now = countText(label, this.countAt(this.level));
    if (!this.isBelowTop()) {
      this.showTop(now);
      return;
    }
    const next = this.nextLevel();
    this.showLevels(next, now, countText(label, this.countAt(next)));
    this.setGoal(next, "可以增加开启次数");
    this.btnBox.visible = true;
    // For coffins setOpenParam has hidden the button box, and this call can bring it back; at the
    // top the return above leaves it hidden.
    this.setButton("前往提升");
  }

  /**
   * The counts come from the elixir steps and not from the privilege table. setButton isn't called
   * here, so the button box stays hidden as setOpenParam left it.
   */
  private xianDanCount(): void {
    const steps = elixirSteps();
    const [now, step] = this.getNode(steps);
    this.min = steps[0]?.[0] ?? null;
    this.MoneyBox.visible = false;
    const text = countText("每日可额外服用", now);
    if (!step) {
      this.showTop(text);
      return;
    }
    this.showLevels(step[0], text, countText("每日可额外服用", step[1]));
    this.setGoal(step[0], "可以增加服用数量");
  }

  /** What the level gives, and the first step above it. */
  private getNode(steps: readonly Step[]): readonly [now: number, next: Step | null] {
    // Relies on steps in ascending order of level. With steps at 1, 5 and 10 giving 1, 2 and 3,
    // level 3 yields 1 and the step at 5, level 0 yields 0 and the step at 1, and level 10 yields
    // 3 and null.
    const next = steps.findIndex(([level]) => level > this.level);
    if (next < 0) return [steps.at(-1)?.[1] ?? 0, null];
    return [steps[next - 1]?.[1] ?? 0, steps[next] ?? null];
  }

  private setFengyaoData(): void {
    this.MoneyBox.visible = false;
    // There are two states: below the lowest level the dialog promises one summon instead of none,
    // and from there on, or without a known minimum, it shows the top.
    if (this.min === null || this.level >= this.min) {
      this.showTop(countText("每日可召唤", this.countAt(this.level)));
      return;
    }
    this.showLevels(this.min, countText("每日可召唤", 0), countText("每日可召唤", 1));
    this.setGoal(this.min, "可以增加召唤次数");
    this.setButton("前往提升");
  }

  /** Attempts that are sold: so many a day, each at its price. */
  private setDate(): void {
    // Nothing of the kind that the dialog has shown before may be sold.
    const [, bought, mapId] = vipFacts.getPrivilegeInfoById(this.kind) ?? [this.kind, 0, 0];
    const { level } = this;
    const sellsNow = this.min !== null && level >= this.min;
    const allowed = this.countAt(level);
    const now = countText("每日可购", allowed);
    this.mapId = mapId;
    this.goesUp = false;
    // Has to be set before showTop, which hides the button box and shows maxLimit when nothing is
    // sold.
    this.MoneyBox.visible = sellsNow;
    // Comes before showTop as well, since setButton can make the button box visible again.
    this.setButton(sellsNow ? (this.kind === Kind.sweeps ? "购买次数" : "购买门票") : "前往提升");
    this.setRedDot(bought, allowed);
    if (this.isBelowTop()) {
      const next = this.nextLevel();
      this.showLevels(next, now, countText("每日可购", this.countAt(next)));
      this.setGoal(next, "可以增加购买次数");
      this.showPrice(bought, allowed, next);
      if (sellsNow && bought === allowed && this.kind === Kind.sweeps) {
        // Set before setButton, because target reads it to check the payment window instead of
        // that of the levels.
        this.goesUp = true;
        this.MoneyBox.visible = false;
        this.setButton("前往提升");
      }
    } else {
      this.showTop(now);
      this.showPrice(bought, allowed, level);
    }
  }

  private showPrice(bought: number, allowed: number, priceLevel: number): void {
    const prices = PrivilegeCfg.instance.getCostByLevel(priceLevel, this.kind)?.[1];
    // The index is the number already bought: with prices 50, 100 and 150, one purchase shows 100,
    // and five show the last price, 150. Without a price list, or with more bought than allowed,
    // the old text stays.
    if (prices && bought <= allowed) this.costTxt.text = `${(prices[bought] ?? prices.at(-1))?.[1] ?? 0}`;
    this.boughtTxt.text = `${bought}/${allowed}`;
    this.boughtTxt.color = bought === allowed ? LIMIT : COLOR_WHITE;
  }

  /** The button shines when one more can be bought and paid. */
  private setRedDot(bought: number, allowed: number): void {
    const price = this.getConsume(bought);
    this.setLight(price !== null && bought < allowed && PlayerModel.instance.ingot >= price);
  }

  /** What the purchase after so many costs: its own price, or that of the last one before it. */
  private getConsume(bought: number): number | null {
    const prices = PrivilegeCfg.instance.getCostByLevel(this.level, this.kind)?.[1] ?? [];
    // slice stops at the end of the list, so with prices 50, 100 and 150 one purchase gives 100
    // and five give 150. An empty list gives null, which keeps the light off.
    return prices.slice(0, bought + 1).at(-1)?.[1] ?? null;
  }

  // ---- levels

  private countAt(level: number): number {
    // A level without an entry for the kind counts as 0.
    return PrivilegeCfg.instance.getVipInfoByLevel(level, this.kind)?.[1] ?? 0;
  }

  private isBelowTop(): boolean {
    return this.max !== null && this.level < this.max;
  }

  private nextLevel(): number {
    // Below the lowest level that has the privilege, that level is the goal, however many levels
    // lie between.
    if (this.min !== null && this.level < this.min) return this.min;
    return PrivilegeCfg.instance.getNextLevel(this.level, this.kind) ?? this.level;
  }

  private setGoal(next: number, ending: string): void {
    this.tipsTxt.innerHTML = `提升至<span style='color:#ffd592;font-size: 24px;'>SVIP${next}</span>${ending}`;
  }

  private showLevels(next: number, now: string, then: string): void {
    this.upBox.visible = true;
    this.maxBox.visible = this.maxLimit.visible = false;
    this.setSVIPandVIP(this.curClip, this.curClipBg, this.level);
    this.setSVIPandVIP(this.nextClip, this.nextClipBg, next);
    this.curTxt.innerHTML = now;
    this.nextTxt.innerHTML = then;
  }

  private showTop(now: string): void {
    this.upBox.visible = false;
    this.maxBox.visible = true;
    this.tipsTxt.innerHTML = "";
    this.setSVIPandVIP(this.maxClip, this.maxClipBg, this.level);
    this.maxTxt.innerHTML = now;
    this.maxLimit.visible = !this.MoneyBox.visible;
    // Without a sale there is nothing to tap at the top. Attempts on sale keep their button.
    if (!this.MoneyBox.visible) this.btnBox.visible = false;
  }

  private setSVIPandVIP(digits: FontClip, badge: Image, level: number): void {
    // Level 0 has no SVIP badge: it gets the VIP pictures and the number from vipNewFacts, moved
    // to fit them.
    const isPaid = level >= 1;
    badge.skin = isPaid ? "common/image_common_svip.png" : "common/image_common_vip.png";
    badge.x = isPaid ? 20 : 37;
    digits.skin = isPaid ? "common/img_SVIP_shuzi.png" : "common/img_VIP_shuzi.png";
    digits.x = isPaid ? 116 : 81;
    digits.value = `${isPaid ? level : vipNewFacts.vipLevel()}`;
  }

  // ---- the button

  private setButton(label: string): void {
    this.buyBtn.label = label;
    // The label steers the code: one that begins with 前往 leads to a window, and the button hides
    // if that can't be opened. Any other label sells and stays visible, so a new wording has to
    // keep this beginning.
    const leadsTo = label.startsWith("前往") ? this.target() : 0;
    this.btnBox.visible = leadsTo === 0 || WindowManager.instance.canOpen(leadsTo);
  }

  /** Where the levels are shown, or raised at once. */
  private target(): number {
    const isRaisedAtOnce = this.goesUp || this.kind === Kind.redPackets;
    // Has to agree with buyHandler, or setButton would check another window than the one a tap
    // opens.
    return isRaisedAtOnce && !this.isBelowMin() ? RECHARGE : vipWindow();
  }

  private isBelowMin(): boolean {
    return this.min === null || this.level < this.min;
  }

  private buyHandler(): void {
    // The minimum is tested first, so red packets below it lead to the levels and not to the
    // payments, just as in target.
    if (this.isBelowMin() || this.kind === Kind.coffins || this.kind === Kind.summons) {
      this.leave(vipWindow(), OPENERS[this.kind]);
    } else if (this.kind === Kind.redPackets || this.goesUp) this.jumpUp();
    else {
      // A second tap would pay twice.
      this.buyBtn.disabled = true;
      // The button opens again after three seconds if no UPDATE_PRIVILEGE has come by then.
      this.timerOnce(LOCK_MS, this, this.unlock);
      // Sweeps have a message of their own; other attempts are bought by the type of the scene
      // that setDate stored in mapId.
      if (this.kind === Kind.sweeps) Channel.instance.publish(buySweep);
      else DungeonCtrl.instance.buyTimes(SceneCfg.instance.getSceneType(this.mapId));
    }
  }

  private jumpUp(): void {
    this.leave(RECHARGE, this.kind === Kind.sweeps ? SWEEPS : 0);
  }

  private leave(windowId: number, opener = 0): void {
    WindowManager.instance.open(windowId);
    // Kinds without an entry in OPENERS pass undefined, which becomes 0 and closes nothing.
    if (opener) WindowManager.instance.close(opener);
    this.close();
  }

  private unlock(): void {
    // Without this an old timer could end a later lock: unlocked after one second and tapped again
    // at once, the button would open two seconds into the new lock.
    this.clearTimer(this, this.unlock);
    this.buyBtn.disabled = false;
  }

  private setLight(isLit: boolean): void {
    this.light.visible = isLit;
    if (isLit) this.light.play();
    else this.light.stop();
  }
}

type Step = readonly [level: number, count: number];

/**
 * Turns the flat list into pairs: [1, 1, 5, 2, 10, 3] becomes [1, 1], [5, 2] and [10, 3]. A last
 * level without a count gets 0, and a missing row gives no steps, which is drawn as the top with
 * 0.
 */
function elixirSteps(): Step[] {
  const numbers = DataCfg.getCfgById("blend", ELIXIRS_BY_LEVEL)?.numbers ?? [];
  return numbers.flatMap((level, i) => (i % 2 === 0 ? [[level, numbers[i + 1] ?? 0] as const] : []));
}
