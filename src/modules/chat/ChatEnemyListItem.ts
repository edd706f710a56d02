import type { Enemy } from "./messages";
import { showCard } from "./showCard";
import { ChatPersonItemUI } from "./ui/ChatPersonItemUI";

/** Somebody who has defeated the player; a tap shows who he is. */
export class ChatEnemyListItem extends ChatPersonItemUI {
  protected override initialize(): void {
    super.initialize();
    this.actBtn.visible = false;
    this.nameTxt.on("click", this, () => showCard(this.data?.[0] ?? 0));
  }

  override setData(enemy: Enemy | null): void {
    super.setData(enemy);
    this.nameTxt.text = enemy?.[1] ?? "";
    this.timesTxt.text = `${enemy?.[2] ?? 0}`;
  }
}
