import type { Content } from "../table";
import { giftAt } from "./economy";
import { type FunctionId, plan, QUIETLY, tabsOf } from "./openings";

type OpenRow = NonNullable<Content["action_open"]>[number];
type Item = readonly [itemId: number, count: number];

/** What a feature says of its function: where its entry stands, and what else the announcement brings. */
type Entry = Omit<OpenRow, "id" | "openCond" | "group"> & { readonly gift?: readonly Item[] };

const BY_GATE = 2;
const GATES = "tianguan";

/**
 * Rows that bring functions of the plan into the game. A feature puts them among its own:
 * `...opens({ 100: {}, 45: { gift: [[11140001, 20]] } })`.
 */
export function opens(entries: { readonly [Id in FunctionId]?: Entry }) {
  const action_open: OpenRow[] = [];
  const action_preview: NonNullable<Content["action_preview"]>[number][] = [];
  for (const [place, [condition, icon, ...functions]] of plan.entries()) {
    const [kind, value] = condition;
    const openCond = value > 0 ? [[condition]] : [];
    const [announced] = functions;
    for (const [id, name] of functions) {
      const entry = entries[id];
      if (!entry) continue;
      const { gift = [], ...row } = entry;
      const tabs = tabsOf[id] ?? [];
      action_open.push({ name, ...row, id, openCond, group: tabs.length > 0 ? [tabs[0] as number, ...tabs] : [] });
      const isQuiet = icon === QUIETLY;
      if (id !== announced[0] || (isQuiet && kind !== BY_GATE)) continue;
      const picture = isQuiet ? GATES : icon;
      action_preview.push({
        funcId: id,
        entryIcon: picture,
        listIcon: picture,
        previewIcon: picture,
        reward: isQuiet ? [] : [...giftAt(value), ...gift],
        // Results of gates forecast what the next ones open.
        kind: kind === BY_GATE ? 1 : 0,
        isQuiet: isQuiet ? 1 : 0,
        place,
      });
    }
  }
  return { action_open, action_preview } satisfies Content;
}
