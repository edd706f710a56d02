/*
 * Fills the strip that names the owner of a boss's drop and lets the player turn on him. show
 * takes an id and a name, looks up the role and hands it to LifeFollower, which reports its life
 * at once and again on changes to size the bar. Without a role the name still shows, but head,
 * life and button are hidden.
 */
import { chooseTarget } from "../../game/ai/targetChoosers";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import type { DropOwner } from "../dungeon/facts";
import { PlayerModel } from "../player/PlayerModel";
import { LifeFollower } from "./LifeFollower";
import { CompOwnerUI } from "./ui/CompOwnerUI";

/**
 * Equals the width of barHp in CompOwnerUI; half a life gives 95 pixels.
 */
const FULL = 190;

/** Who owns what the boss will drop; whoever may fight him can take it from him. */
export class ZDCompOwner extends CompOwnerUI {
  private owner: Role | null = null;
  private readonly life = new LifeFollower((share) => {
    this.barHp.width = FULL * share;
  });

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
    this.owner = role;
    this.life.follow(role);
    if (role) this.compHead.setHeadIcon(role.property.get("headIcon") ?? 0, role.property.get("occ") ?? 0);
  }

  protected override onDestroy(): void {
    // Takes the hp listener off the role, which may outlive this view.
    this.life.follow(null);
    super.onDestroy();
  }
}
