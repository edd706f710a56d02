import { GlobalData } from "../../../base/GlobalData";
import type { Role } from "../../entity/Role";
import { RoleComponent } from "../../entity/RoleComponent";
import { GameCenter } from "../../GameCenter";
import { LocomotorComponent } from "../../roles/LocomotorComponent";
import { SkillComponent } from "../../roles/SkillComponent";
import { CONTROLLED, DEAD, ONLY_COMMON, REVIVED } from "../../roles/status";
import type { BehaviorNode } from "../core/BehaviorNode";
import { BehaviorTree } from "../core/BehaviorTree";
import { EventNode } from "../core/EventNode";
import { Interrupt } from "../core/Interrupt";
import { SelectorMonitor } from "../core/SelectorMonitor";

/** What can break into the role's work, the most urgent first. */
export const DEATH = 0;
export const TELEPORT = 1;
export const CONTROL = 2;
export const SELECTION = 3;

/** Wraps an action that only an event of that priority starts. */
type When = (priority: number, action: BehaviorNode) => EventNode;

const NO_SPAWN_POINT = -1;

/** The mind of the player's own role: a tree of actions, and the events that break into it. */
export abstract class RoleSceneAIComponent extends RoleComponent {
  /** A revival too lets the role choose afresh. */
  protected readonly heedsRevival: boolean = false;
  protected readonly heedsSelection: boolean = true;
  protected readonly tree: BehaviorTree;
  protected readonly event = new Interrupt();
  private readonly root = new SelectorMonitor(this.event);

  constructor(owner: Role, actions: (when: When) => readonly BehaviorNode[]) {
    super(owner);
    this.tree = BehaviorTree.create(this.root);
    for (const action of actions((priority, child) => new EventNode(child, this.event, priority))) {
      this.root.addChild(action);
    }
  }

  override setup(): void {
    this.property.on("status", this, this.interrupt);
    this.property.on("actorState", this, this.updateAbnormal);
    this.addAutoListener(this.owner, "transmit", this, this.transmit);
    if (this.heedsSelection)
      this.addAutoListener(GlobalData.dispatcher, "PLAYER_TARGET_CHANGE", this, this.onTargetChange);
    // A role may come in dead or held, which no change will tell.
    this.interrupt(this.getProp("status") ?? 0);
    const state = this.getProp("actorState");
    if (state) this.updateAbnormal(state);
  }

  override teardown(): void {
    this.property.off("status", this, this.interrupt);
    this.property.off("actorState", this, this.updateAbnormal);
  }

  override destory(): void {
    this.root.dispose();
  }

  override update(): void {
    if (RoleComponent.canExeAI) this.tree.run();
  }

  /** Something else takes the role over. */
  abort(): void {
    this.tree.abort();
  }

  /** What the role is at, for reports. */
  getStateStr(): string {
    const leaf = this.root.getActiveChild()?.leaf;
    return leaf ? `${leaf.name}:${leaf.exitReason}` : "idle";
  }

  interrupt(status: number): void {
    if (status === DEAD || (status === REVIVED && this.heedsRevival)) this.event.trigger(DEATH);
  }

  updateAbnormal(state: number): void {
    if ((state & CONTROLLED) !== 0) this.event.trigger(CONTROL);
    const skills = this.owner.getComponentByCls(SkillComponent);
    if (skills) skills.onlyCommon = (state & ONLY_COMMON) !== 0;
    this.owner.publish("abnormal", state);
  }

  transmit(x: number, y: number): void {
    this.property.set("spawnpoint", NO_SPAWN_POINT);
    this.owner.publish("setCoordinate", x, y);
    GameCenter.instance.world.publish("follow", this.owner.getComponentByCls(LocomotorComponent));
    this.event.trigger(TELEPORT);
  }

  onTargetChange(): void {
    this.event.trigger(SELECTION);
  }
}
