import { timer } from "../../../engine/time/Timer";
import { NpcCfg } from "../../../modules/config/NpcCfg";
import { PlayerModel } from "../../../modules/player/PlayerModel";
import { NPC, type Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { CollectModel } from "../../npc/CollectModel";
import { NpcModel } from "../../npc/NpcModel";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";
import { NPCS } from "./FightAction";

const REACH = 100;
/** Whoever was kept from the NPC gives it up unless he is on his way again by then. */
const GIVEN_UP_MS = 500;
/** Gathering begins when the server has agreed. */
const ANSWER_MS = 1000;

/** Walks to the chosen NPC and sets off what it does. */
export class NpcTriggerAction extends Action {
  private waitsUntil = 0;
  private isSetOff = false;
  private isUnderWay = false;

  constructor(
    owner: Role,
    /** Goes on to the next one of the same kind until the player chooses something else. */
    private readonly goesOn = false,
  ) {
    super("NpcTriggerAction", owner);
  }

  protected override onEnter(): boolean {
    this.waitsUntil = 0;
    this.isSetOff = false;
    if (PlayerModel.instance.selectTargetType !== NPCS) return false;
    this.isUnderWay = this.goesOn || this.findNpc() !== undefined;
    if (!this.isUnderWay) this.giveUpSoon();
    return this.isUnderWay;
  }

  protected override onUpdate(): Status {
    // Whoever walked on now would lose what he gathers.
    if (NpcModel.instance.isGathering && this.mover.running) this.mover.stop();
    if (NpcModel.instance.isGathering || timer.now < this.waitsUntil) return RUNNING;
    const npc = this.isSetOff && !this.goesOn ? undefined : this.findNpc();
    const place = npc?.property.get("transform");
    if (!npc || !place) return this.goesOn ? RUNNING : backToHunt();
    if (!this.isNearPoint(place, reachOf(npc))) {
      if (!this.mover.running) this.mover.moveToAndRun(place.x, place.y);
      return RUNNING;
    }
    this.mover.stop();
    npc.publish("trigger");
    this.isSetOff = true;
    this.waitsUntil = timer.now + ANSWER_MS;
    return RUNNING;
  }

  protected override onExit(): void {
    this.mover.stop();
    this.isUnderWay = false;
    if (!this.isSetOff) this.giveUpSoon();
  }

  private giveUpSoon(): void {
    if (!this.goesOn) timer.after(GIVEN_UP_MS, this, this.giveUp, [PlayerModel.instance.selectTargetId]);
  }

  /** Whom the player has chosen meanwhile the role still has to set out for. */
  private giveUp(npcId: number): void {
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    if (!this.isUnderWay && selectTargetType === NPCS && selectTargetId === npcId) backToHunt();
  }

  private findNpc(): Role | undefined {
    const { x, y } = this.mover.transform;
    const { selectTargetId } = PlayerModel.instance;
    return GameCenter.instance.filterNearbyRole(x, y, Number.POSITIVE_INFINITY, NPC, (role) => {
      return role.property.get("occ") === selectTargetId;
    });
  }
}

/** Nothing has come of it: the role hunts again, unless it collects things and goes for the next one. */
function backToHunt(): Status {
  if (CollectModel.instance.isCollecting) CollectModel.instance.lookAgain();
  else PlayerModel.instance.hunt();
  return SUCCESS;
}

function reachOf(npc: Role): number {
  const { distance = 0 } = NpcCfg.instance.getCfgById(npc.property.get("occ") ?? 0) ?? {};
  return Math.min(distance || REACH, REACH);
}
