import { RoleComponent } from "../entity/RoleComponent";

/** Shows a role as far as the scene wants it: crowds are thinned out. */
export class ShowCheckComponent extends RoleComponent {
  override setup(): void {
    this.check();
  }

  check(): void {
    const avatar = this.getProp("avatar");
    avatar?.showModel(avatar.isShow());
  }
}
