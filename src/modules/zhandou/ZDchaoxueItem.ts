/*
 * Shows one rival as a row and keeps its life bar in step with his role. The row data gives name
 * and state at once, while head and life come from the role, which may turn up later through
 * findRole. Both ways end in follow, which owns the single "hp" listener.
 */
import { targetChoosers } from "../../game/ai/targetChoosers";
import type { Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { isFighting, ownsDrops, type PlayerRow } from "../bossDungeon/rivals";
import { setHeadBg, setHeadIcon } from "../common/heads";
import { isTongXianMeng } from "../common/isTongXianMeng";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ZDchaoxueItemUI } from "./ui/ZDchaoxueItemUI";

/**
 * Full width of the life bar; it has to match the width of "process" in ZDchaoxueItemUI.
 */
const BAR = 122;

/** A rival in the holy domain; a tap sends the role against him. */
export class ZDchaoxueItem extends ZDchaoxueItemUI {
  private role: Role | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this, "click", this, this.attack);
  }

  protected override removeListeners(): void {
    // Lets go of the role first, or its property would go on calling a row that is no longer in
    // use.
    this.follow(null);
    super.removeListeners();
  }

  override setData(row: PlayerRow | null): void {
    super.setData(row);
    if (!row) return;
    const [id, name, state] = row;
    this.playerName.text = name;
    this.playerName.color = isFighting(state) ? "#ff6a4a" : "#ffffff";
    this.guishu.visible = ownsDrops(state);
    this.zhandouFlag.visible = isFighting(state);
    this.follow(GameCenter.instance.getRole(id) ?? null);
  }

  /** A player is known before his role is there. */
  findRole(): void {
    // Does nothing once a role is followed, so it can be called again and again.
    if (this.data && !this.role) this.follow(GameCenter.instance.getRole(this.data[0]) ?? null);
  }

  private follow(role: Role | null): void {
    // Leaving the old role before joining the new one keeps one listener, even if the same role
    // comes twice.
    this.role?.property.off("hp", this, this.showLife);
    this.role = role;
    if (!role) return;
    const { property } = role;
    setHeadIcon(this.icon, property.get("occ") ?? 0, property.get("headIcon") ?? 0);
    setHeadBg(this.shoticon, property.get("headShot") ?? 0);
    property.on("hp", this, this.showLife);
    this.showLife();
  }

  private showLife(): void {
    // The life is a pair of current and full value: [50, 200] gives 122 * 0.25 = 30.5. More than
    // full stays at 122, and zero still leaves a width of 1.
    const [now, most] = this.role?.property.get("hp") ?? [0, 1];
    this.process.width = Math.max(1, BAR * Math.min(1, now / most));
  }

  private attack(): void {
    const id = this.data?.[0];
    if (!id) return;
    // Members of the same guild only bring up a notice; for others the chooser of the current
    // scene decides, and a scene without one ignores the tap.
    if (isTongXianMeng(id)) SystemNoticeManager.instance.addNotice("不可攻击同一帮会玩家", true);
    else targetChoosers.get(SceneUtil.currScene)?.(id, false);
  }
}
