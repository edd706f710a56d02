/*
 * Shows groups of bosses as tabs and the bosses of the chosen group as a list. Opening takes a
 * function id, finds its tab and selects it, and from then on a tap on a tab goes through the same
 * path.
 */
import { GlobalData } from "../../base/GlobalData";
import { bossGroups } from "./bossGroups";
import { AiBossDialogUI } from "./ui/AiBossDialogUI";

/** Here the player chooses all bosses that he follows. */
export class AiBossDialog extends AiBossDialogUI {
  private funcId = 0;

  /** The function whose bosses are shown first. */
  protected override setOpenParam(funcId: number | null): void {
    this.funcId = funcId ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.btnList.selectEnable = true;
    this.btnList.selectHandler = (index) => this.choose(index);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["MULTI_BOSS_FOLLOWS_UPDATE", "DUNGEON_BOSS_UPDATE"] as const) {
      // Redraws the tabs alone; the list of bosses is left as it is.
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.btnList.refresh());
    }
  }

  override onOpened(): void {
    super.onOpened();
    const groups = bossGroups();
    // An id that no group has gives -1, which becomes 0, the first tab.
    const wanted = Math.max(
      0,
      groups.findIndex(({ funcId }) => funcId === this.funcId),
    );
    // The tabs must be there before one is selected and scrolled to.
    this.btnList.array = groups;
    this.choose(wanted);
    this.btnList.scrollTo(wanted);
  }

  private choose(index: number): void {
    this.btnList.selectedIndex = index;
    // An index without a group empties the list.
    this.list.array = bossGroups()[index]?.bossIds ?? [];
  }
}
