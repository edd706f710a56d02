/*
 * Registers the collection windows, their tabs and the ways that lead from an item to them. The
 * rows of `kinds` yield one page window each, all built from the same panel class with a different
 * `kind`. A way asks the skin table for the group of an item, turns that into a kind and opens its
 * tab, so an item that arrives by one function may end on the page of another.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { collectionSkinCfg } from "../config/collectionSkinCfg";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type ViewFile, type WindowRow } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import { collectionCtrl } from "./collectionCtrl";
import { APPRAISAL, type CollectionKind, kindOf, kinds } from "./kinds";

const ATLASES = ["common", "item", "ride", "immortal", "collection"].map((name) => `res/atlas/${name}.atlas`);
const DIALOG_ATLASES = ["common", "item", "ride", "collection"].map((name) => `res/atlas/${name}.atlas`);
const ENTRY = 386;

const page =
  (kind: CollectionKind): ViewFile =>
  async () => {
    const { CollectionSelPanel } = await import("./CollectionSelPanel");
    return {
      Page: class extends CollectionSelPanel {
        /**
         * A field of the subclass is set after the base constructor has run, so that constructor
         * can't read `kind` yet.
         */
        protected readonly kind = kind;
      },
    };
  };

/** An item leads to the page of what it activates, by whichever function it comes. */
const toPage =
  ({ windowId }: CollectionKind): Way =>
  (_funcId, itemId) => {
    const group = typeof itemId === "number" ? collectionSkinCfg.instance.getpingZhiBayShowId(itemId) : null;
    // Without a group, 0 makes `kindOf` look at index -1 and find nothing, so the window of the
    // way's own function is opened.
    BottomTabCtrl.instance.openTabByPanel(kindOf(group ?? 0)?.windowId ?? windowId, itemId);
    return 0;
  };

export default {
  controllers: [() => collectionCtrl.instance],
  windows: [
    ...kinds.map((kind): WindowRow => [kind.windowId, PANEL, page(kind), ATLASES, 1, kind.funcId]),
    [901454, DIALOG, () => import("./CollectionBoxDialog"), DIALOG_ATLASES, 0, 0],
    [901455, PANEL, () => import("./CollectionIdentifyPanel"), ATLASES, 1, APPRAISAL],
    [901456, DIALOG, () => import("./CollectionAddDialog"), DIALOG_ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: ENTRY, label: "藏品", icon: "btn_cangpin", panels: [[901451, "collectionAttrRP"]] },
    { enterFuncId: ENTRY, label: "荣誉", icon: "btn_rongyu", panels: [[901452, "collectionAwardRP"]] },
    { enterFuncId: ENTRY, label: "珍稀", icon: "btn_zhenxi", panels: [[901453, "collectionPecuRP"]] },
    {
      enterFuncId: ENTRY,
      label: "鉴宝",
      icon: "btn_jianbao",
      panels: [[901455, "collectionRP", "collectionAddRP", "collectionLvUpRP"]],
    },
  ],
  ways: Object.fromEntries(kinds.map((kind) => [kind.funcId, toPage(kind)])),
} satisfies Feature;
