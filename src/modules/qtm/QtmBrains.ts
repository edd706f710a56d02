import { GlobalData } from "../../base/GlobalData";
import { DeathAction } from "../../game/ai/actions/DeathAction";
import { FollowAndAttack } from "../../game/ai/actions/FollowAndAttack";
import { Rest } from "../../game/ai/actions/Rest";
import { DEATH, RoleSceneAIComponent } from "../../game/ai/brains/RoleSceneAIComponent";
import { BehaviorTree } from "../../game/ai/core/BehaviorTree";
import { Interrupt } from "../../game/ai/core/Interrupt";
import { SelectorMonitor } from "../../game/ai/core/SelectorMonitor";
import { MONSTER, NPC, type Role } from "../../game/entity/Role";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { DEAD } from "../../game/roles/status";
import { QtmSceneCfg } from "../config/QtmSceneCfg";
import { QtmMoveToMonster, QtmNpcTriggerAction } from "./QtmActions";
import { COUNTS, FIGHTS, QtmPlayerModel } from "./QtmPlayerModel";

const [FIGHT, USE] = [1, 2];
const SHOW_MS = 600;
const BESIDE = 150;

/** The hero behind the bronze gate: he goes to whom the player taps. */
export class QtmHumanBrainComponent extends RoleSceneAIComponent {
  static execute = true;
  static isOpenAutoFight = true;

  constructor(owner: Role) {
    const isCalled = (): boolean => {
      const { selectTargetType, selectTargetId } = QtmPlayerModel.instance;
      return selectTargetType === COUNTS && owner.center.getRole(selectTargetId) !== undefined;
    };
    super(owner, (when) => [
      when(DEATH, new DeathAction(owner)),
      when(FIGHT, new QtmMoveToMonster(owner)),
      new Rest(owner, isCalled),
      when(USE, new QtmNpcTriggerAction(owner)),
    ]);
  }

  override setup(): void {
    this.property.on("status", this, this.interrupt);
    this.addAutoListener(GlobalData.dispatcher, "QTM_SCENE_TOUCH_MONSTER", this, this.onTouchMonster);
  }

  override update(): void {
    if (QtmHumanBrainComponent.execute) this.tree.run();
  }

  /** His death ends the level. */
  override interrupt(status: number): void {
    if (status !== DEAD) return;
    this.event.trigger(DEATH);
    this.owner.publish("deathEnd", this.owner.id);
  }

  /** Whoever is guarded sends the player to the last of his guards. */
  onTouchMonster(type: number, id: number): void {
    if (this.owner.isDeath()) return;
    const guards: number[] = [];
    this.getPreCondition(id, guards);
    const guard = this.center.getRole(guards.at(-1) ?? 0);
    if (guard) {
      guard.publish("showBubble", guard.type === NPC ? "先变强吧" : "先过我这关");
      this.center.world.publish("move", guard.property.get("transform"), SHOW_MS);
      return;
    }
    if (type !== MONSTER && type !== NPC) return;
    const work = type === MONSTER ? FIGHT : USE;
    // Whoever taps the same one again doesn't make him begin anew.
    if (QtmPlayerModel.instance.selectTargetId === id && this.event.priority === work) return;
    QtmPlayerModel.instance.selectTarget(type === MONSTER ? FIGHTS : COUNTS, id);
    // The newest tap counts, whatever he is at.
    this.event.reset();
    this.event.trigger(work);
  }

  /** All that must fall before a unit, each behind the one that it guards. */
  getPreCondition(id: number, result: number[]): void {
    for (const guard of QtmSceneCfg.instance.getMonster(id)?.preCondition ?? []) {
      if (!this.hadRole(guard) || result.includes(guard)) continue;
      result.push(guard);
      this.getPreCondition(guard, result);
    }
  }

  /** Whoever is falling guards nobody any more. */
  hadRole(id: number): boolean {
    return this.center.getRole(id)?.isDeath() === false;
  }
}

/** A partner stays with the hero and strikes whom he strikes. */
export class QtmPartnerBrainComponent extends RoleComponent {
  private readonly tree: BehaviorTree;

  constructor(owner: Role, hero: Role) {
    super(owner);
    const action = new FollowAndAttack(owner, hero, BESIDE);
    this.tree = BehaviorTree.create(new SelectorMonitor(new Interrupt()).addChild(action));
  }

  override update(): void {
    this.tree.run();
  }
}
