import type { AttrPair } from "../../utils/attr/attributes";
import { WindowManager } from "../core/WindowManager";

/** What a feature presents when it is won. */
export interface Showcase {
  /** The appearance that stands there; 0 for a thing that has only a picture. */
  readonly exterior: number;
  /** Its worth is among them. */
  readonly attrs?: readonly AttrPair[];
  /** A thing without a model. */
  readonly thing?: { readonly name: string; readonly icon: string };
}

type Source = (id: number) => Showcase | null;

const SHOWCASE = 92;
const sources = new Map<number, Source>();

/** Tells what stands behind the ids of a kind. Kinds that nobody tells of are plain appearances. */
export function registerShowcase(kind: number, source: Source): void {
  sources.set(kind, source);
}

export const showcaseOf = (id: number, kind: number): Showcase | null => {
  const source = sources.get(kind);
  return source ? source(id) : { exterior: id };
};

/** Celebrates something new that can be looked at. */
export const showNewAppearance = (id: number, kind: number): void =>
  WindowManager.instance.openDialog(SHOWCASE, [id, kind]);
