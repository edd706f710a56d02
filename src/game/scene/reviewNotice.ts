/*
 * Shows a fixed text in the dialog otherwise used for spending items: the parts it doesn't need
 * are hidden and the text gets the height and place of the border. The call returns at once, and a
 * click on the OK button destroys the dialog.
 */
import { CommonItemConsumeAlertUI } from "../../modules/common/ui/CommonItemConsumeAlertUI";
import { LayerManager } from "../../modules/layer/LayerManager";

const TEXT = [
  "尊敬的玩家，您好！本游戏背景世界观为虚构设定，与现实中的岚渊等非法行为无任何关联，仅供娱乐。",
  "保护文物，人人有责，游戏中的文物等元素仅为创作需要，切勿在现实中模仿相关行为。",
].join("<br/>");

/** Tells that the game is fiction, and waits for the player's nod. */
export function showReviewNotice(): void {
  const dialog = CommonItemConsumeAlertUI.create();
  const { contentTxt, borderImg, okBtn } = dialog;
  // A part the dialog doesn't have is skipped.
  for (const part of [dialog.item, dialog.cancelBtn, dialog.hintTxt, dialog.closeBtn]) if (part) part.visible = false;
  const { style } = contentTxt;
  style.fontFamily = "SimHei";
  style.fontSize = 28;
  style.valign = "middle";
  style.align = "left";
  style.lineHeight = 28;
  contentTxt.color = "#FFFFFF";
  contentTxt.y = borderImg.y;
  contentTxt.height = borderImg.height;
  contentTxt.innerHTML = TEXT;
  okBtn.x = 242;
  okBtn.on("click", null, () => dialog.destroy());
  dialog.centerX = dialog.centerY = 0;
  LayerManager.instance.addToLoadingLayer(dialog);
}
