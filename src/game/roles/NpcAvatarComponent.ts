/*
 * Dresses an npc from its NpcCfg row: model, scale, a fixed facing and a first action. The row is
 * looked up by occupation, so a change of "occ" runs dress again. On the boss home scenes a
 * GATHER_OBJ_ADD event does the same, which lets a coffin change from standing to opened once
 * openedCoffins says so.
 */
import { GlobalData } from "../../base/GlobalData";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { PlayerModel } from "../../modules/player/PlayerModel";
import { ModelType, STAND } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { SceneUtil } from "../scene/SceneUtil";
import { AvatarOwner } from "./AvatarOwner";

const SOUTH_ANGLE = 90;
const WEST_ANGLE = 180;
const COFFIN = 3010001;
const OPENED = 12;
const BOSS_HOMES = [12, 44];

/** Tells which coffins the player has opened; set by the boss home. */
export const openedCoffins = { has: (_roleId: number): boolean => false };

/** Who and what stands on a map. */
export class NpcAvatarComponent extends AvatarOwner {
  constructor(owner: Role, layer: number) {
    super(owner, layer, ModelType.partner);
  }

  override setup(): void {
    super.setup();
    this.property.on("occ", this, this.dress);
    if (BOSS_HOMES.includes(SceneUtil.currScene)) GlobalData.dispatcher.on("GATHER_OBJ_ADD", this, this.dress);
  }

  override teardown(): void {
    this.property.off("occ", this, this.dress);
    // Taken off without asking for the scene, because currScene may differ by now from what it was
    // at setup.
    GlobalData.dispatcher.off("GATHER_OBJ_ADD", this, this.dress);
    super.teardown();
  }

  updateCloth(model: number): void {
    this.avatar.clothes = model;
    this.avatar.direction = WEST_ANGLE;
  }

  setShowShaddow(value: boolean): void {
    this.castShadow(value);
  }

  protected dress(): void {
    const row = NpcCfg.instance.getCfgById(this.getOcc());
    // Without a row or a positive model the avatar keeps the look and the action it had.
    if (!row || row.model <= 0) return;
    this.avatar.clothes = row.model;
    this.avatar.direction = SOUTH_ANGLE;
    this.avatar.setScale(row.scale || 1);
    this.avatar.playAction(this.isOpenedByPlayer(row.model) ? OPENED : STAND);
  }

  private isOpenedByPlayer(model: number): boolean {
    const isOwn = this.getProp("own") === PlayerModel.instance.actorId;
    // A coffin shows as opened only if it belongs to this player and stands in a boss home;
    // openedCoffins is asked last, by the role's id.
    return model === COFFIN && isOwn && BOSS_HOMES.includes(SceneUtil.currScene) && openedCoffins.has(this.owner.id);
  }
}
