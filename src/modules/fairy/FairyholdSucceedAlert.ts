/*
 * Pages through the escort log one entry at a time. The buttons, the log event and the opening all
 * go through turn, which moves the place and redraws.
 */
import { GlobalData } from "../../base/GlobalData";
import { FairyModel } from "./FairyModel";
import { FairyholdSucceedAlertUI } from "./ui/FairyholdSucceedAlertUI";

/** One after the other, who has helped whom; the newest first. */
export class FairyholdSucceedAlert extends FairyholdSucceedAlertUI {
  /**
   * Index into the log, where 0 is the newest entry.
   */
  private place = 0;

  protected override initialize(): void {
    super.initialize();
    this.newerBtn.on("click", this, this.turn, [-1]);
    this.olderBtn.on("click", this, this.turn, [1]);
  }

  protected override addListeners(): void {
    super.addListeners();
    // A step of 0 redraws and brings the place back into range if the log has become shorter.
    this.addAutoListener(GlobalData.dispatcher, "FAIRY_LOG_UPDATE", this, this.turn, [0]);
  }

  override onOpened(): void {
    super.onOpened();
    this.place = 0;
    this.turn(0);
  }

  private turn(by: number): void {
    const { log } = FairyModel.instance;
    // With three entries, a step of 1 from place 2 stays at 2. An empty log gives -1 from the
    // inner bound, which the outer one lifts to 0; the item then gets null and both buttons are
    // disabled.
    this.place = Math.max(0, Math.min(log.length - 1, this.place + by));
    this.logItem.data = log[this.place] ?? null;
    this.newerBtn.disabled = this.place === 0;
    this.olderBtn.disabled = this.place >= log.length - 1;
  }
}
