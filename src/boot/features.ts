import type { Feature } from "../modules/core/Feature";

/** Every feature of the game, by the names of their folders: whoever has a `feature.ts` is one. */
export const features = Object.values(
  import.meta.glob<Feature>(["../game/*/feature.ts", "../modules/*/feature.ts"], { eager: true, import: "default" }),
);
