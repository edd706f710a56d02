/*
 * Runs the button by which the player takes on the companion's form. Scene, function and companion
 * events go through skillUnLock, which settles visibility, lock and waiting text and then
 * refreshes the energy; energy events enter at that second step. A tap hands the skill to the
 * role's SkillComponent, and the changed end time later starts the cooldown and, on artefact maps,
 * an effect.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { SkillComponent } from "../../game/roles/SkillComponent";
import { SceneModel } from "../../game/scene/SceneModel";
import { CustomClip } from "../common/CustomClip";
import { ScenePsychicArtifactCfg } from "../config/psychicTables";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { GuideModel } from "../guide/GuideModel";
import { LayerManager } from "../layer/LayerManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { tonglingFacts } from "../tongling/facts";
import { CDDown } from "../widgets/CDDown";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { MainCtrl } from "./MainCtrl";
import { CompanionSkillUI } from "./ui/CompanionSkillUI";

const COMPANION = 16888;
/** Where the skill never shows, where everybody may try it, and where artefacts are won with it. */
const WITHOUT = [15, 60];
const TRIAL = 45;
const ARTEFACTS = 59;
/** The maps on which the tutorial explains it. */
const LESSONS = [2031, 2032];
const LESSON = "117";

const [NOT_REACHED, CLAIMABLE] = [0, 1];
const RADIUS = 46;
const SHADE = "#000000";
const DAYS = ["今日", "明日", "两日后"];

/** Turns the player into his spirit companion, once its energy is full. */
export class CompanionSkill extends CompanionSkillUI {
  private energy: ProgressBarCtrl | null = null;
  private readonly coolDown = new CDDown(RADIUS, SHADE);

  protected override initialize(): void {
    super.initialize();
    this.energy = ProgressBarCtrl.createProgressBar(this.energyImg, this.energyImg.width);
    this.coolDown.alpha = 0.6;
    this.coolDownBox.addChild(this.coolDown);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["SCENE_ENTER", "FUNC_OPEN_UPDATE", "PSYCHIC_INFO"] as const) {
      this.addAutoListener(dispatcher, event, this, this.skillUnLock);
    }
    this.addAutoListener(dispatcher, "PLAYER_TONGLING_ENERGY_UPDATE", this, this.onTonglingEnergyUpdate);
    this.addAutoListener(dispatcher, "PLAYER_TONGLING_EndTime_UPDATE", this, this.onTonglingChanged);
    this.addAutoListener(this.btnSkill, "click", this, this.onTonglingChangeSkill);
  }

  override onOpened(): void {
    super.onOpened();
    this.skillUnLock();
  }

  /**
   * The guide keeps its own registration of the button, so it is withdrawn along with the
   * listeners.
   */
  protected override removeListeners(): void {
    super.removeListeners();
    GuideModel.instance.removeUINew(LESSON);
  }

  private get isTrial(): boolean {
    return MainCtrl.instance.sceneType === TRIAL;
  }

  /**
   * Each task must be past claimable: states 2 and 2 unlock the skill, 2 and 1 do not. Without a
   * companion the optional chain gives undefined, which counts as locked; an empty task list
   * counts as unlocked.
   */
  private get isLocked(): boolean {
    return !this.isTrial && !tonglingFacts.companion()?.unlockTasks.every(({ state }) => state > CLAIMABLE);
  }

  /** Says when the next of the companion's tasks is due. */
  private skillUnLock(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(COMPANION);
    this.visible = !WITHOUT.includes(MainCtrl.instance.sceneType) && (isOpen || this.isTrial);
    // The first task not yet past claimable decides both text and red point, so the order of
    // unlockTasks matters.
    const next = tonglingFacts.companion()?.unlockTasks.find(({ state }) => state <= CLAIMABLE);
    const days = next?.state === NOT_REACHED ? next.need - next.progress : 0;
    // With need 3 and progress 1 two days remain, which reads 两日后可领. Three days lie beyond the
    // table and become 3日后可领; a claimable task has 0 days and reads 今日可领.
    this.txtPsySkillDesc.text = next && !this.isTrial ? `${DAYS[days] ?? `${days}日后`}可领` : "";
    this.RPPsySkill.visible = next?.state === CLAIMABLE;
    this.skillLock.visible = this.isLocked;
    this.onTonglingEnergyUpdate();
  }

  private onTonglingEnergyUpdate(): void {
    const { currentTonglingEnergy: energy, maxTonglingEnergy: full } = PlayerModel.instance;
    // The test for full > 0 keeps an energy of 0 out of 0 from counting as ready.
    const isReady = !this.isLocked && full > 0 && energy >= full;
    this.energy?.setProgress(energy, full);
    // Withdrawn on each update and registered again below if the skill is ready, so the hint does
    // not stay on a button that cannot be used.
    GuideModel.instance.removeUINew(LESSON);
    if (!isReady) {
      this.removeEffect("activeEffAAAAA");
      return;
    }
    this.addEffect("activeEffAAAAA", "fireRound", this.btnSkill).pos(-45, -50).scale(0.8, 0.8).mouseEnabled = false;
    const [mapId, , , level] = SceneModel.instance.enterScene ?? [];
    if (LESSONS.includes(mapId ?? 0) && level === 1) GuideModel.instance.registeUINew(LESSON, this.btnSkill);
  }

  /**
   * While locked, a tap opens the companion instead. A player already transformed, or without a
   * role, gets no reaction; too little energy brings a notice.
   */
  private onTonglingChangeSkill(): void {
    const player = PlayerModel.instance;
    const role = GameCenter.instance.getMyRole();
    if (this.isLocked) tonglingFacts.companion()?.open();
    else if (!role || this.form > 0) return;
    else if (player.currentTonglingEnergy >= player.maxTonglingEnergy) {
      const skill = role.getComponent(SkillComponent);
      // The skill is not cast here: its id is left with the component, which belongs to the role.
      if (skill) skill.changeTonglingSkillID = player.tonglingChangeSkillID;
    } else SystemNoticeManager.instance.addNotice("当前通灵值不足，无法使用通灵技能！", true);
  }

  /** The companion whose form the player has taken; 0 for none. */
  private get form(): number {
    return GameCenter.instance.getMyRole()?.property.get("psychicId") ?? 0;
  }

  private onTonglingChanged(): void {
    const { tonglingEndtime } = PlayerModel.instance;
    // Set before the checks below, so the cooldown follows the end time on other maps and without
    // a form too.
    this.coolDown.setEndtime(tonglingEndtime);
    const { form } = this;
    if (tonglingEndtime <= 0 || form <= 0 || MainCtrl.instance.sceneType !== ARTEFACTS) return;
    // The map's row names two companions: psychic matches the weakening effect, psychicRes the
    // furious one. Any other form shows nothing.
    const row = ScenePsychicArtifactCfg.instance.getCfgByMap(MainCtrl.instance.mapId);
    if (row?.psychic === form) this.tonglingShow("bigxunruo");
    else if (row?.psychicRes === form) this.tonglingShow("bigkuangbao");
  }

  /** The artefact grows weaker, or furious, at the sight of the companion. */
  private tonglingShow(effect: string): void {
    const clip = CustomClip.createClip(effect, null, true, false);
    // No reference to the clip is kept here, so its removal is left to the clip itself.
    clip.autoRemove = true;
    LayerManager.instance.addToEffectLayer(clip);
  }
}
