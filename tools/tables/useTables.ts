import type { Content } from "../../content/table";
import { configStore } from "../../src/base/config/ConfigStore";
import { resetAccessors } from "../../src/modules/config/accessor";
import { buildBundle, loadTables } from "./build";

/** Gives a test its own few rows; every other table is empty then. */
export async function useTables(...content: readonly Content[]): Promise<void> {
  configStore.loadBundle(buildBundle(await loadTables(), content));
  resetAccessors();
}
