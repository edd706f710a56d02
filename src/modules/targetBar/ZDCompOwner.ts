import { chooseTarget } from "../../game/ai/targetChoosers";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import type { DropOwner } from "../dungeon/facts";
import { PlayerModel } from "../player/PlayerModel";
import { CompOwnerUI } from "./ui/CompOwnerUI";

const FULL = 190;

/** Who owns what the boss will drop; whoever may fight him can take it from him. */
export class ZDCompOwner extends CompOwnerUI {
  private owner: Role | null = null;

  protected override initialize(): void {
    super.initialize();
    this.compHead.showVip(false);
    this.btnFight.on("click", this, () => this.owner && chooseTarget(this.owner));
  }

  show(owner: DropOwner | null): void {
    this.visible = owner !== null;
    const [id, name] = owner ?? [0, ""];
    const role = GameCenter.instance.getRole(id) ?? null;
    const isOwn = id === PlayerModel.instance.actorId;
    this.txtOwnerName.text = name;
    this.txtDesc.visible = isOwn;
    this.btnFight.visible = !isOwn && role !== null && GameCenter.instance.isRoleEnemy(role);
    // Who is out of sight has no life to show.
    this.goHp.visible = this.compHead.visible = role !== null;
    this.follow(role);
  }

  private follow(role: Role | null): void {
    if (role === this.owner) return;
    this.owner?.property.off("hp", this, this.showLife);
    this.owner = role;
    if (!role) return;
    const { property } = role;
    this.compHead.setHeadIcon(property.get("headIcon") ?? 0, property.get("occ") ?? 0);
    property.on("hp", this, this.showLife);
    this.showLife();
  }

  private showLife(): void {
    const [now, most] = this.owner?.property.get("hp") ?? [0, 1];
    this.barHp.width = FULL * Math.min(1, Math.max(0, now / most));
  }

  protected override onDestroy(): void {
    this.follow(null);
    super.onDestroy();
  }
}
