/*
 * Fills one member's place from his role in the scene, then leaves the life bar to the follower.
 */
import { GameCenter } from "../../game/GameCenter";
import { LifeFollower } from "../targetBar/LifeFollower";
import { ZDCompTeamPlayerUI } from "./ui/ZDCompTeamPlayerUI";

const FULL = 100;

/** One of the team: his head, his name and his life. */
export class ZDCompTeamPlayer extends ZDCompTeamPlayerUI {
  private readonly life = new LifeFollower((share) => {
    // A share of 0.5 makes the bar 50 wide.
    this.barHp.width = FULL * share;
  });

  protected override initialize(): void {
    super.initialize();
    this.compHead.showVip(false);
  }

  /** Who isn't in the scene leaves his place empty. */
  show(roleId: number | undefined): void {
    const role = roleId === undefined ? null : (GameCenter.instance.getRole(roleId) ?? null);
    this.visible = role !== null;
    // Runs for null as well, before the early return, so that an emptied place doesn't go on
    // following its former role.
    this.life.follow(role);
    if (!role) return;
    const { property } = role;
    this.txtName.text = property.get("name") ?? "";
    this.compHead.setHeadIcon(property.get("headIcon") ?? 0, property.get("occ") ?? 0);
    this.compHead.setHeadBg(property.get("headShot") ?? 0);
  }

  protected override onDestroy(): void {
    // Lets go of the role before the base class tears down the bar that the callback writes to.
    this.life.follow(null);
    super.onDestroy();
  }
}
