import type { RedPoint } from "../../base/GameEvents";
import type { ClaimPage } from "./ClaimPage";
import { CompPageTabList } from "./CompPageTabList";

interface Kind {
  readonly id: number;
  readonly label: string;
  readonly redPoint: RedPoint;
}

/** Has a page show its rewards by kinds, chosen at its foot: the page needs a `foot` and asks which one is chosen. */
export function addKinds(page: ClaimPage, kinds: readonly Kind[]): CompPageTabList {
  const strip = CompPageTabList.create();
  page.footBox.addChild(strip);
  strip.setValue(
    kinds.map(({ label }) => label),
    kinds.map(({ redPoint }) => redPoint),
    kinds.map(({ id }) => id),
  );
  strip.on("change", page, () => page.showAnew());
  return strip;
}
