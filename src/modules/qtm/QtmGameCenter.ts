/*
 * Builds the world of a level, gives each role the components for its type, and settles what
 * happens between the hero and a unit by arithmetic on the first element of "hp". A role must
 * already exist and carry its properties when enterRole is called, and createWorld must come
 * before that, because the hero is announced to the world. A blow reaches useSkill through the
 * hero's "useSkill" event, and the loser is handed to QtmSceneCtrl to die. When a role then raises
 * "deathEnd", deathEnd applies the effect of a thing and passes the unit back to QtmSceneCtrl,
 * which removes it and decides how the level goes on.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { ModelType } from "../../game/avatar/AvatarConst";
import { Entity } from "../../game/entity/Entity";
import { MASTER, MONSTER, NPC, PARTNER, type Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { HurtComponent } from "../../game/hurt/HurtComponent";
import { AvatarComponent } from "../../game/roles/AvatarComponent";
import { PartnerAvatarComponent } from "../../game/roles/PartnerAvatarComponent";
import { PathComponent } from "../../game/roles/PathComponent";
import { ShowCheckComponent } from "../../game/roles/ShowCheckComponent";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { EffectComponent } from "../../game/world/EffectComponent";
import { HUDComponent } from "../../game/world/HUDComponent";
import { LayerComponent } from "../../game/world/LayerComponent";
import { ShadowComponent } from "../../game/world/ShadowComponent";
import { TraceUtils } from "../../utils/TraceUtils";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { QtmMonsterAvatarComponent, QtmNpcAvatarComponent } from "./QtmAvatars";
import { QtmHumanBrainComponent, QtmPartnerBrainComponent } from "./QtmBrains";
import { QtmCameraComponent } from "./QtmCameraComponent";
import { QtmCombatComponent } from "./QtmCombatComponent";
import { QtmCommonBrainComponent } from "./QtmCommonBrainComponent";
import { QtmFeatureComponent } from "./QtmFeatureComponent";
import { QtmLocomotorComponent } from "./QtmLocomotorComponent";
import { QtmMapUtils } from "./QtmMapUtils";
import { QtmMonsterBubbleComponent } from "./QtmMonsterBubbleComponent";
import { QtmSceneCtrl } from "./QtmSceneCtrl";
import { QtmParnerSkillComponent, QtmSkillComponent } from "./QtmSkillComponents";
import { QtmTitleComponent } from "./QtmTitleComponent";

const [HERO_LAYER, PARTNER_LAYER, MONSTER_LAYER, THING_LAYER] = [7, 6, 5, 9];
/** Who has killed somebody: a monster, or the hero. */
const [BY_MONSTER, BY_HERO] = [1, 2];

/** What a thing does to the hero's number. */
const OPERATORS: Readonly<Record<number, (mine: number, operand: number) => number>> = {
  1: (mine, operand) => mine + operand,
  2: (mine, operand) => mine - operand,
  3: (mine, operand) => mine * operand,
  // An operand of 0 is replaced by 1, so nothing is ever divided by zero. Fractions round up: 7
  // divided by 2 leaves 4.
  4: (mine, operand) => Math.ceil(mine / (operand || 1)),
};

/** The world behind the bronze gate. There everybody has a number, and the higher one wins. */
export class QtmGameCenter extends GameCenter {
  private static one: QtmGameCenter | null = null;

  static override get instance(): QtmGameCenter {
    // The instance is made on first use and kept between levels; createWorld gives it a new world
    // for each one.
    QtmGameCenter.one ??= new QtmGameCenter();
    return QtmGameCenter.one;
  }

  override readonly map = QtmMapUtils;
  override readonly isQtm = true;
  private readonly listed = new SceneRoleModel();

  protected override get followers(): SceneRoleModel {
    return this.listed;
  }

  /** All of it is drawn in one layer of the window. */
  createWorld(mapLayer: Sprite): void {
    const world = new Entity();
    // The ground is added first, so plates, bubbles and effects in the second sprite are drawn
    // over it.
    const [ground, above] = [mapLayer.addChild(new Sprite()), mapLayer.addChild(new Sprite())];
    above.mouseThrough = ground.mouseThrough = true;
    // The camera has to be made first, since the layer, HUD and effect components below take it as
    // an argument.
    const camera = world.addComponent(QtmCameraComponent, CommonConfig.viewWidth, CommonConfig.viewHeight);
    world.addComponent(LayerComponent, camera, ground, QtmMapUtils, true);
    world.addComponent(ShadowComponent, "resources/batch_image/shadow.png");
    world.addComponent(HUDComponent, camera, above);
    world.addComponent(EffectComponent, camera, above);
    world.enter();
    this.world = world;
    timer.eachFrame(this, this.onUpdate);
  }

  /**
   * With showError off, a missing role is only logged. Entering a role twice is also just logged,
   * so its components and listeners are not added a second time.
   */
  enterRole(id: number, showError = true): void {
    const role = this.getRole(id);
    if (!role) {
      if (showError) throw new Error(`role is null ${id}`);
      TraceUtils.log("role is null ", id);
      return;
    }
    if (role.isEnter) {
      TraceUtils.log("role is enter", id);
      return;
    }
    // A partner without his hero stops here before anything was added to him, so a later call can
    // try again.
    if (!this.dress(role)) return;
    role.enter();
    // A role without a position is put at 0, 0. The coordinate is published after enter(), when
    // the components are in place to hear it.
    const { x = 0, y = 0 } = role.property.get("pos") ?? {};
    role.publish("setCoordinate", x, y);
    // Only the hero is announced to the world and followed by the view; the others are finished
    // here.
    if (!role.isMaster()) return;
    this.world.publish("enterMaster", role);
    this.world.publish("follow", role.getComponent(QtmLocomotorComponent));
  }

  override leaveScene(): void {
    // The roles are cleared while their world still exists; the world itself is left and destroyed
    // after them.
    this.clear();
    this.world.leave();
    this.world.destory();
  }

  // ---- the two rules

  /** The hero's blow has landed: the higher number wins, and takes the other one. */
  useSkill(id: number): void {
    const hero = this.getMyRole();
    const target = this.getRole(id);
    // A target that is already dying is ignored, so a second blow can't add its number to the
    // hero's again. Things are ignored too, as their effect comes in deathEnd.
    if (!hero || target?.type !== MONSTER || target.isDeath()) return;
    const [mine, most] = hero.property.get("hp") ?? [0, 0];
    const [theirs, theirMost] = target.property.get("hp") ?? [0, 0];
    // A tie goes to the hero: 7 against 7 makes him 14 and leaves the other at 0. With 7 against
    // 99 he drops to 0 and the monster keeps its 99.
    if (mine >= theirs) {
      // The sum is not limited by the second element, which is carried along unchanged. Both
      // numbers are written before the death is announced, so the plates, which listen to "hp",
      // already show the outcome when it begins.
      hero.property.set("hp", [mine + theirs, most]);
      target.property.set("hp", [0, theirMost]);
      QtmSceneCtrl.instance.setBroadcastDead(id, hero.id, BY_HERO);
    } else {
      hero.property.set("hp", [0, most]);
      QtmSceneCtrl.instance.setBroadcastDead(hero.id, id, BY_MONSTER);
    }
  }

  /** Somebody lies there, or something is used up: that changes the hero's number. Below 0 he dies of it. */
  deathEnd(unitId: number): void {
    // The hero's own "deathEnd" arrives here as well. For him and for monsters the number stays
    // untouched, because useSkill has settled it already, and only the leaving below remains to be
    // done.
    const hero = this.getMyRole();
    const unit = this.getRole(unitId);
    const [mine, most] = hero?.property.get("hp") ?? [0, 0];
    let isDefeat = false;
    if (unit?.type === NPC) {
      // The operand is the thing's own number, and its row says which operator applies. A hero
      // with 7 who uses "minus 8" gets -1, which is a defeat and is shown as 0; "minus 7" leaves
      // exactly 0, and he lives.
      const [operand] = unit.property.get("hp") ?? [0, 0];
      const operator = OPERATORS[QtmSceneCfg.instance.getMonster(unitId)?.operator ?? 0];
      const result = operator?.(mine, operand) ?? 0;
      isDefeat = result < 0;
      hero?.property.set("hp", [Math.max(0, result), most]);
    }
    // This removes the unit and raises the count of the fallen, so its type and number had to be
    // read above, and listeners to the event below find the new count. The defeat flag keeps the
    // thing's dialogue and triggers from starting.
    QtmSceneCtrl.instance.setbroadcastLeaveScreen(unitId, isDefeat);
    GlobalData.dispatcher.event("QTM_KILL_MONSTER");
    // The hero dies after the thing has gone. His own "deathEnd" then leads to the lost level, so
    // no result is opened here.
    if (isDefeat && hero) QtmSceneCtrl.instance.setBroadcastDead(hero.id, unitId, BY_MONSTER);
  }

  // ---- what everybody is made of

  /** False for a partner whose hero isn't there yet. */
  private dress(role: Role): boolean {
    switch (role.type) {
      case MASTER:
        this.enterMaster(role);
        return true;
      case MONSTER:
        this.enterMonster(role);
        return true;
      case NPC:
        this.enterNpc(role);
        return true;
      case PARTNER:
        return this.enterPartner(role);
      default:
        throw new Error(`no role has the type ${role.type}`);
    }
  }

  private enterMaster(role: Role): void {
    role.addComponent(AvatarComponent, HERO_LAYER);
    role.addComponent(QtmTitleComponent);
    role.addComponent(HurtComponent);
    role.addComponent(QtmLocomotorComponent);
    role.addComponent(QtmSkillComponent);
    role.addComponent(QtmCombatComponent);
    role.addComponent(PathComponent);
    role.addComponent(QtmHumanBrainComponent);
    // Only the hero has this listener, so a monster that strikes back changes no numbers.
    role.on("useSkill", this, this.useSkill);
    role.on("deathEnd", this, this.deathEnd);
    // The hero's group goes by his own id, and enterPartner adds his partners under the same id.
    this.joinGroup(role.id, role);
  }

  private enterMonster(role: Role): void {
    role.addComponent(QtmMonsterAvatarComponent, MONSTER_LAYER);
    role.addComponent(QtmLocomotorComponent);
    role.addComponent(QtmTitleComponent);
    role.addComponent(QtmMonsterBubbleComponent);
    role.addComponent(QtmCombatComponent);
    role.addComponent(QtmCommonBrainComponent);
    role.addComponent(ShowCheckComponent);
    role.on("deathEnd", this, this.deathEnd);
  }

  private enterNpc(role: Role): void {
    role.addComponent(QtmNpcAvatarComponent, THING_LAYER);
    role.addComponent(QtmLocomotorComponent);
    role.addComponent(QtmTitleComponent);
    role.addComponent(QtmMonsterBubbleComponent);
    // Things get this component where monsters have combat and a brain.
    role.addComponent(QtmFeatureComponent);
    role.addComponent(ShowCheckComponent);
    role.on("deathEnd", this, this.deathEnd);
  }

  private enterPartner(role: Role): boolean {
    // The avatar and the brain of a partner are built around the hero, so he is looked up before
    // any component is added.
    const hero = this.ownerOf(role);
    if (!hero) return false;
    role.addComponent(PartnerAvatarComponent, hero, PARTNER_LAYER, ModelType.partner);
    role.addComponent(QtmLocomotorComponent);
    role.addComponent(QtmCombatComponent);
    role.addComponent(HurtComponent);
    role.addComponent(QtmParnerSkillComponent);
    role.addComponent(QtmPartnerBrainComponent, hero);
    role.addComponent(ShowCheckComponent);
    this.joinGroup(hero.id, role);
    return true;
  }
}
