/*
 * Runs a level from its tables: enterSceneID resets the state, has the world created, and only
 * then fills it with the hero and the units. When a unit has finished dying, QtmGameCenter calls
 * setbroadcastLeaveScreen, which removes it and leads through an optional coffin to goOn, and from
 * there to the victory or to the unit's dialogue and triggers. The isOver flag is shared by all
 * these steps, so that a result comes once and late callbacks do nothing. exitScene has to close a
 * level, as it stops the timers and takes the world down.
 */
import type { RowOf } from "../../../content/table";
import { SOUTH } from "../../base/animation/directions";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { AvatarConst, DIE, PartType, RUN, SKILL1 } from "../../game/avatar/AvatarConst";
import { MASTER, MONSTER, NPC, PARTNER, type Role } from "../../game/entity/Role";
import { cellOf } from "../../game/map/cells";
import { DEAD, IDLE } from "../../game/roles/status";
import { TraceUtils } from "../../utils/TraceUtils";
import { DataCfg } from "../config/DataCfg";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { WindowManager } from "../core/WindowManager";
import { BRONZE_GATE } from "../miniGame/games";
import { PlayerModel } from "../player/PlayerModel";
import { DropEffectShow } from "./DropEffectShow";
import { qtmFacts } from "./facts";
import { QtmGameCenter } from "./QtmGameCenter";
import { QtmPlayerModel } from "./QtmPlayerModel";

type Unit = RowOf<"qtm_monster">;

const [DEFEAT, VICTORY, STORY] = [3103, 3104, 415];
const [SPEED, THING] = [300, 2];
/** North, and to its sides. */
const UPWARDS = [8, 9];
/** Triggers that dress the hero, by the place in his look. */
const LOOKS: Readonly<Record<number, number>> = { 1: 0, 2: 1, 3: 2 };
/**
 * Two more kinds of trigger: a partner joins the hero, or an effect is shown on the hero's avatar.
 */
const [JOINS, SHINES] = [4, 5];

/** A level behind the bronze gate: who stands there, and what follows when somebody has gone. */
export class QtmSceneCtrl {
  static readonly instance = new QtmSceneCtrl();

  /** Called in place of the results. */
  QtmResultWinCallBack: (() => void) | null = null;
  QtmResultLoseCallBack: (() => void) | null = null;
  private level = 0;
  private hasReward = false;
  /**
   * Set by a victory, a defeat or the exit. After that lose, goOn and hint return at once.
   */
  private isOver = false;
  /**
   * Counts whoever has left, things as well as monsters; qtmFacts.hasKilled compares against it.
   */
  private fallen = 0;
  private coffin: DropEffectShow | null = null;
  /** The map can be seen. */
  hasMap = false;

  private get center(): QtmGameCenter {
    return QtmGameCenter.instance;
  }

  // ---- a level

  /** Behind the last level comes the last one again. Answers the one that is played. */
  enterSceneID(levelId: number, hasReward: boolean, mapLayer: Sprite): number {
    // With a single level in the table, asking for level 9 plays level 1, and 1 is returned.
    const last = Math.max(...DataCfg.rows("qtm_scene").map((row) => row.levelId));
    this.level = Math.min(levelId, last);
    this.hasReward = hasReward;
    this.isOver = false;
    this.fallen = 0;
    // The function reads the count when it is asked, so it needs no update when somebody falls.
    qtmFacts.hasKilled = (count) => this.fallen >= count;
    QtmPlayerModel.instance.forgetTarget();
    const row = DataCfg.getCfgById("qtm_scene", this.level);
    if (!row) throw new Error(`there is no level ${levelId} behind the gate`);
    this.center.createWorld(mapLayer);
    this.hasMap = false;
    // The listener is in place before "enterScene" is published, so the end of the loading can't
    // be missed.
    this.center.world.once("loadMapComplete", this, () => {
      this.hasMap = true;
    });
    this.center.world.publish("enterScene", row.mapId);
    this.createRole(row);
    this.createMonster();
    return this.level;
  }

  /** How the hero runs to the first foe and strikes him: the level begins with it. */
  get firstPictures(): string[] {
    return this.heroPictures([RUN, SKILL1]);
  }

  /** His other blows, and how foes strike back and fall: that may come while he runs. */
  get laterPictures(): string[] {
    // Things have neither blows nor a fall to load, and a unit without an avatar is skipped. The
    // avatars come from roles, so enterSceneID must have run.
    const foes = QtmSceneCfg.instance.getMonstersByLevelId(this.level).flatMap(({ id, type }) => {
      const avatar = type === THING ? null : this.center.getRoleAvatar(id);
      if (!avatar) return [];
      const folder = avatar.getAvatarURL(avatar.clothes);
      return [DIE, SKILL1].map((action) => folder + AvatarConst.getFileName(action, SOUTH));
    });
    return [...foes, ...this.heroPictures(AvatarConst.actionAry)];
  }

  /** All levels lead up. */
  private heroPictures(actions: readonly number[]): string[] {
    // Each folder is combined with each action and both directions: two actions give 2 x 2 x 2 = 8
    // files. Without an avatar the list is empty.
    const avatar = this.center.getMyRoleAvatar();
    if (!avatar) return [];
    const folders = [avatar.getAvatarURL(avatar.clothes), avatar.getAvatarURL(avatar.weapon, PartType.weapon)];
    const files = actions.flatMap((action) => UPWARDS.map((dir) => AvatarConst.getFileName(action, dir)));
    return folders.flatMap((folder) => files.map((file) => folder + file));
  }

  /** Whoever the hero can beat now speaks up: a new player sees what there is to do. */
  hint(): void {
    if (this.isOver) return;
    const [mine] = this.center.getMyRole()?.property.get("hp") ?? [0];
    // Takes the first unit in table order that is still there, has a number no higher than the
    // hero's, and has none of its guards left.
    const next = QtmSceneCfg.instance.getMonstersByLevelId(this.level).find(({ id, fight, preCondition }) => {
      return this.center.getRole(id) && fight <= mine && !preCondition.some((guard) => this.center.getRole(guard));
    });
    if (next) this.center.getRole(next.id)?.publish("showBubble", "点我较量！");
  }

  exitScene(): void {
    // Who leaves while the boss still falls, or his coffin opens, has won all the same.
    const boss = this.center.getRole(QtmSceneCfg.instance.getBossByLevelId(this.level));
    // A missing boss has been removed already and may be waiting for goOn behind a coffin. The
    // check must come before leaveScene, while the roles can still be looked up.
    if (!this.isOver && (!boss || boss.isDeath())) this.win();
    this.isOver = true;
    // A dialogue that still waits for its delay is dropped with the timers, so no story opens
    // after the level.
    timer.clearOwner(this);
    this.coffin?.remove();
    this.coffin = null;
    this.center.leaveScene();
  }

  /**
   * An id that is already there is logged and gives null, and the callers then stop, so the
   * existing role keeps its properties.
   */
  private make(id: number, type: number, occ: number): Role | null {
    if (!this.center.getRole(id)) return this.center.createRole(id, type);
    TraceUtils.log("重复进入", id, occ);
    return null;
  }

  /**
   * The properties are filled before enterRole in this and the other creating methods, because
   * entering reads the position and the components find their data there.
   */
  private createRole({ fight, born, defaultSkin }: RowOf<"qtm_scene">): void {
    const { actorId, occ } = PlayerModel.instance;
    const role = this.make(actorId, MASTER, occ);
    if (!role) return;
    const { property } = role;
    // Missing parts of the skin become 0. These first three places of the look are the ones that
    // the triggers in LOOKS can replace later.
    const [clothes = 0, weapon = 0, wings = 0] = defaultSkin;
    property.set("occ", occ);
    property.set("hp", [fight, 1]);
    property.set("speed", SPEED);
    property.set("exterior", [clothes, weapon, wings, 0, 0, 0]);
    property.set("pos", cellOf(born));
    property.set("desPos", cellOf(born));
    property.set("direction", -90);
    property.set("status", IDLE);
    this.center.enterRole(actorId);
  }

  private createMonster(): void {
    for (const unit of QtmSceneCfg.instance.getMonstersByLevelId(this.level)) {
      if (unit.type === THING) this.addThing(unit);
      else this.addMonster(unit);
    }
  }

  private addMonster({ id, occ, fight, pos, direction }: Unit): void {
    const row = MonsterResCfg.instance.getCfgById(occ);
    if (!row) throw new Error(`怪物类型${occ}不存在！`);
    const role = this.make(id, MONSTER, occ);
    if (!role) return;
    const { property } = role;
    property.set("occ", occ);
    property.set("hp", [fight, fight]);
    property.set("speed", SPEED);
    property.set("exterior", [row.model, 0, 0, 0, 0, 0]);
    property.set("pos", cellOf(pos));
    property.set("desPos", cellOf(pos));
    // A direction of 0 counts as not given and becomes 90.
    property.set("direction", direction || 90);
    property.set("bossType", row.kind);
    property.set("status", IDLE);
    this.center.enterRole(id);
  }

  private addThing({ id, occ, fight, pos }: Unit): void {
    // A thing without a row or without a positive model is not placed at all.
    if ((NpcCfg.instance.getCfgById(occ)?.model ?? 0) <= 0) return;
    const role = this.make(id, NPC, occ);
    if (!role) return;
    role.property.set("occ", occ);
    role.property.set("hp", [fight, fight]);
    role.property.set("pos", cellOf(pos));
    this.center.enterRole(id);
  }

  private addPartner(id: number, skill: number, pos: readonly number[]): void {
    const row = DataCfg.getCfgById("partner", id);
    if (!row) throw new Error(`伙伴类型${id}不存在！`);
    const role = this.make(id, PARTNER, id);
    if (!role) return;
    const { property } = role;
    property.set("occ", id);
    property.set("name", row.name);
    property.set("hp", [1, 1]);
    property.set("speed", SPEED);
    property.set("exterior", [Number(row.res), 0, 0, 0, 0, 0]);
    property.set("pos", cellOf(pos));
    property.set("clinetSkill", skill);
    property.set("own", PlayerModel.instance.actorId);
    property.set("status", IDLE);
    this.center.enterRole(id);
  }

  // ---- ends

  setBroadcastDead(id: number, killerId: number, killerType: number): void {
    const role = this.center.getRole(id);
    // Somebody already dying is left alone, so "death" is published once. The state is set before
    // it, so listeners see a dead role.
    if (!role || role.isDeath()) return;
    role.property.set("died", true);
    role.property.set("status", DEAD);
    role.publish("death", killerType, killerId, 0);
  }

  /** The level ends with the hero or with its boss, whoever is first; anybody else brings what his row says. */
  setbroadcastLeaveScreen(id: number, isDefeat = false): void {
    // The count goes up before any of the exits below. The hero is not removed when he dies, so he
    // stays in the scene behind the result.
    this.fallen++;
    if (id === PlayerModel.instance.actorId) {
      this.lose();
      return;
    }
    const unit = QtmSceneCfg.instance.getMonster(id);
    this.center.leaveRole(id);
    this.center.damage.clearRoleData(id);
    // A thing that has just killed the hero brings neither dialogue nor triggers; the level ends
    // with his own death.
    if (!unit || isDefeat) return;
    if (unit.showCoffin !== 1) {
      this.goOn(unit);
      return;
    }
    this.coffin = new DropEffectShow();
    // What the row brings waits until the coffin calls back, and that includes the victory over a
    // boss.
    this.coffin.bornCoffin(id, id, cellOf(unit.pos), () => this.goOn(unit));
  }

  private lose(): void {
    // A hero who dies after the victory doesn't turn it into a defeat.
    if (this.isOver) return;
    this.isOver = true;
    if (this.QtmResultLoseCallBack) this.QtmResultLoseCallBack();
    else WindowManager.instance.openDialog(DEFEAT, [this.level, this.hasReward]);
  }

  private win(): void {
    this.isOver = true;
    if (this.QtmResultWinCallBack) {
      this.QtmResultWinCallBack();
      return;
    }
    const rewards = this.hasReward ? (MiniGameCfg.instance.getRewardsShow(BRONZE_GATE, this.level) ?? []) : [];
    WindowManager.instance.openDialog(VICTORY, [this.level, this.hasReward, rewards]);
  }

  private goOn(unit: Unit): void {
    // A coffin or a fall that finishes after the end has no more effect.
    if (this.isOver) return;
    if (unit.id === QtmSceneCfg.instance.getBossByLevelId(this.level)) {
      this.win();
      // The victory dialog is the end of it. With a callback in its place, the boss's own dialogue
      // and triggers still follow.
      if (!this.QtmResultWinCallBack) return;
    }
    // The pair is a delay and the id of a story; anything shorter goes straight to the triggers.
    if (unit.dialogue.length >= 2) this.dialogue(unit, () => this.trigger(unit));
    else this.trigger(unit);
  }

  private dialogue({ dialogue: [delay = 0, id = 0] }: Unit, then: () => void): void {
    const heard = (dialogueId: number): void => {
      // Other stories may finish meanwhile. Only the awaited id removes the listener and lets the
      // triggers run, once.
      if (dialogueId !== id) return;
      GlobalData.dispatcher.off("dialoge_complete", this, heard);
      then();
    };
    GlobalData.dispatcher.on("dialoge_complete", this, heard);
    timer.after(delay, this, () => WindowManager.instance.open(STORY, id));
  }

  private trigger(unit: Unit): void {
    for (const id of unit.trigger) this.onTrigger(unit, id);
  }

  onTrigger(unit: Unit, triggerId: number): void {
    const row = DataCfg.getCfgById("qtm_trigger", triggerId);
    const hero = this.center.getMyRole();
    if (!row || !hero) return;
    // A missing second parameter becomes -1, with which a partner's selectSkill finds no blow.
    const [first = 0, second = -1] = row.param;
    const place = LOOKS[row.type];
    if (place !== undefined) {
      const look = hero.property.get("exterior") ?? [];
      // Only one place changes, in a new array: type 2 with 500 turns [100, 0, 0, 0, 0, 0] into
      // [100, 500, 0, 0, 0, 0].
      hero.property.set(
        "exterior",
        look.map((part, i) => (i === place ? first : part)),
      );
    }
    if (row.type === JOINS) {
      // The partner appears where the fallen unit stood.
      this.addPartner(first, second, unit.pos);
      if (row.dialogueId > 0) WindowManager.instance.open(STORY, row.dialogueId);
    }
    if (row.type === SHINES) hero.property.get("avatar")?.showFrontEffectByID(first);
  }
}
