/*
 * Carries requests about the spirit companion to the server and its replies into PsychicModel. The
 * pages call the asking methods, which publish a message and change nothing themselves. Replies
 * arrive at the handlers subscribed in setup; these report the code, update the model, and mostly
 * recompute the red points and raise an event for the views. Besides this, changes of energy,
 * scene, role or settings make it try the spirit skill by itself, and it registers the companion's
 * tips, wealth and red points.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { goldNotEnoughAlert } from "../common/costs";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { registerTipModel } from "../item/tipModels";
import { codeDispose, noticeError } from "../notice/noticeError";
import { registerWealth } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { appearanceBag } from "../ride/appearanceBag";
import { enterGrowth, type GrowthCtrl } from "../ride/growth";
import { companion } from "./companion";
import { ARTEFACTS, ENTRY, GOD_SOULS, RANK, SKINS, TALENTS, TASKS } from "./functions";
import * as messages from "./messages";
import { PsychicModel } from "./PsychicModel";

/**
 * The one code of a rank reply that gets the alert about missing gold instead of the usual notice.
 */
const NO_INGOTS = 12012;
/** Of the full energy: a few more kills, and the companion can be called. */
const NEARLY = 0.8;
/** The items of its skins and of its artefacts, which their fifth digit tells apart. */
const SPIRIT_ITEMS = 64;
/**
 * Drops the last three digits and looks at the next one: 41007 gives 41 and then 1, an artefact,
 * while 40007 gives 0, a skin.
 */
const isArtefact = (itemId: number): boolean => Math.floor(itemId / 1000) % 10 === 1;
const [TASK_PAGE, SKIN_PAGE] = [901600, 901601];

/** Speaks with the server about the spirit companion. */
export class PsychicCtrl extends BaseCtrl implements GrowthCtrl {
  static get instance(): PsychicCtrl {
    return BaseCtrl.single(PsychicCtrl);
  }

  readonly system = companion;

  get model(): PsychicModel {
    return PsychicModel.instance;
  }

  /**
   * Subscribes before it publishes, so that the answer to the first request finds its handlers.
   */
  override setup(): void {
    Channel.instance
      .subscribe(messages.psychicInfo, this, this.keep)
      .subscribe(messages.psychicPower, this, this.keepPower)
      .subscribe(messages.rankedUp, this, this.rankedUp)
      .subscribe(messages.skinAdded, this, this.skinAdded)
      .subscribe(messages.skinShown, this, this.skinShown)
      .subscribe(messages.skinRefined, this, this.skinRefined)
      .subscribe(messages.talentRaised, this, this.talentRaised)
      .subscribe(messages.talentsReset, this, this.talentsReset)
      .subscribe(messages.godSoulRaised, this, this.godSoulRaised)
      .subscribe(messages.taskClaimed, this, this.taskClaimed)
      .subscribe(messages.artefactRaised, this, this.artefactRaised)
      .subscribe(messages.formationRaised, this, this.formationRaised);
    // Either event can bring the energy within reach of a cast, so both first fetch the pictures
    // and then try the cast.
    for (const chance of ["PLAYER_TONGLING_ENERGY_UPDATE", "SCENE_ENTER"] as const) {
      GlobalData.dispatcher.on(chance, this, this.fetchForm);
      GlobalData.dispatcher.on(chance, this, this.castByItself);
    }
    // In a new scene the role comes last.
    GlobalData.dispatcher.on("ENTER_ROLE", this, (role) => {
      // Other roles enter too. autoUsePsychic gives up while the player's own role is missing, so
      // the try is repeated when it arrives.
      if (role === GameCenter.instance.getMyRole()) this.castByItself();
    });
    // The player may have just switched on casting by itself while the energy is already full.
    GlobalData.dispatcher.on("SETTING_RES", this, this.castByItself);
    registerTipModel(SPIRIT_ITEMS, (id, itemId) =>
      isArtefact(itemId) ? this.model.getItemWeaponTipInfo(id) : this.model.getItemTipInfo(id),
    );
    // Passed as a function, so the worth is computed when it is asked for and not at setup.
    registerWealth("通灵", () => this.model.getShenjia());
    enterGrowth(this);
    appearanceBag.listen();
    FuncOpenCtrl.instance.registeFuncReq(ENTRY, messages.askPsychic);
    Channel.instance.publish(messages.askPsychic);
  }

  /**
   * Ties each function to its red points. The names must match, letter for letter, those that
   * PsychicModel sets, or a point never lights. Skins have one for each group, named by the same
   * getSkinGroupRpName that checkRPRefine uses.
   */
  override redDotInit(): void {
    const { _cfgSkin } = this.model;
    const groups = _cfgSkin.getGroups().map((group) => this.model.getSkinGroupRpName(SKINS, group));
    const dots: Readonly<Record<number, readonly RedPoint[]>> = {
      [TASKS]: ["psychicTaskRP"],
      [RANK]: ["psychicRankRP1"],
      [SKINS]: groups,
      [TALENTS]: ["psychicTalnetRP"],
      [GOD_SOULS]: ["psychicGodSoulRP"],
      [ARTEFACTS]: ["psychicWeaopnRP"],
    };
    // Object.entries turns the ids into strings, hence the Number below.
    for (const [funcId, names] of Object.entries(dots)) {
      RedPointCtrl.instance.registerFuncIDPropertys(Number(funcId), names);
    }
  }

  /** Leads to the companion, or before it has come to what brings it. */
  Open(): void {
    // Until the first info arrives the task list is empty, which counts as unfinished, so the task
    // page opens.
    BottomTabCtrl.instance.openTabByPanel(this.model.checkTaskFinish() ? SKIN_PAGE : TASK_PAGE);
  }

  // ---- what is asked

  c2sRankPsychic(buysMissing: boolean, isOneKey: boolean): void {
    // The message takes its flags as 1 or 0.
    Channel.instance.publish(messages.rankUp, [buysMissing ? 1 : 0, isOneKey ? 1 : 0]);
  }

  /** Activates a skin or gives it one more star; awakening takes fragments. */
  c2sAddSkinPsychic(showId: number, fragments: readonly number[] = []): void {
    Channel.instance.publish(messages.addSkin, [showId, fragments]);
  }

  c2sRefinePsychic(showId: number, kind: number): void {
    Channel.instance.publish(messages.refineSkin, [showId, kind]);
  }

  c2sUpPsychicTalent(slotId: number): void {
    Channel.instance.publish(messages.raiseTalent, [slotId]);
  }

  c2sResetPsychicTalent(group: number): void {
    Channel.instance.publish(messages.resetTalents, [group]);
  }

  c2sUpGodSoul(crestId: number, slot: number): void {
    Channel.instance.publish(messages.raiseGodSoul, [crestId, slot]);
  }

  c2sPsychicTaskAward(taskId: number): void {
    Channel.instance.publish(messages.claimTask, [taskId]);
  }

  UpPsychicArtifactLv(artefactId: number): void {
    Channel.instance.publish(messages.raiseArtefact, [artefactId]);
  }

  UpPsychicFormationLv(formationId: number): void {
    Channel.instance.publish(messages.raiseFormation, [formationId]);
  }

  // ---- what the pages of ranks and skins ask

  rankRide(isOneKey: boolean): void {
    // The model's _bollZiDong decides whether missing material is bought.
    this.c2sRankPsychic(this.model._bollZiDong, isOneKey);
  }

  riseRideRefine(kind: number, showId: number): void {
    // The kind and the skin change places here: the message wants the skin first.
    this.c2sRefinePsychic(showId, kind);
  }

  /**
   * Sends no fragments; only awakening names them.
   */
  addRideSkin(showId: number): void {
    this.c2sAddSkinPsychic(showId);
  }

  changeSkin(showId: number): void {
    // The model keeps its old skin until skinShown brings the reply.
    Channel.instance.publish(messages.showSkin, [showId]);
  }

  // ---- what the server says

  private keep(info: messages.PsychicInfo): void {
    // The model recomputes the red points and raises PSYCHIC_INFO itself.
    this.model.initPsychicInfo(info);
  }

  private keepPower([power, attrs]: Replied<typeof messages.psychicPower>): void {
    this.model.setPower(power, attrs);
  }

  private rankedUp(reply: messages.RankedUp): void {
    const [code, rank] = reply;
    if (code === NO_INGOTS) goldNotEnoughAlert();
    else noticeError(code);
    // Taken whatever the code, so the reply must carry a rank even when the rise failed.
    this.model.setRank(rank);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_RANK_REPLY", reply);
  }

  private skinAdded(reply: messages.SkinAdded): void {
    const [code, , skin] = reply;
    noticeError(code);
    // A reply without a skin leaves the kept record as it was. The model has to change before the
    // event below, because PsychicAwakePanel reads the new star from it.
    if (skin) this.model.setSkin(skin);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_ADD_SKIN_REPLY", reply);
  }

  private skinShown(reply: messages.SkinShown): void {
    const [code, showId] = reply;
    codeDispose(code, "更换成功");
    // With 0 here, modelIdUI falls back to the model that the rank gives.
    this.model.fazhenId = showId;
    GlobalData.dispatcher.event("PSYCHIC_CHANGE_SKIN_REPLY", reply);
  }

  private skinRefined(reply: messages.SkinRefined): void {
    const [code, , skin] = reply;
    noticeError(code);
    if (skin) this.model.setSkin(skin);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_REFINE_UP_REPLY", reply);
  }

  private talentRaised(reply: messages.TalentRaised): void {
    const [code, slotId, level, points, power, skill] = reply;
    noticeError(code);
    // The talent changes only on success, while the points are taken from every reply.
    if (code === 0) this.model.setTalent([slotId, level, power, skill]);
    this.model.setTalentPoint(points);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_TALNET_UP_REPLY", reply);
  }

  private talentsReset(reply: messages.TalentsReset): void {
    const [code, group, points] = reply;
    noticeError(code);
    // A failed reset ends here: the talents stay and no event is raised.
    if (code !== 0) return;
    // Talents and points both change before checkRP, which weighs the one against the other.
    this.model.forgetTalents(group);
    this.model.setTalentPoint(points);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_TALNET_REPLY", reply);
  }

  private godSoulRaised(reply: messages.GodSoulRaised): void {
    noticeError(reply[0]);
    // The model stores the soul on success and raises the event itself, whatever the code.
    this.model.s2cUpGodSoulReply(reply);
    this.model.checkRP();
  }

  /** The last task brings the companion: the server tells it whole. */
  private taskClaimed(reply: messages.TaskClaimed): void {
    const [code, taskId] = reply;
    noticeError(code);
    // Once the fourth task is claimed, checkTaskFinish holds and checkRP goes on from the tasks to
    // the other red points.
    if (code === 0) this.model.claimTask(taskId);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_TASK_REPLY", reply);
  }

  private artefactRaised(reply: messages.ArtefactRaised): void {
    const [code, artefact] = reply;
    noticeError(code);
    // The artefact may be missing from the reply; the kept level then stands.
    if (artefact) this.model.setWeapon(artefact);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_WEAPON_UP", reply);
  }

  private formationRaised(reply: messages.FormationRaised): void {
    const [code, formation] = reply;
    noticeError(code);
    // A formation replaces the record with the same id, and checkRP then looks at its next level.
    if (formation) this.model.setZhenfa(formation);
    this.model.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_FORMATION_UP", reply);
  }

  /** The first blow of a form shows it: its pictures come before. */
  private fetchForm(): void {
    const { currentTonglingEnergy: energy, maxTonglingEnergy: full } = PlayerModel.instance;
    // With a full energy of 100 the pictures are fetched from 80 on. The test for 0 is needed
    // because before the maximum is known 0 < 0 is false and would let the fetch through.
    if (!this.model.checkTaskFinish() || full === 0 || energy < full * NEARLY) return;
    // Without a role or its avatar nothing happens; the next energy or scene event tries again.
    GameCenter.instance.getMyRole()?.property.get("avatar")?.fetchForm(this.model.modelIdUI);
  }

  private castByItself(): void {
    // The model checks setting, scene, tasks and energy itself, so this may be called at any time,
    // and its answer isn't needed here.
    this.model.autoUsePsychic();
  }
}
