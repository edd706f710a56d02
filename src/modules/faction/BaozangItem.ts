/*
 * Draws one treasure box and makes its button the next step for that box. A row is the box tuple
 * and a kind, where 1 is the player's own box and another value one that he can help with. setData
 * paints everything; the timer and the money event repaint just the time and the price. labelOf
 * and act branch on the same kind and states, so a change to one needs the same change in the
 * other.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { setHeadIcon, setHeadIconMask } from "../common/heads";
import { getIconById } from "../common/items";
import { timeStampToMMSS } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { dressButton } from "./buttonLooks";
import { FactionCtrl } from "./FactionCtrl";
import { BoxState } from "./messages";
import { BaozangItemUI, type BoxRow } from "./ui/BaozangItemUI";

const OWN = 1;
const SPEED_UP = 901850;
const SECOND = 1000;
const HEAD_RADIUS = 27;

/** A treasure box, and what the player can do with it now. */
export class BaozangItem extends BaozangItemUI {
  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.headImg, HEAD_RADIUS, HEAD_RADIUS, HEAD_RADIUS - 1);
    this.btn.on("click", this, this.act);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showTime);
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_UPDATE_MONEY", this, this.showCost);
  }

  protected override removeListeners(): void {
    // The timer isn't an auto listener, so it is stopped by hand; otherwise it would tick on for a
    // row that is gone.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override setData(row: BoxRow | null): void {
    super.setData(row);
    if (!row) return;
    // Read by position: 8, skipped here, is the time that showTime needs, 9 is the helper's name
    // and 11 the price as pairs of item id and count.
    const [[, , quality, state, name, occ, headIcon, , , helper, hasAsked, cost], kind] = row;
    const isOwn = kind === OWN;
    const isFound = state === BoxState.found;
    this.typeImg.skin = `faction/txt_xm_bz${quality}.png`;
    this.iconImg.skin = `faction/image_xm_bx${quality}.png`;
    setHeadIcon(this.headImg, occ, headIcon, false);
    this.nameTxt.text = name;
    this.rewardList.array = (DataCfg.getCfgById("faction_box", quality)?.rewards ?? []).map(([id, count]) => [
      id,
      count,
      0,
      null,
    ]);
    // Digging is the step that costs something, so the price shows for an own, found box, and an
    // empty price means that it is free.
    this.propBox.visible = isOwn && isFound && cost.length > 0;
    this.showCost();
    this.helpManTxt.visible = helper !== "";
    this.helpManTxt.text = `协助者：${helper}`;
    this.tipTxt.visible = helper === "";
    this.tipTxt.text = isFound ? "挖掘后需一位盟友协助" : "打开需要一位盟友协助";
    const label = this.labelOf(isOwn, state, hasAsked);
    // The text takes the place of the button when there is nothing to tap.
    this.helpedTxt.visible = label === "";
    this.btn.visible = label !== "";
    this.btn.y = this.propBox.visible ? 62 : 40;
    dressButton(this.btn, state === BoxState.helped ? "secondary" : "primary", label);
    // The dot marks what can be had at no cost: opening a ready box, or digging a found one
    // without a price.
    this.dotImg.visible = isOwn && (state === BoxState.ready || (isFound && cost.length === 0));
    this.dotImg.y = this.btn.y - 10;
    // Has to come last: for a helped box it hides tipTxt again and replaces the helper's line set
    // above with one that has the time.
    this.showTime();
  }

  /** Without a word there is nothing to do but wait. */
  private labelOf(isOwn: boolean, state: BoxState, hasAsked: boolean): string {
    if (!isOwn) return "协助";
    // Reads the stored row, so it gives the right word only after super.setData has run.
    if (state === BoxState.found) return this.data?.[0][11].length ? "挖掘" : "免费挖掘";
    if (state === BoxState.dug) return hasAsked ? "" : "求助";
    return state === BoxState.helped ? "加速" : "打开";
  }

  private showCost(): void {
    // Only the first pair of the price is shown. Without a row or a price both values are 0 and
    // the icon is cleared.
    const [[itemId = 0, count = 0] = []] = this.data?.[0][11] ?? [];
    this.propImg.skin = itemId > 0 ? getIconById(itemId, true) : "";
    this.propTxt.text = `${count}`;
    this.propTxt.color = getPropCountById(itemId) >= count ? COLOR_GREEN : COLOR_RED;
  }

  private showTime(): void {
    const [box] = this.data ?? [];
    // In other states the texts from setData stay as they are.
    if (box?.[3] !== BoxState.helped) return;
    this.tipTxt.visible = false;
    this.helpManTxt.text = `协助者：${box[9]}  ${timeStampToMMSS(box[8])}`;
  }

  private act(): void {
    const [box, kind] = this.data ?? [];
    if (!box) return;
    // cost is the first pair, or undefined when the price is empty; that parts paid digging, which
    // goes through a confirmation, from free digging.
    const [id, ownerId, , state, , , , , , , , [cost]] = box;
    const { instance: ctrl } = FactionCtrl;
    if (kind !== OWN) ctrl.helpWithBox(ownerId, id);
    else if (state === BoxState.found && cost) useCurrencyConfirm(cost[0], cost[1], () => ctrl.digBox(id));
    else if (state === BoxState.found) ctrl.digBox(id);
    else if (state === BoxState.dug) ctrl.askForHelp(id);
    else if (state === BoxState.ready) ctrl.openBox(id);
    else WindowManager.instance.openDialog(SPEED_UP, id);
  }
}
