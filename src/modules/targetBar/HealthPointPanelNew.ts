/*
 * Follows one role at a time and shows its life in one of three forms: player, ordinary monster or
 * boss with layers. Opening the bar with an id leads through setOpenParam to follow, which listens
 * to the role's life; each change goes to the bar of the current type. While the boss bar is
 * settling, a new target waits in nextId and is taken up by settled or targetLeft. With no next
 * target, the panel closes once the life is 0 or the role is gone.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossDungeonFacts } from "../bossDungeon/facts";
import { getMonsterIconByID, setHeadIcon, setHeadIconMask } from "../common/heads";
import { MonsterCfg } from "../config/MonsterCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { CHALLENGE_MAP } from "../jiumentidu/governors";
import { leftTopState } from "../main/leftTopState";
import { BossSigns } from "./BossSigns";
import { One_line_H, POS_No_btn } from "./barPlace";
import { LayerBar } from "./LayerBar";
import type { LayerLook } from "./lifeLayers";
import { shownTarget } from "./shownTarget";
import { TwinBar } from "./TwinBar";
import { HealthPointPanelNewUI } from "./ui/HealthPointPanelNewUI";
import { ZDSixKarmaBossRankComp } from "./ZDSixKarmaBossRankComp";

/**
 * Together with MONSTER the values of type below a boss; anything above 0 is a boss kind from the
 * monster table.
 */
const PLAYER = -1;
const MONSTER = 0;
/** Scenes that show the life of their targets in another way. */
const WITHOUT_BAR = [38, 24, 32, 46, 62];
const BELOW_HEAD = 150;
/** The names of entries hang into the next row. */
const BELOW_ENTRIES = 176;
const UNDER_NEIGHBOURS = -1;
/** Where players of the six paths fight for the first place against generals. */
const GENERALS = 70;
const RANKING_SCALE = 0.8;
/** Maps whose bosses belong to somebody: a panel of their own shows both lives. */
const OWNED_MAPS = [2121, 2351, 2372];
const OWNED_BOSS = 900914;
const BELOW_OWNED_BOSS = 184;

/** The life of the boss or the player that the own role fights. */
export class HealthPointPanelNew extends HealthPointPanelNewUI {
  static readonly POS_No_btn = POS_No_btn;
  static readonly One_line_H = One_line_H;

  /** The last monster whose life was shown. */
  static get occId(): number {
    return shownTarget.occ;
  }

  static set occId(occ: number) {
    shownTarget.occ = occ;
  }

  override layer = 1;
  override closeByOthers = false;
  override needOpenOrCloseAnim = false;
  /**
   * Read once, in initialize, to build the boss bar; a subclass changes the pictures by overriding
   * it.
   */
  protected readonly look: LayerLook = { path: "zhujiemian/pro_zhandou_xuetiao", colours: [1, 2, 3, 4, 5] };
  /**
   * Null while nobody is followed; the getters and checks below then count the life as 0.
   */
  private target: Role | null = null;
  /** Whom the role fights meanwhile, while the bar still settles. */
  private nextId = 0;
  private type = MONSTER;
  private layers = 1;
  private isFirstShow = true;
  private readonly bars = new Map<number, TwinBar>();
  /**
   * Made at the first need and kept, since just one scene shows it.
   */
  private ranking: ZDSixKarmaBossRankComp | null = null;
  private boss!: LayerBar;
  private signs!: BossSigns;

  /**
   * Relies on the fields being set already: bars is filled and look is read here.
   */
  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.zOrder = UNDER_NEIGHBOURS;
    for (const icon of [this.iconIMG, this.monsterIconIMG]) {
      setHeadIconMask(icon, icon.width / 2, icon.height / 2, icon.width / 2);
    }
    const settled = (): void => this.settled();
    this.bars.set(PLAYER, new TwinBar(this.playerProFact, this.playerProInter, settled));
    this.bars.set(MONSTER, new TwinBar(this.monsterProFact, this.monsterProInter, settled));
    const { bossProgressUp: up, bossProgressUnder: under, bossProgressInter: trail, bossBloodNum: count } = this;
    this.boss = new LayerBar({ up, under, trail, count }, this.look, settled);
    this.signs = new BossSigns(this);
  }

  protected override addListeners(): void {
    super.addListeners();
    // Called by hand once, because the state may have changed before the bar began to listen.
    this.onLeftTopBtnShow(leftTopState.isShowAll, leftTopState.lineNum);
    this.addAutoListener(GlobalData.dispatcher, "ACTION_LEFTTOP_SHOW_ALL_BTN", this, this.onLeftTopBtnShow);
  }

  override onOpened(): void {
    super.onOpened();
    this.zOrder = SceneUtil.currScene === GENERALS ? 0 : UNDER_NEIGHBOURS;
    tellNeighbours();
  }

  protected override removeListeners(): void {
    // Without this the role would go on calling a bar that is closed.
    this.unfollow();
    super.removeListeners();
  }

  protected override onCloseed(): void {
    super.onCloseed();
    // The window manager still takes the bar for open.
    this.callLater(tellNeighbours);
  }

  protected override setOpenParam(target: readonly [id: number, occ: number] | number): void {
    const id = typeof target === "number" ? target : target[0];
    // Noted before the early return, as settled reads it later. Asking for the current target
    // again also drops a waiting one.
    this.nextId = id;
    if (this.boss.isSettling || id === this.target?.id) return;
    this.follow(id);
  }

  protected onLeftTopBtnShow(_isShowAll: boolean, lineNum: number): void {
    // Without entries the offset is 150; two rows give 176 + 2 × One_line_H. The safe area and, if
    // the owned boss panel is open, another 184 are added.
    const offset = lineNum > 0 ? BELOW_ENTRIES + lineNum * One_line_H : BELOW_HEAD;
    const below = WindowManager.instance.isOpened(OWNED_BOSS) ? BELOW_OWNED_BOSS : 0;
    this.top = DeviceInfoManager.getTopSafeValue() + offset + below;
  }

  private follow(id: number): void {
    this.unfollow();
    const role = GameCenter.instance.getRole(id);
    if (!role || !this.judgeCanContinue(role)) {
      // The target is null by now, so closeWhenOver closes the bar, unless another call has
      // meanwhile followed somebody with life left.
      this.callLater(this.closeWhenOver);
      return;
    }
    this.target = role;
    this.isFirstShow = true;
    // Either method sets type, which the visibility and the signs below depend on, so this has to
    // come first.
    if (role.isPlayer()) this.showPlayer(role);
    else this.showMonster(role);
    this.playerHpNode.visible = this.type === PLAYER;
    this.monsterHPNode.visible = this.type === MONSTER;
    this.bossHpNode.visible = this.hpPercent.visible = this.bossBloodNum.visible = this.type > MONSTER;
    this.showSigns(this.signs, this.type);
    role.property.on("hp", this, this.updateProgress);
    role.property.on("destroyed", this, this.targetLeft);
    // Events come with changes only, so the first state is drawn by hand.
    this.updateProgress();
  }

  protected judgeCanContinue(role: Role): boolean {
    return (
      !WITHOUT_BAR.includes(SceneUtil.currScene) &&
      SceneUtil.currSceneId !== CHALLENGE_MAP &&
      !bossDungeonFacts.isShownAsOwner(role.id) &&
      !this.isShownElsewhere(role)
    );
  }

  private isShownElsewhere(role: Role): boolean {
    // A player's occ is no monster id and must not be looked up in the monster table, so 0 stands
    // in for it.
    const occ = role.isPlayer() ? 0 : (role.property.get("occ") ?? 0);
    const isOwned =
      OWNED_MAPS.includes(SceneUtil.currSceneId) && (MonsterCfg.instance.getCfgById(occ)?.bossType ?? 0) > 0;
    if (!isOwned) return false;
    // The boss is noted before his panel is opened, so the panel can find him there.
    bossDungeonFacts.selectLastBoss = occ;
    openIfBuilt(OWNED_BOSS);
    return true;
  }

  protected showSigns(signs: BossSigns, type: number): void {
    signs.show(HealthPointPanelNew.occId, type);
  }

  private unfollow(): void {
    // The listeners are taken off before target is cleared, for afterwards the role could no
    // longer be reached.
    this.target?.property.off("hp", this, this.updateProgress);
    this.target?.property.off("destroyed", this, this.targetLeft);
    this.target = null;
    this.signs.stop();
    for (const bar of [...this.bars.values(), this.boss]) bar.stop();
  }

  private showPlayer({ property }: Role): void {
    this.type = PLAYER;
    this.nameTxt.text = property.get("name") ?? "";
    this.iconIMG.visible = true;
    this.monsterIconIMG.visible = false;
    setHeadIcon(this.iconIMG, property.get("occ") ?? 0, property.get("headIcon") ?? 0, false);
  }

  private showMonster({ property }: Role): void {
    const occ = property.get("occ") ?? 0;
    const row = MonsterResCfg.instance.getCfgById(occ);
    // Has to be stored before follow calls showSigns, which reads it from there.
    HealthPointPanelNew.occId = occ;
    this.showRanking(occ);
    this.type = row?.kind ?? MONSTER;
    // A missing row, or one with 0 layers, counts as a single layer.
    this.layers = Math.max(1, row?.lifeLayers ?? 1);
    this.nameTxt.text = `Lv.${property.get("level") ?? 1}  ${row?.name ?? ""}`;
    this.iconIMG.visible = false;
    this.monsterIconIMG.visible = true;
    this.monsterIconIMG.skin = getMonsterIconByID(row?.icon ?? 0);
  }

  private showRanking(occ: number): void {
    if (SceneUtil.currScene === GENERALS) {
      this.ranking ??= this.addChild(ZDSixKarmaBossRankComp.create().pos(230, 90).scale(RANKING_SCALE, RANKING_SCALE));
      this.ranking.bossOcc = occ;
    }
    // Hides a ranking left from an earlier scene.
    if (this.ranking) this.ranking.visible = SceneUtil.currScene === GENERALS;
  }

  private updateProgress(): void {
    const [now, max] = this.target?.property.get("hp") ?? [0, 0];
    // 350 of 400 gives 0.875, shown as 87.50%. Values outside 0 to 1 are cut off, and a maximum of
    // 0 gives 0 instead of a division by zero.
    const share = max > 0 ? Math.min(1, Math.max(0, now / max)) : 0;
    if (this.type > MONSTER) {
      this.hpPercent.text = `${(share * 100).toFixed(2)}%`;
      this.boss.show(share, this.layers, this.isFirstShow);
    } else this.bars.get(this.type)?.show(share, this.isFirstShow);
    // Later changes of the same target are no first showing; follow sets the flag again for the
    // next one.
    this.isFirstShow = false;
    this.checkHP();
  }

  /** Meanwhile the role may have found its next target, which is shown as soon as the last blow has settled. */
  private closeWhenOver(): void {
    // Asked anew, because a new target may have been followed or named since the call was queued.
    if ((this.target?.property.get("hp")?.[0] ?? 0) <= 0 && !this.hasNext) this.close();
  }

  /**
   * The role left the scene, perhaps with life remaining, so its life is not asked for here.
   */
  private targetLeft(): void {
    if (this.hasNext) this.follow(this.nextId);
    else this.close();
  }

  private get hasNext(): boolean {
    // False without a target, so a target that was refused is not tried again and the bar can
    // close.
    return this.target !== null && this.target.id !== this.nextId;
  }

  private settled(): void {
    // A waiting target goes first; otherwise the life is checked, since a fallen one should close
    // the bar.
    if (this.hasNext) this.follow(this.nextId);
    else this.checkHP();
  }

  private checkHP(): void {
    if ((this.target?.property.get("hp")?.[0] ?? 0) <= 0) this.callLater(this.closeWhenOver);
  }
}

/** What stands below the bar moves with it. */
const tellNeighbours = (): void =>
  void GlobalData.dispatcher.event("ACTION_LEFTTOP_SHOW_ALL_BTN", [leftTopState.isShowAll, leftTopState.lineNum]);
