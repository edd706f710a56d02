/*
 * Shows the life of the chosen boss, its owner and any state it is in for a while. follow attaches
 * the panel to the boss's role and unfollow undoes it; boss and owner hold the roles whose
 * listeners are on. Changes of life go to the bars, while dispatcher events refresh the owner and
 * the timed state. The panel closes when the boss is missing, destroyed or out of life.
 */
import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { bossHomeFacts } from "../bossHome/facts";
import { getMonsterIconByID, setHeadIcon, setHeadIconMask } from "../common/heads";
import { isTongXianMeng } from "../common/isTongXianMeng";
import { timeStampToMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { SkyeyeModel } from "../skyeye/SkyeyeModel";
import { LayerBar } from "../targetBar/LayerBar";
import { TwinBar } from "../targetBar/TwinBar";
import { BelongPanelUI } from "./ui/BelongPanelUI";

const [BOSS_BAR, PLAYER_BAR] = [378, 242];
const SKY_EYE = 2372;
const LOOK = { path: "zhujiemian/pro_zhandou_xuetiao", colours: [1, 2, 3, 4, 5] } as const;
const SECOND = 1000;
const [HEAD, OWNER_HEAD] = [36, 30];

/** Of the boss that the role goes for: its life, and who gets what it drops. */
export class BelongPanel extends BelongPanelUI {
  override layer = 1;
  override closeByOthers = false;
  override needOpenOrCloseAnim = false;
  private occ = 0;
  private boss: Role | null = null;
  private owner: Role | null = null;
  private isFirstShow = true;
  /** Blows have fallen while the bar still moved. */
  private isBehind = false;
  private stateEnd = 0;
  private bossBar!: LayerBar;
  private ownerBar!: TwinBar;

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.top = 150;
    this.zOrder = -1;
    setHeadIconMask(this.bossHeadImg, HEAD, HEAD, HEAD);
    setHeadIconMask(this.headImg, OWNER_HEAD, OWNER_HEAD, OWNER_HEAD);
    const { bossProgressUp: up, bossProgressUnder: under, bossProgressInter: trail, bossBloodNum: count } = this;
    // Put off with callLater, so closing or showing anew does not happen inside the bar's own
    // callback.
    const settled = (): void => this.callLater(this.settled);
    this.bossBar = new LayerBar({ up, under, trail, count }, LOOK, settled, BOSS_BAR);
    this.ownerBar = new TwinBar(this.playerProFact, this.playerProInter, () => {}, PLAYER_BAR);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["BOSS_OWN_UPDATE", "PLAYER_TARGET_CHANGE", "BOSS_ATTACK_UPDATE"] as const) {
      // Several of these events in one frame lead to a single updateBelong, since callLater joins
      // repeated calls of one method.
      this.addAutoListener(dispatcher, event, this, () => this.callLater(this.updateBelong));
    }
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateBossState);
    this.addAutoListener(this.btn, "click", this, this.btnHandler);
  }

  override onOpened(): void {
    super.onOpened();
    this.follow();
  }

  /** Another boss is the chosen one. */
  protected override setOpenParam(): void {
    // Without a followed boss there is nothing to switch; the first follow comes from onOpened.
    // The same boss again leaves the bars as they are.
    if (this.boss && this.occ !== BossDungeonModel.instance.selectLastBoss) this.follow();
  }

  protected override removeListeners(): void {
    this.unfollow();
    super.removeListeners();
  }

  private follow(): void {
    // Lets go of the old boss first, or its changes of life would still reach this panel.
    this.unfollow();
    this.occ = BossDungeonModel.instance.selectLastBoss;
    const boss = GameCenter.instance.getRoleByOcc(this.occ);
    // The boss may have no role in the scene at the moment; there is nothing to show then, so the
    // panel closes.
    if (!boss) {
      this.callLater(this.close);
      return;
    }
    this.boss = boss;
    this.isFirstShow = true;
    boss.property.on("hp", this, this.updateBoss);
    boss.property.on("destroyed", this, this.close);
    const row = MonsterResCfg.instance.getCfgById(this.occ);
    this.bossHeadImg.skin = getMonsterIconByID(row?.icon ?? 0);
    this.levelTxt.visible = bossHomeFacts.isOutgrown(this.occ);
    // The level of the living role comes first, then that of the table, then 1.
    this.bossNameTxt.text = `${row?.name ?? ""}    Lv.${boss.property.get("level") ?? row?.level ?? 1}`;
    this.updateBoss();
    this.updateBelong();
    this.updateBossState();
  }

  /**
   * Runs before a new boss is followed and when the listeners go, and also works when no boss is
   * set. The listeners have to come off before boss becomes null, because they are reached through
   * it.
   */
  private unfollow(): void {
    this.boss?.property.off("hp", this, this.updateBoss);
    this.boss?.property.off("destroyed", this, this.close);
    this.boss = null;
    this.followOwner(null);
    this.bossBar.stop();
    this.ownerBar.stop();
    this.stateEnd = 0;
    this.clearTimer(this, this.showState);
  }

  private updateBoss(): void {
    const [now, most] = this.boss?.property.get("hp") ?? [0, 1];
    // Life of 50 out of 200 gives 0.25, shown as 25.00%. The limits keep the bar between empty and
    // full.
    const share = Math.min(1, Math.max(0, now / most));
    this.bossPercentTxt.text = `${(share * 100).toFixed(2)}%`;
    this.isBehind = this.bossBar.isSettling;
    // While the bar still moves, a blow changes the percentage but not the bar. settled calls this
    // again later and reads the life of that moment, so several blows become one movement.
    if (this.isBehind) return;
    const layers = Math.max(1, MonsterResCfg.instance.getCfgById(this.occ)?.lifeLayers ?? 1);
    // The last argument is true for a newly followed boss and at full life, and false for ordinary
    // blows.
    this.bossBar.show(share, layers, this.isFirstShow || share === 1);
    this.isFirstShow = false;
  }

  private settled(): void {
    // The panel waits for the bar to come to rest before it closes at zero life. A boss that is
    // gone counts as zero.
    if ((this.boss?.property.get("hp")?.[0] ?? 0) <= 0) this.close();
    else if (this.isBehind) this.updateBoss();
  }

  // ---- the owner

  private updateBelong(): void {
    if (!this.boss) return;
    const model = BossDungeonModel.instance;
    const ownerId = model.getOwnByBossId(this.occ)?.[1] ?? 0;
    // An id of 0 means no owner. An owner without a role in the scene also becomes null, which
    // hides the owner's box.
    this.followOwner(ownerId > 0 ? (GameCenter.instance.getRole(ownerId) ?? null) : null);
    this.playerBox.visible = this.owner !== null;
    if (!this.owner) return;
    const isOwn = ownerId === PlayerModel.instance.actorId;
    const isFought = model.playerIsMeAttackGuiShu(ownerId);
    // Button and tip take turns: the button shows when the drop belongs to another player whom one
    // is not yet fighting, otherwise the tip tells which of the two cases holds.
    this.btn.visible = !isOwn && !isFought;
    this.tipTxt.visible = !this.btn.visible;
    this.tipTxt.text = isOwn ? "当前归属自己" : "正在抢夺归属";
    this.tipTxt.color = isOwn ? "#50ff28" : "#ff3e3e";
  }

  private followOwner(role: Role | null): void {
    // The same owner again changes nothing, so his listener is not added twice and his bar does
    // not start over.
    if (role === this.owner) return;
    this.owner?.property.off("hp", this, this.updatePlayer);
    this.owner = role;
    if (!role) return;
    const { property } = role;
    this.nameTxt.text = property.get("name") ?? "";
    setHeadIcon(this.headImg, property.get("occ") ?? 0, property.get("headIcon") ?? 0, false);
    property.on("hp", this, this.updatePlayer);
    // owner has to be set by now, because lifeOfOwner reads it.
    this.ownerBar.show(this.lifeOfOwner(), true);
  }

  private lifeOfOwner(): number {
    const [now, most] = this.owner?.property.get("hp") ?? [0, 1];
    return Math.min(1, Math.max(0, now / most));
  }

  private updatePlayer(): void {
    this.ownerBar.show(this.lifeOfOwner(), false);
  }

  /**
   * The checks go from no owner, through a missing id and a member of the same guild, to choosing
   * the target. The sky-eye scene has its own model; elsewhere the chooser of the current scene is
   * used, and a scene without one does nothing.
   */
  private btnHandler(): void {
    const notices = SystemNoticeManager.instance;
    if (!this.owner) notices.addNotice("找不到归属者", true);
    else if (!this.owner.id) console.error("归属者没有id");
    else if (isTongXianMeng(this.owner.id)) notices.addNotice("不可攻击同一帮会玩家", true);
    else if (SceneUtil.currSceneId === SKY_EYE) SkyeyeModel.instance.setSelectTarget(this.owner.id, false);
    else targetChoosers.get(SceneUtil.currScene)?.(this.owner.id, false);
  }

  // ---- the state that it may be in for a while

  private updateBossState(): void {
    const end = DungeonModel.instance.bosses.getBossInfoById(this.occ)?.[2][4] ?? 0;
    // An unchanged end returns at once, so repeated boss updates do not restart the timer.
    if (end === this.stateEnd) return;
    this.stateEnd = end;
    this.clearTimer(this, this.showState);
    // An end that has passed needs no timer; the call below then just shows the name.
    if (end > GlobalData.serverTime) this.timerLoop(SECOND, this, this.showState);
    this.showState();
  }

  /**
   * The state text takes the place of the boss's name while it lasts. The first run after the end
   * brings the name back and stops the timer.
   */
  private showState(): void {
    const isOn = this.stateEnd > GlobalData.serverTime;
    this.bossBuffTextBox.visible = isOn;
    this.bossNameTxt.visible = !isOn;
    if (isOn) this.bossBuffText.text = `状态剩余 ${timeStampToMMSS(this.stateEnd)}`;
    else this.clearTimer(this, this.showState);
  }
}
