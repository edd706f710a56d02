import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Claimable } from "../widgets/Claimable";
import { JiazuClaimAlertUI } from "./ui/JiazuClaimAlertUI";

const CHANGES: readonly GameSignal[] = ["JIAZU_SELF_RES", "JIAZU_HURT_RES"];

/** What members can claim for one thing. */
export abstract class JiazuClaimAlert extends JiazuClaimAlertUI {
  protected abstract readonly title: string;
  protected abstract get about(): string;
  protected abstract get rows(): readonly Claimable[];

  protected override addListeners(): void {
    super.addListeners();
    for (const event of CHANGES) this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = this.title;
    this.refresh();
  }

  private refresh(): void {
    this.aboutTxt.text = this.about;
    this.list.rows = this.rows;
  }
}
