/*
 * Shows a single row of final_mystic in a dialog, with its texts, its picture and up to three
 * rewards. setOpenParam fills the view and keeps the row; a click on the button later reads that
 * kept row to open the function it names.
 */
import type { RowOf } from "../../../content/table";
import { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import { Image } from "../../engine/ui/Image";
import { WindowManager } from "../core/WindowManager";
import { isOffered } from "../main/entries";
import { VaultLogsMysAlertUI } from "./ui/VaultLogsMysAlertUI";

const MYSTERIES = 1287;
const pictureOf = (name: string): string => `resources/ui/lanyuan/${name}.png`;

/** One of the mysteries of the tomb, and the way to it. */
export class VaultLogsMysAlert extends VaultLogsMysAlertUI {
  private mystery: RowOf<"final_mystic"> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btn_go, "click", this, this.go);
  }

  protected override setOpenParam(param: readonly [RowOf<"final_mystic">] | null): void {
    const [mystery] = param ?? [];
    // Opened without a row, the view and the kept row stay as they were.
    if (!mystery) return;
    this.mystery = mystery;
    this.lb_name.text = mystery.name;
    this.lb_desc.text = mystery.desc;
    this.lb_time.text = mystery.time;
    this.img_content.skin = pictureOf(mystery.picture);
    for (const [i, box] of [this.reward0, this.reward1, this.reward2].entries()) {
      // The number of pictures decides: with two of them the third box is hidden. A missing name
      // becomes an empty text.
      box.visible = i < mystery.rewardPictures.length;
      if (box.visible) fill(box, mystery.rewardPictures[i] ?? "", mystery.rewardNames[i] ?? "");
    }
    this.btn_go.visible = isOffered(mystery.funcId);
  }

  private go(): void {
    this.close();
    // The list this dialog was opened from goes too, so that neither lies over the window opened
    // next.
    WindowManager.instance.close(MYSTERIES);
    if (this.mystery) WindowManager.instance.openByActionId(this.mystery.funcId);
  }
}

function fill(box: Box, picture: string, name: string): void {
  const [image, text] = [box.getChildByName("img_icon"), box.getChildByName("lb_name")];
  if (image instanceof Image) image.skin = pictureOf(picture);
  if (text instanceof Text) text.text = name;
}
