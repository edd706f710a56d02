/*
 * Chooses the brain component for a role at the moment of the call: one map id is checked first,
 * then the scene type is looked up in a table, and a type without an entry gets the general brain.
 * Nothing here exchanges the brain afterwards, so scene and map must be known before.
 */
import { bossDungeonFacts } from "../../../modules/bossDungeon/facts";
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { MapUtils } from "../../map/MapUtils";
import { SceneUtil } from "../../scene/SceneUtil";
import { FivewalkBrainComponent } from "./FivewalkBrainComponent";
import { GardenBrainComponent } from "./GardenBrainComponent";
import { GatherBrainComponent } from "./GatherBrainComponent";
import { HumanBrainComponent } from "./HumanBrainComponent";
import { JiuMenWarBrainComponent } from "./JiuMenWarBrainComponent";
import { SwimsuitBrainComponent } from "./SwimsuitBrainComponent";
import { ZombieHumanBrainComponent } from "./ZombieHumanBrainComponent";

const NINE_GATE_WAR = 2422;

/** Scene types with a mind of their own. */
const BRAINS = new Map([
  [15, GardenBrainComponent],
  [17, GatherBrainComponent],
  [60, GatherBrainComponent],
  [22, SwimsuitBrainComponent],
  [32, ZombieHumanBrainComponent],
  [62, FivewalkBrainComponent],
]);

/** Gives the player's own role the mind that its scene asks for. */
export function addBrain(role: Role): void {
  if (MapUtils.currentID === NINE_GATE_WAR) {
    // The arrow function asks bossDungeonFacts afresh at each call and keeps it as the receiver.
    role.addComponent(JiuMenWarBrainComponent, () => bossDungeonFacts.selectTargetPos(), holderOf);
  } else {
    role.addComponent(BRAINS.get(SceneUtil.currScene) ?? HumanBrainComponent);
  }
}

/**
 * Gives 0 when no role of that kind is present.
 */
const holderOf = (occ: number): number => GameCenter.instance.getRoleByOcc(occ)?.getOwnID() ?? 0;
