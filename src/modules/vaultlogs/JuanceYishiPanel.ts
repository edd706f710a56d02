/*
 * Lists one anecdote per group as the model picks them, and reads them again on opening and on
 * each update event.
 */
import { GlobalData } from "../../base/GlobalData";
import { noteOfAnecdote } from "./notes";
import { JuanceViewUI } from "./ui/JuanceViewUI";
import { VaultLogsModel } from "./VaultLogsModel";

/** What is told of the levels of the tomb. */
export class JuanceYishiPanel extends JuanceViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "VAULTLOGS_EVENT_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.topTxt.text = "每深入一层，便多一段旧事";
    this.update();
  }

  private update(): void {
    // An anecdote that yields no note becomes an empty array, which flatMap drops, so the list
    // gets no gaps.
    this.list.array = VaultLogsModel.instance.getYishiEventList.flatMap((told) => noteOfAnecdote(told) ?? []);
  }
}
