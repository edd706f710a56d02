/*
 * Lets the player choose a number of flowers and send them to one target. Opening sets the target
 * and a count of 1, asks for that player's card and draws what is known already. The card's
 * arrival, a successful gift and a change of the bag each call `show` again.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { chatFacts } from "../chat/facts";
import { bigNumToString } from "../common/numbers";
import { NumInputCtrl } from "../widgets/NumInputCtrl";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import { FlowerSendUI } from "./ui/FlowerDialogsUI";

/** Sends flowers to somebody. */
export class ActivityCizhouFlowerGiftsDialog extends FlowerSendUI {
  private stepper!: NumInputCtrl;
  private target = 0;

  protected override initialize(): void {
    super.initialize();
    // `addListeners`, `setOpenParam` and `show` all use the stepper, so this must have run before
    // them.
    this.stepper = new NumInputCtrl(this.numInput, this.addBtn, this.subBtn, this.addTenBtn, this.subTenBtn);
    this.sendBtn.on("click", this, this.send);
    this.maxBtn.on("click", this, () => {
      this.stepper.value = this.stepper.max;
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.stepper.addListeners();
    for (const event of ["OTHER_PLAYER_INFO", "ActivityCizhouFlowerSendSuccess", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  protected override removeListeners(): void {
    // The stepper was hooked up by its own method, not through `addAutoListener`, so it has to be
    // released by hand.
    this.stepper.removeListeners();
    super.removeListeners();
  }

  /** The player's id, or a record that begins with it. */
  protected override setOpenParam(param: readonly [target: number | readonly [id: number, ...unknown[]]] | null): void {
    // No parameter gives target 0; `[7]` and `[[7, "name"]]` both give 7.
    const [target = 0] = param ?? [];
    this.target = typeof target === "number" ? target : target[0];
    this.stepper.value = 1;
  }

  override onOpened(): void {
    super.onOpened();
    chatFacts.askPlayer(this.target);
    this.show();
  }

  private show(): void {
    const { flower, held } = ActivityCizhouFlowerGameModel.instance;
    this.item.dataSource = [flower, 0, 0, null];
    this.heldTxt.text = `拥有${held}`;
    // Follows the bag, so the limit falls after a gift has been sent.
    this.stepper.max = held;
    const card = chatFacts.card();
    // The chat keeps a card that may belong to somebody else; only the target's own is written
    // into the fields below.
    if (card?.[1][0] !== this.target) return;
    // Read by position: the empty slots skip fields, and slot 15 is read separately for the
    // partner's name.
    const [, [, name, occ, level, rebirth, , , guild, fight, svip, , , frame, icon, vip]] = card;
    this.nameTxt.text = name;
    this.levelTxt.text = `等级：${rebirth}转${level}级`;
    this.fightTxt.text = `战力：${bigNumToString(fight)}`;
    this.guildTxt.text = `家族：${guild || "无"}`;
    this.loverTxt.text = `情缘：${card[15]?.[1] || "无"}`;
    this.head.setHeadIcon(icon, occ);
    this.head.setHeadBg(frame);
    this.head.setVip(vip, svip);
  }

  private send(): void {
    const { value, max } = this.stepper;
    // With none held and a count of 1, 1 > 0 opens the prompt for missing items and nothing is
    // sent.
    if (value > max) openLackPropAlert(ActivityCizhouFlowerGameModel.instance.flower, value);
    else ActivityCizhouFlowerGameCtrl.instance.getSendFlowerToSomeOne(this.target, value);
  }
}
