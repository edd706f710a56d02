/*
 * Fills a dialog with the rewards of an ended event and counts down to closing it. The constructor
 * puts the list and the click handler on the dialog; show fills the list and starts the timer that
 * runs tick. The dialog has to call leave when it closes, which stops the timer and asks for the
 * change of scene.
 */
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { BlendCfg } from "../config/BlendCfg";
import type { BaseDialog } from "../core/BaseDialog";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";

const COUNTDOWN = 10303;
const SECOND = 1000;

interface Parts extends BaseDialog {
  readonly okBtn: Button;
  readonly emptyTxt: Text;
}

/** The end of a timed event: its rewards, and a countdown after which the player leaves. */
export class EventResult {
  private readonly list: CustomList<ItemRecord>;
  private seconds = 0;

  constructor(
    private readonly dialog: Parts,
    [x, y, width, height]: readonly [number, number, number, number],
  ) {
    this.list = CustomList.create("v", x, y, width, height, BaseItem, 30, 4) as CustomList<ItemRecord>;
    dialog.addChild(this.list);
    dialog.okBtn.on("click", this, () => dialog.close());
  }

  show(rewards: readonly ItemRecord[] | null): void {
    this.list.datas = rewards ?? [];
    this.dialog.emptyTxt.visible = this.list.datas.length === 0;
    // The setting is in milliseconds: 10000 gives 10, so the button shows 10 at once and 0 ten
    // seconds later, and the tick after that closes the dialog. A missing setting starts the count
    // at 0.
    this.seconds = (BlendCfg.instance.getIntParam(COUNTDOWN)?.[0] ?? 0) / SECOND;
    this.dialog.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /** However the dialog closes, the player leaves. */
  leave(): void {
    this.dialog.clearTimer(this, this.tick);
    void DungeonCtrl.instance.reqEnterScene(0);
  }

  private tick(): void {
    this.dialog.okBtn.label = `确定(${this.seconds})`;
    if (this.seconds < 0) this.dialog.close();
    this.seconds--;
  }
}
