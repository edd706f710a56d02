import { RoleAvatar } from "../avatar/RoleAvatar";
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { type ShadowRecord, shadowOf } from "../world/ShadowComponent";

/** Shows a role: its model in a layer of the world, and the shadow below it. */
export abstract class AvatarOwner extends RoleComponent {
  protected readonly avatar: RoleAvatar;
  protected readonly shadow: ShadowRecord;
  private isCast = false;

  constructor(
    owner: Role,
    private readonly layer: number,
    modelType: number,
    usePhy = false,
  ) {
    super(owner);
    this.avatar = new RoleAvatar(owner.center.isQtm, usePhy);
    this.avatar.modelType = modelType;
    this.avatar.roleID = owner.id;
    this.shadow = shadowOf(this.getID(), this.avatar.transform);
    // The components that follow look for these when they are made.
    this.property.set("avatar", this.avatar);
    this.property.set("transform", this.avatar.transform);
    this.property.set("shadow", this.shadow);
  }

  getRoot(): RoleAvatar {
    return this.avatar;
  }

  override setup(): void {
    this.avatar.reset("");
    this.dress();
    this.center.world.publish("addToLayer", this.layer, this.avatar);
    this.checkShadow();
    this.addAutoListener(this.owner, "visible", this, this.visible);
    this.addAutoListener(this.owner, "modelVisible", this, this.checkShadow);
    if (!this.center.checkUnitVisibleByOcc(this.getOcc())) this.visible(false);
  }

  override teardown(): void {
    this.avatar.removeSelf();
    this.castShadow(false);
  }

  override destory(): void {
    this.avatar.destroy();
  }

  /** Gives the model its look. */
  protected abstract dress(): void;

  visible(value: boolean): void {
    this.property.set("visible", value);
    if (this.avatar.visible === value) return;
    this.avatar.visible = value;
    this.checkShadow();
  }

  /** Who can't be seen or lies on the ground throws no shadow. */
  protected checkShadow(): void {
    this.castShadow(this.avatar.isVisible && !this.owner.isDeath());
  }

  protected castShadow(value: boolean): void {
    if (this.isCast === value) return;
    this.isCast = value;
    this.center.world.publish("castShadow", value, this.shadow);
  }
}
