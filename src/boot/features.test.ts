import { beforeAll, expect, it } from "vitest";
import "../../test/views";
import { useTables } from "../../tools/tables/useTables";
import type { Node } from "../engine/display/Node";
import { WindowConfig } from "../modules/core/WindowConfig";
import { KEPT_ATLASES } from "../modules/core/WindowManager";
import { LayerManager } from "../modules/layer/LayerManager";
import { features } from "./features";

const windows = features.flatMap((feature) => feature.windows ?? []);

/** Only grounds too large for an atlas, so these have none. */
const LOOSE = ["claims", "xiangmodahui"];

/** The atlases that the pictures of a view stand in; pictures below "resources" and "assets" are files of their own. */
function atlasesOf(node: Node, found = new Set<string>()): Set<string> {
  const skin = (node as { skin?: unknown }).skin;
  const folder = typeof skin === "string" ? /^([^/]+)\/[^/]+$/.exec(skin)?.[1] : null;
  if (folder && !LOOSE.includes(folder)) found.add(`res/atlas/${folder}.atlas`);
  for (let i = 0; i < node.numChildren; i++) {
    const child = node.getChildAt(i);
    if (child) atlasesOf(child, found);
  }
  return found;
}

/** Every window is loaded and built, and there will be many more. */
const MS_FOR_ALL = 240_000;

beforeAll(async () => {
  await useTables({});
  LayerManager.instance.init();
});

it(
  "brings every window with the atlases that its layout draws from",
  async () => {
    const { ids } = new WindowConfig(windows);
    const missing: string[] = [];
    const views = await Promise.all(windows.map(async ([, , view]) => Object.values(await view())));
    for (const [i, [id, , , atlases]] of windows.entries()) {
      const [View] = views[i] ?? [];
      const held = [...KEPT_ATLASES, ...[atlases ?? []].flat()];
      const used = atlasesOf((View as unknown as { create(): Node }).create());
      for (const atlas of used) if (!held.includes(atlas)) missing.push(`${id}: ${atlas}`);
    }
    expect([ids.length, missing]).toEqual([windows.length, []]);
  },
  MS_FOR_ALL,
);
