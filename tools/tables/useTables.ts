import type { Content } from "../../content/table";
import { configStore } from "../../src/base/config/ConfigStore";
import { resetAccessors } from "../../src/modules/config/accessor";
import { buildBundle, loadTables } from "./build";

/** How many things a bag of each kind holds. */
const BAGS = [10000, 10001, 10002, 10003, 10008, 10011];

/** Gives a test its own few rows; every other table is empty then, but bags have room unless the rows say how much. */
export async function useTables(...content: readonly Content[]): Promise<void> {
  const known = new Set(content.flatMap(({ blend = [] }) => blend.map(({ id }) => id)));
  const bags = BAGS.filter((id) => !known.has(id)).map((id) => ({ id, numbers: [99] }));
  configStore.loadBundle(buildBundle(await loadTables(), [...content, { blend: bags }]));
  resetAccessors();
}
