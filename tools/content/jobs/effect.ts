import type { PageForm } from "../../../content/effects";
import type { Direction } from "../../look/world/atlas";
import type { Effect } from "../../look/world/effects";
import { effectAtlas } from "../../look/world/models";
import { frameFiles } from "../frameFiles";

export interface EffectJob {
  readonly name: string;
  /** Changes with the code that paints the effect. */
  readonly code: string;
  readonly image: string;
  readonly direction?: Direction;
  readonly form?: PageForm;
}

/** How an atlas tells which pages there are. */
const forms: Readonly<Record<PageForm, object>> = {
  packed: { isastc: true, iszlib: true },
  desktop: { isastc: true, isPCNeed: true },
};

export default async function effect({ name, image, direction, form }: EffectJob): Promise<Uint8Array[]> {
  // Loaded here, so that a new effect doesn't change the code of all others.
  const effects: Readonly<Record<string, Effect | undefined>> = (await import("../../look/world/effects")).effects;
  const found = effects[name];
  if (!found) throw new Error(`there is no effect ${name}`);
  return frameFiles(effectAtlas(found, direction), image, form && forms[form]);
}
