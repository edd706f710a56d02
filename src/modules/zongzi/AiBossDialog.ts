import { GlobalData } from "../../base/GlobalData";
import { bossGroups } from "./bossGroups";
import { AiBossDialogUI } from "./ui/AiBossDialogUI";

/** Here the player chooses all bosses that he follows. */
export class AiBossDialog extends AiBossDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.btnList.selectEnable = true;
    this.btnList.selectHandler = (index) => this.choose(index);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["MULTI_BOSS_FOLLOWS_UPDATE", "DUNGEON_BOSS_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.btnList.refresh());
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.btnList.array = bossGroups();
    this.choose(0);
  }

  private choose(index: number): void {
    this.btnList.selectedIndex = index;
    this.list.array = bossGroups()[index]?.bossIds ?? [];
  }
}
