/*
 * Spreads the parts of each feature over the shared registries for windows, entries, scenes and
 * tabs, in the order of the list. Controllers are handed over last and in another order, so that a
 * controller stands behind those of the features that its own feature names in `after`.
 */
import { collected, strips, tabs } from "../bottomTab/tabRows";
import { ModulesUtil } from "../common/ModulesUtil";
import { addSceneKinds } from "../dungeon/sceneKinds";
import { addEntryRules } from "../main/entryRules";
import type { Feature } from "./Feature";
import { WindowConfig } from "./WindowConfig";
import { windowRules } from "./windowRules";

/** Hands on what features say of themselves to those who go by it; once, before the game begins. */
export function registerFeatures(features: readonly Feature[]): void {
  for (const feature of features) {
    const {
      windows = [],
      windowRules: rules = {},
      ways,
      entries = {},
      tabs: ownTabs = [],
      strips: ownStrips = [],
      collects = {},
      scenes = {},
    } = feature;
    WindowConfig.register(windows);
    windowRules.add(rules, ways);
    addEntryRules(entries);
    addSceneKinds(scenes);
    tabs.push(...ownTabs);
    strips.push(...ownStrips);
    for (const [panelId, funcIds] of Object.entries(collects)) {
      // Several features may add to one panel: [1] and then [2] give [1, 2].
      collected.set(Number(panelId), [...(collected.get(Number(panelId)) ?? []), ...funcIds]);
    }
  }
  ModulesUtil.setInitAry(inOrder(features).flatMap(({ controllers = [] }) => controllers));
}

/** Each feature behind those that it comes after. */
export function inOrder(features: readonly Feature[]): readonly Feature[] {
  const ordered = new Set<Feature>();
  // Depth first; a set keeps the first place of a repeated feature. The `after` links must form no
  // circle, or this recursion would not end.
  const add = (feature: Feature): void => {
    for (const earlier of feature.after ?? []) add(earlier);
    ordered.add(feature);
  };
  for (const feature of features) add(feature);
  return [...ordered];
}
