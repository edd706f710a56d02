/*
 * Shows the gathered drops in a horizontal list near the bottom of the screen. Opening the panel
 * and each update event hand the list the current drops of AdventureModel. Closing empties the
 * list but leaves the model's drops alone.
 */
import { GlobalData } from "../../base/GlobalData";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { AdventureModel } from "./AdventureModel";
import { AdventureMonsterViewUI } from "./ui/AdventureMonsterViewUI";

const MAIN_UI = 3;
/**
 * The list is scaled as a whole, so its width of 400 takes 400 × 0.8 = 320 on the panel.
 */
const [WIDTH, SLOT, GAP, SCALE] = [400, 100, 10, 0.8];

/** What has dropped so far, while the player fights on. */
export class AdventureMonsterPanel extends AdventureMonsterViewUI {
  private readonly list = CustomList.create("h", 92, 90, WIDTH, SLOT, BaseItem, GAP) as CustomList<ItemRecord>;

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.centerX = 0;
    this.bottom = 232;
    this.list.fadeInTween = false;
    this.list.scale(SCALE, SCALE);
    this.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ADVENTURE_DROP_ITEMS_UPDATE", this, this.update);
    // One click moves the list by its full width, back here and forward with the other button.
    this.addAutoListener(this.preBtn, "click", this, () => this.list.scroll(-WIDTH));
    this.addAutoListener(this.nextBtn, "click", this, () => this.list.scroll(WIDTH));
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  protected override onCloseed(): void {
    this.list.datas = [];
    super.onCloseed();
  }

  private update(): void {
    const { dropItems } = AdventureModel.instance;
    if (dropItems.length === 0) return;
    const { scrollPos } = this.list;
    this.list.datas = dropItems;
    // The position is read before the data is replaced and set again afterwards, so a player who
    // has scrolled stays where he was when something new drops.
    this.list.scrollTo(scrollPos);
  }
}
