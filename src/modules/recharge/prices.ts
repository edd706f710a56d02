import { SDKManager } from "../../base/platform/SDKManager";
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";

/** That host sells its own currency under iOS: ten diamonds a yuan. */
const DIAMONDS_EACH = 10;
const DIAMOND = "common/img_douzuan.png";
const LABEL_PICTURE = 40;
const FLATTENED = 0.75;

const withoutYuan = (text: string): string => text.replace("元", "");

function inDiamonds(price: number, left: string, right: string, width: number, height: number, color: string): string {
  const picture = `<img src='${DIAMOND}' style='width: ${width}px; height: ${height}px;'/>`;
  const amount = `<span style='color:${color}'>${price * DIAMONDS_EACH}${withoutYuan(right)}</span>`;
  return `${withoutYuan(left)}${picture}${amount}`;
}

/** Writes a price on a button. Where it is shown in diamonds, it stands in the rich text beside the button. */
export function setBtnPrize(
  button: Button,
  currency: HTMLDivElement | null,
  price: number,
  left = "",
  right = "",
): void {
  const isInDiamonds = currency !== null && SDKManager.isTTIOS();
  button.label = isInDiamonds ? "" : `${left}${price}${right}`;
  if (currency) currency.innerHTML = isInDiamonds ? inDiamonds(price, left, right, 45, 36, "#ffffff") : "";
}

/** The same for a text. */
export function setLblPrize(
  label: Text,
  currency: HTMLDivElement | null,
  price: number,
  left = "",
  right = "",
  pictureSize = LABEL_PICTURE,
): void {
  const isInDiamonds = currency !== null && SDKManager.isTTIOS();
  label.text = isInDiamonds ? "" : `${left}${price}${right}`;
  if (!currency) return;
  const color = `${label.color}`;
  if (isInDiamonds) currency.color = color;
  const height = Math.floor(pictureSize * FLATTENED);
  currency.innerHTML = isInDiamonds ? inDiamonds(price, left, right, pictureSize, height, color) : "";
}

/** An amount of money for a text, with its unit unless the text names it. */
export function getPrizeStr(amount: number, withUnit = true): string {
  if (!withUnit) return `${amount}`;
  return SDKManager.isTTIOS() ? `${amount * DIAMONDS_EACH}钻` : `${amount}元`;
}
