/*
 * Shows the life, state and jump countdown of one boss. updateProgress takes the current copy,
 * resets the panel through meet when the boss id changes, and then hands the boss's role to the
 * follower, whose reports arrive in showLife and move the bar. The state text comes by event and
 * the countdown by a timer of one second; removing the listeners also ends the timer, the bar and
 * the following.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { SceneModel } from "../../game/scene/SceneModel";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { MonsterCfg } from "../config/MonsterCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { LayerBar } from "../targetBar/LayerBar";
import { LifeFollower } from "../targetBar/LifeFollower";
import type { LayerLook } from "../targetBar/lifeLayers";
import { FivewalkModel } from "./FivewalkModel";
import { type CopyInfo, NO_EFFECT } from "./messages";
import { FivewalkCopyHpItemUI } from "./ui/FivewalkCopyHpItemUI";

const [LAYERS, SECOND] = [20, 1000];
const LOOK: LayerLook = { path: "zhujiemian/pro_zhandou_xuetiao", colours: [1, 2, 3, 4, 5] };

/** How the fight with the realm's lord goes. */
export class HealthCom extends FivewalkCopyHpItemUI {
  private bossId = 0;
  /**
   * True until the first share after a change of boss has been shown. It tells the bar that this
   * share does not continue the one before.
   */
  private isNew = true;
  private bar!: LayerBar;
  private readonly life = new LifeFollower((share) => this.showLife(share));

  protected override initialize(): void {
    super.initialize();
    const { bossProgressUp: up, bossProgressUnder: under, bossProgressInter: trail, bossBloodNum: count } = this;
    this.bar = new LayerBar({ up, under, trail, count }, LOOK, () => {});
    setHeadIconMask(this.monsterIconIMG, 40, 40, 39);
    this.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_UPDATE_BUFF", this, this.showState);
    this.timerLoop(SECOND, this, this.showJump);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showJump);
    this.bar.stop();
    this.life.follow(null);
    super.removeListeners();
  }

  /** Nothing when the fight is over. */
  updateProgress(copy: CopyInfo | null): void {
    const bossId = copy?.[0] ?? 0;
    this.visible = bossId > 0;
    // A null copy counts as boss 0, so the end of a fight also passes through meet. The same boss
    // met again later therefore starts as new.
    if (bossId !== this.bossId) this.meet(bossId);
    // Looked up on each update, even for the same boss, because its role may be absent at first; a
    // later update then finds it.
    const record = SceneModel.instance.monsters.find(([, occ]) => occ === bossId);
    this.life.follow(record ? (GameCenter.instance.getRole(record[0]) ?? null) : null);
    // Called directly so that the countdown does not wait for the next tick.
    this.showJump();
  }

  private meet(bossId: number): void {
    this.bossId = bossId;
    this.isNew = true;
    this.buffTex.text = "";
    this.life.follow(null);
    const row = MonsterCfg.instance.getCfgById(bossId);
    if (!row) return;
    this.nameTxt.text = `Lv.${row.level} ${row.name}`;
    this.monsterIconIMG.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(bossId)?.icon ?? 0);
  }

  private showLife(share: number): void {
    this.bar.show(share, LAYERS, this.isNew);
    this.isNew = false;
    // Rounded up, so a share of 0.001 still reads 1% and 0% appears only when no life is left.
    this.hpPercent.text = `${Math.ceil(share * 100)}%`;
  }

  /** What has no effect leaves him as he is. */
  private showState(type: number): void {
    if (type !== NO_EFFECT) this.buffTex.text = FivewalkModel.instance.getBuff();
  }

  private showJump(): void {
    // Both times are in milliseconds: 4200 left reads 5 seconds, and the box disappears once the
    // difference reaches 0.
    const left = Math.ceil((FivewalkModel.instance.jumpTime - GlobalData.serverTime) / SECOND);
    this.jumpBox.visible = left > 0;
    this.jumpTex.text = `${left}秒内击败可跳层`;
  }
}
