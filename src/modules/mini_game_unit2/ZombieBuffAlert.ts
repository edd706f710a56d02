/*
 * Lets the player pick one buff while the run is paused. Opening takes the drawn pool and shows it
 * above what he already owns; picking one hands it to the buff model and closes the window.
 * Whatever closes it, onClosed empties the pool and calls back the game, which lifts the pause.
 */
import { GlobalData } from "../../base/GlobalData";
import { CustomList } from "../widgets/CustomList";
import { type Buff, MiniZombieBuffModel } from "./MiniZombieBuffModel";
import { ZombieBuffAlertUI } from "./ui/ZombieBuffAlertUI";
import { ZombieBuffItem } from "./ZombieBuffItem";
import { ZombieBuffLine } from "./ZombieBuffLine";

const [GAP, PER_ROW] = [12, 5];

/** The run stands while the player chooses what makes him stronger. */
export class ZombieBuffAlert extends ZombieBuffAlertUI {
  private readonly choices = CustomList.create("v", 0, 0, 580, 480, ZombieBuffLine, GAP) as CustomList<Buff>;
  private readonly owned = CustomList.create("v", 0, 0, 540, 150, ZombieBuffItem, 8, PER_ROW) as CustomList;
  /**
   * Set by whoever opens the window; the run stays paused until it is called.
   */
  private whenClosed: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.listBuff.addChild(this.choices);
    this.listOwn.addChild(this.owned);
    this.choices.selectEnable = true;
    this.choices.on("select", this, this.choose);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MINI_GAME_ZOMBIE_UPDATE_BUFF", this, this.showOwned);
  }

  protected override setOpenParam([whenClosed]: readonly [() => void]): void {
    this.whenClosed = whenClosed;
  }

  override onOpened(): void {
    super.onOpened();
    const pool = MiniZombieBuffModel.instance.getBuffPool(false);
    if (pool.length === 0) {
      console.warn("there is nothing to choose in the game against the dead");
      // With nothing to offer, closing still reaches the callback, so the run goes on instead of
      // standing still for good.
      this.close();
      return;
    }
    // Takes back the pick of an earlier opening before the new rows come in.
    this.choices.selectedIndex = -1;
    this.choices.datas = pool;
    this.showOwned();
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    MiniZombieBuffModel.instance.clearBuffPool();
    // The field is emptied before the call, so one opening can't call back twice.
    const { whenClosed } = this;
    this.whenClosed = null;
    whenClosed?.();
  }

  private showOwned(): void {
    this.owned.datas = MiniZombieBuffModel.instance.getBuffs();
  }

  private choose(): void {
    const buff = this.choices.selectedData;
    // A selection that was only reset has no data and must not close the window.
    if (!buff) return;
    // The buff is handed over before closing, since onClosed clears the pool and sets the run
    // going.
    MiniZombieBuffModel.instance.addBuff(buff);
    this.close();
  }
}
