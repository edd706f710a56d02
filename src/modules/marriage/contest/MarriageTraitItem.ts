/*
 * Shows one trial as a list row and sends the couple's wish to fight or sweep it to MarriageCtrl.
 * A row is fed through setData with a kind, reads that kind's record from MarriageModel and its
 * boss from the config tables. The click handlers are bound once and look up the kind at the
 * moment of the click, so a row given other data acts for the new kind.
 */
import { getMonsterIconByID, setHeadIconMask } from "../../common/heads";
import { formatItemData } from "../../common/items";
import { numToUpperCase } from "../../common/numbers";
import { MonsterCfg } from "../../config/MonsterCfg";
import { MonsterResCfg } from "../../config/MonsterResCfg";
import { SceneMarriageTraitCfg } from "../../config/SceneMarriageTraitCfg";
import { WindowManager } from "../../core/WindowManager";
import { ProgressBarCtrl } from "../../widgets/ProgressBarCtrl";
import { MarriageCtrl } from "../MarriageCtrl";
import { MarriageModel } from "../MarriageModel";
import { MarriageTraitItemUI } from "./ui/MarriageTraitItemUI";

const REWARDS = 1024;
const ALL = 100;

/** One of the couple's trials, by its kind: its boss, and the least that was left of it. */
export class MarriageTraitItem extends MarriageTraitItemUI {
  private life!: ProgressBarCtrl;

  protected override initialize(): void {
    super.initialize();
    this.life = ProgressBarCtrl.createProgressBar(this.progressBar, this.progressBar.width);
    setHeadIconMask(this.bossIconImg, 52, 52, 50);
    this.atkBtn.on("click", this, () => this.asCouple((kind) => MarriageCtrl.instance.enterTrial(kind)));
    this.mopupBtn.on("click", this, () => this.asCouple((kind) => MarriageCtrl.instance.sweepTrial(kind)));
    this.tipAwardImg.on("click", this, this.showRewards);
  }

  private get level(): number {
    return MarriageModel.instance.Trait_getByid(this.data ?? 0)?.[2] ?? 1;
  }

  override setData(kind: number | null): void {
    // The level getter reads this.data, so the kind has to be stored before the lines below ask
    // for the level.
    super.setData(kind);
    if (!kind) return;
    // Without a record the boss counts as full and no tries are left, which disables both buttons.
    const [, life = 1, , topped = 0, left = 0] = MarriageModel.instance.Trait_getByid(kind) ?? [];
    const occ = SceneMarriageTraitCfg.instance.getCfgByID(kind, this.level)?.occ ?? 0;
    const name = MonsterCfg.instance.getCfgById(occ)?.name ?? "";
    this.sceneNameTxt.text = topped === 1 ? "试炼圆满" : `第${numToUpperCase(this.level)}重试炼`;
    this.nameTxt.text = name;
    this.bossIconImg.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(occ)?.icon ?? 0);
    this.life.value = life;
    // Rounding up keeps a sliver of life from reading as 0%: 0.001 gives 1%.
    this.hpTxt.text = `${Math.ceil(life * ALL)}%`;
    this.leftTxt.text = `今日剩余次数：${left}`;
    // At level 1 with full life and no topping there is nothing to sweep, even with tries left.
    const hasRecord = life < 1 || topped === 1 || this.level > 1;
    this.atkBtn.disabled = left <= 0;
    this.mopupBtn.disabled = left <= 0 || !hasRecord;
  }

  /** What it brings to take all of the boss's life. */
  private showRewards(): void {
    const award = SceneMarriageTraitCfg.instance.getAwardCfg(this.level, ALL)?.award ?? [];
    WindowManager.instance.open(REWARDS, [formatItemData(award), "奖励"]);
  }

  private asCouple(go: (kind: number) => void): void {
    if (this.data && MarriageModel.instance.checkMarriage()[0]) go(this.data);
  }
}
