/*
 * Runs a single action in a tree of its own for units other than the player's role. Subclasses
 * hand in the action and must call the tree from their own update, as there is none here. Effects
 * for hurt and death hang on the owner's events and don't pass through the tree.
 */
import { ParticlePool2D } from "../../../modules/effect2d/ParticlePool2D";
import { zombieFacts } from "../../../modules/mini_game_unit2/facts";
import type { Role } from "../../entity/Role";
import { RoleComponent } from "../../entity/RoleComponent";
import { GameCenter } from "../../GameCenter";
import type { BehaviorNode } from "../core/BehaviorNode";
import { BehaviorTree } from "../core/BehaviorTree";
import { Interrupt } from "../core/Interrupt";
import { SelectorMonitor } from "../core/SelectorMonitor";

const GROUND = 3;

/** Who fights in the zombie game beside the player's role: one action, and what shows when the unit is hit and dies. */
export abstract class ZombieBrainComponent extends RoleComponent {
  protected readonly tree: BehaviorTree;

  constructor(owner: Role, action: BehaviorNode) {
    super(owner);
    this.tree = BehaviorTree.create(new SelectorMonitor(new Interrupt()).addChild(action));
  }

  override setup(): void {
    this.addAutoListener(this.owner, "death", this, () => this.show("dieEffect"));
    this.addAutoListener(this.owner, "newhurt", this, () => this.show("hitEffect"));
  }

  abort(): void {
    this.tree.abort();
  }

  private show(kind: "dieEffect" | "hitEffect"): void {
    const folder = zombieFacts.monster(this.getOcc())?.[kind];
    const place = this.getProp("transform");
    // An unknown unit, an empty folder name or a missing transform simply shows nothing.
    if (!folder || !place) return;
    const effect = ParticlePool2D.instance.loadParticle(folder);
    // The y axis is turned round for the effect: a unit at y 30 gets it at -30.
    effect.pos(place.x, -place.y);
    effect.z = place.z;
    GameCenter.instance.world.publish("addToLayer", GROUND, effect);
  }
}
