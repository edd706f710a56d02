import type { Role } from "../entity/Role";
import { AvatarOwner } from "./AvatarOwner";

/** Where a look holds what clients show beside a role. */
const BESIDE = 5;

/** A unit that only this client knows: it looks as another role says, and is seen as long as that one is. */
export class ZVClientAvatarComponent extends AvatarOwner {
  constructor(
    owner: Role,
    /** May be the unit itself. */
    private readonly master: Role,
    layer: number,
    modelType: number,
    isMaster = true,
  ) {
    super(owner, layer, modelType);
    this.avatar.ownerID = master.id;
    this.avatar._isMasterOwner = isMaster;
  }

  override setup(): void {
    super.setup();
    this.master.property.on("exterior", this, this.dress);
    this.addAutoListener(this.master, "visible", this, this.onOwnerVisible);
    this.addAutoListener(this.master, "modelVisible", this, this.followModel);
  }

  override teardown(): void {
    this.master.property.off("exterior", this, this.dress);
    super.teardown();
  }

  protected dress(): void {
    this.avatar.clothes = this.master.property.get("exterior")?.[BESIDE] ?? 0;
    this.avatar.direction = this.getProp("direction") ?? 0;
  }

  private onOwnerVisible(value: boolean): void {
    if (this.avatar.visible !== value) this.owner.publish("visible", value);
  }

  private followModel(value: boolean): void {
    this.avatar.showModel(value);
    this.checkShadow();
  }
}
