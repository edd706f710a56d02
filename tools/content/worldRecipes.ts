import { battleNumbers } from "../../content/battleNumbers";
import { effectFolders } from "../../content/effects";
import type { FramesJob } from "./jobs/frames";
import type { ParticleJob } from "./jobs/particle";
import { compressed, type Recipe } from "./recipes";

/** What makes the files of the world. */
export function worldRecipes(): Recipe[] {
  return [
    ...Object.entries(effectFolders).flatMap(([folder, name]) =>
      frames(`resources/effect/${folder}/2`, { kind: "effect", name }),
    ),
    ...(["glow", "streak", "smoke"] as const).flatMap(particle),
    { job: "battleNumbers", data: null, files: [battleNumbers[0]] },
    compressed(battleNumbers[0]),
  ];
}

const particle = (name: ParticleJob["name"]): Recipe[] => {
  const picture = `resources/particle/${name}.png`;
  return [{ job: "particle", data: { name }, files: [picture] }, compressed(picture)];
};

const frames = (path: string, data: FramesJob): Recipe[] => [
  { job: "frames", data, files: [`${path}.atlas`, `${path}.png`] },
  compressed(`${path}.png`),
];
