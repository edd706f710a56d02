/*
 * Shows the lines about lost titles that PlayerTitleCtrl joins into HTML, and lets the player hide
 * such notices for the rest of the day.
 */
import { PlayerTitleCtrl } from "./PlayerTitleCtrl";
import { PlayerTitleChangeAlertUI } from "./ui/PlayerTitleChangeAlertUI";

/**
 * The height of contentPanel in the layout; the two must change together.
 */
const ROOM = 170;

/** What has become of the player's titles while he looked elsewhere. */
export class PlayerTitleChangeAlert extends PlayerTitleChangeAlertUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    style.fontSize = 24;
    style.leading = 4;
    style.align = "center";
    this.contentTxt.color = "#ffffff";
    this.okBtn.on("click", this, () => this.close());
    this.checkBtn.on("click", this, () => {
      const ctrl = PlayerTitleCtrl.instance;
      ctrl.setNotShowTittleAlert(!ctrl.getNotShowTittleAlert());
      this.checkBtn.selected = ctrl.getNotShowTittleAlert();
    });
  }

  protected override setOpenParam(html: string | null): void {
    this.contentTxt.innerHTML = html ?? "";
    const { contextHeight } = this.contentTxt;
    this.contentTxt.height = contextHeight;
    // Short text is centred: a height of 70 gives y = 50. Text of 250 would give -40, so it is
    // held at 0 and starts at the top of the panel.
    this.contentTxt.y = Math.max(0, Math.floor((ROOM - contextHeight) / 2));
    this.contentPanel.scrollTo(0, 0);
    this.checkBtn.selected = PlayerTitleCtrl.instance.getNotShowTittleAlert();
  }
}
