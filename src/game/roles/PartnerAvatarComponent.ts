/*
 * Dresses a partner or pet in the first entry of its own "exterior", or 0 when it has none.
 */
import type { Role } from "../entity/Role";
import { AvatarOwner } from "./AvatarOwner";

/** A partner or a pet beside its player. */
export class PartnerAvatarComponent extends AvatarOwner {
  constructor(
    owner: Role,
    private readonly master: Role,
    layer: number,
    modelType: number,
  ) {
    super(owner, layer, modelType);
    this.avatar.ownerID = master.id;
    this.avatar._isMasterOwner = master.isMaster();
  }

  protected dress(): void {
    this.avatar.clothes = this.getProp("exterior")?.[0] ?? 0;
    // Its own direction wins, then the master's, then 0; a direction of 0 counts as given.
    this.avatar.direction = this.getProp("direction") ?? this.master.property.get("direction") ?? 0;
  }
}
