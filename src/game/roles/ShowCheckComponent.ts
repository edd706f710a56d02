import { RoleComponent } from "../entity/RoleComponent";

/** Shows a role as far as the scene wants it: crowds are thinned out. */
export class ShowCheckComponent extends RoleComponent {
  override setup(): void {
    this.check();
  }

  check(): void {
    const avatar = this.getProp("avatar");
    if (!avatar) return;
    avatar.showModel(avatar.isShow());
    this.owner.publish("modelVisible", avatar.checkIsShow());
  }
}
