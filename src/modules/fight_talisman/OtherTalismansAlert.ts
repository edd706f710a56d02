/*
 * Shows which talisman steps belong to the player on the open card. On opening, the records come
 * from slot 12 of that card and pick the config rows that share a recharge id with one of them.
 * Without a card the list stays empty.
 */
import type { RowOf } from "../../../content/table";
import { chatFacts } from "../chat/facts";
import { DataCfg } from "../config/DataCfg";
import { CustomList } from "../widgets/CustomList";
import { FightTalismanItem } from "./FightTalismanItem";
import { OtherTalismansAlertUI } from "./ui/OtherTalismansAlertUI";

type Entry = RowOf<"fight_talisman">;

/** The talismans of the player whose card is open, step by step. */
export class OtherTalismansAlert extends OtherTalismansAlertUI {
  private readonly list = CustomList.create<CustomList<Entry>>("v", 0, 0, 601, 724, FightTalismanItem, 8);

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
  }

  override onOpened(): void {
    super.onOpened();
    const records = chatFacts.card()?.[12] ?? [];
    // Handed over before the rows, so the records are already there when the rows arrive.
    this.list.setExternalData(records);
    this.list.datas = DataCfg.rows("fight_talisman").filter((entry) => records.some(([id]) => id === entry.rechargeId));
  }
}
