import { summed } from "../../utils/summed";
import { formatItemData } from "../common/items";
import { ComposeCfg } from "../config/ComposeCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import type { ItemRecord } from "../player/messages";
import type { ResolveEntry } from "./ComposeCtrl";

const GAINS = 212;
const YIELDS_OF_ONE = 901007;

type Amount = readonly [itemId: number, count: number, ...rest: readonly unknown[]];

/** What some things dissolve into, equal items together, in the order in which they first occur. */
export function rewardsOf(items: readonly Amount[]): ItemRecord[] {
  const yields = items.flatMap(([itemId, count]) =>
    formatItemData(ComposeCfg.instance.getResolveCfgById(itemId)?.rewards ?? [], count),
  );
  return formatItemData(summed(yields));
}

/** Shows what dissolving has brought; one kind of thing has a dialog of its own. */
export function showYields(entries: readonly ResolveEntry[]): void {
  const [first] = entries;
  if (!first) return;
  const row = ComposeCfg.instance.getResolveCfgById(first[0]);
  const isOneKind = entries.every(([id]) => id === first[0]);
  const count = entries.reduce((sum, entry) => sum + entry[2], 0);
  if (isOneKind && row) openIfBuilt(YIELDS_OF_ONE, [row, count]);
  else openIfBuilt(GAINS, [rewardsOf(entries.map(([id, , held]) => [id, held] as const))]);
}
