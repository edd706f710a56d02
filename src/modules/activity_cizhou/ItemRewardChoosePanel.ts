/*
 * Lets the common choosing dialog work with entries that carry more than an item. That dialog
 * knows only prizes, so it is given the items alone, and its filter, mark and choice are
 * translated back to whole entries.
 */
import { CommonRewardChooseAlert } from "../commonAlert/CommonRewardChooseAlert";
import type { AlertParams, Prize } from "../commonAlert/openAlert";
import type { ItemRewardChoosePanelVO } from "./rewardDialogs";

/** The player chooses one reward. */
export class ItemRewardChoosePanel extends CommonRewardChooseAlert {
  protected override setOpenParam(param: unknown): void {
    const [vo] = (param ?? []) as readonly ItemRewardChoosePanelVO[];
    if (!vo) return;
    // The key is the item array itself, so a prize is found only by the same reference; entries
    // with equal id and count stay apart.
    const entryOf = new Map(vo.chooseArr.map((entry) => [entry[0] as Prize, entry]));
    const entriesOf = (prizes: readonly Prize[]) => vo.chooseArr.filter(([item]) => prizes.includes(item));
    const { title, descTop, descBottom, descEmpty, filterFunc, chooseFunc, filerIdArr } = vo;
    super.setOpenParam({
      chooseArr: [...entryOf.keys()],
      title,
      descTop,
      descBottom,
      descEmpty,
      ...(filterFunc && { filterActiveFunc: (prizes) => filterFunc(entriesOf(prizes)).map(([item]) => item) }),
      // 1 marks a prize as chosen before, by the entry's own second element or by its item id in
      // filerIdArr.
      gettedCountFunc: (prize) => (entryOf.get(prize)?.[1] === 1 || filerIdArr?.includes(prize[0]) ? 1 : 0),
      chooseFunc: ([chosen]) => {
        const entry = chosen && entryOf.get(chosen);
        if (entry) chooseFunc?.(entry);
      },
    } as AlertParams[553]);
  }
}
