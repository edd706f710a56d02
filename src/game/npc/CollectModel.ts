import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../../modules/common/ModulesUtil";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { NPC } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { NpcModel } from "./NpcModel";

const MONSTERS = 1;
const NPCS = 3;
const NO_LIMIT = 999;
const LOOK_MS = 500;

/** Gathers by itself, one thing after the other. */
export class CollectModel {
  static get instance(): CollectModel {
    return ModulesUtil.getInstance(CollectModel);
  }

  /** What is being gathered: an id of the NPC table, 0 for nothing. */
  currentId = 0;
  private npcIds: readonly number[] = [];
  private remaining = NO_LIMIT;
  private told: (() => void) | null = null;
  private goesOn = true;
  private isLost = false;

  get isCollecting(): boolean {
    return this.npcIds.length > 0;
  }

  /** Goes to the nearest of these NPCs and gathers it, then the next one. The callback hears of the end. */
  collect(npcIds: readonly number[], callback: (() => void) | null = null, goesOn = true): void {
    this.npcIds = npcIds;
    this.told = callback;
    this.goesOn = goesOn;
    GlobalData.dispatcher.on("SCENE_NPC_GATHER_STATE_UPDATE", this, this.gatherChanged);
    timer.every(LOOK_MS, this, this.choose);
    this.choose();
  }

  /** How often something may still be gathered; 999 is as often as one likes. */
  setRemainedTime(count: number): void {
    this.remaining = count;
  }

  stopCollect(): void {
    if (!this.isCollecting) return;
    const { told } = this;
    this.npcIds = [];
    this.currentId = 0;
    this.told = null;
    timer.clear(this, this.choose);
    GlobalData.dispatcher.off("SCENE_NPC_GATHER_STATE_UPDATE", this, this.gatherChanged);
    if (PlayerModel.instance.selectTargetType === NPCS) PlayerModel.instance.selectTarget(MONSTERS, -1);
    told?.();
  }

  /** Nothing has come of the last one: somebody else was faster, or it is still empty. */
  lookAgain(): void {
    this.isLost = true;
  }

  /** Things that somebody else has gathered come back later: the player's role waits for them. */
  private choose(): void {
    const player = PlayerModel.instance;
    const isChosen = this.currentId > 0 && player.selectTargetId === this.currentId;
    if (this.currentId > 0 && !isChosen) {
      this.stopCollect();
      return;
    }
    // Where nothing was left for a moment, the role has turned to something else by itself.
    const isSent = isChosen && player.selectTargetType === NPCS && !this.isLost;
    const isUnderWay = isSent && GameCenter.instance.getRoleByOcc(this.currentId) !== undefined;
    if (NpcModel.instance.isGathering || isUnderWay) return;
    const place = GameCenter.instance.getMyRole()?.property.get("transform");
    if (!place) return;
    const nearest = GameCenter.instance.filterNearbyRole(place.x, place.y, Number.POSITIVE_INFINITY, NPC, (role) =>
      this.npcIds.includes(role.property.get("occ") ?? 0),
    );
    const occ = nearest?.property.get("occ");
    if (!occ) return;
    this.currentId = occ;
    this.isLost = false;
    player.selectTarget(NPCS, occ);
  }

  private gatherChanged(): void {
    if (NpcModel.instance.isGathering) return;
    if (this.remaining !== NO_LIMIT) this.remaining--;
    if (this.remaining <= 0 || !this.goesOn) this.stopCollect();
    else if (this.currentId > 0) PlayerModel.instance.selectTarget(NPCS, this.currentId);
  }
}
