import { hash } from "../look/ui/paint";
import type { Model, Models } from "../look/world/models";

/** A folder of "resources/charactor", and where the code stands that draws it. */
export interface ModelCode {
  readonly path: string;
  /** In `tools/look`. */
  readonly file: string;
  readonly name: string;
  /** Changes with the code. */
  readonly code: string;
}

export async function loadModel({ path, file, name }: ModelCode): Promise<Model> {
  const module = (await import(new URL(`../look/${file}`, import.meta.url).href)) as { readonly default: Models };
  const choice = [module.default[name] ?? []].flat();
  const model = choice[hash(path) % choice.length];
  if (!model) throw new Error(`${file} has no model ${name}`);
  return model;
}
