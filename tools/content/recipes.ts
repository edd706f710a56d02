import type { DrawnPicture } from "./drawStates";
import type { AtlasJob } from "./jobs/atlas";
import type { Picture } from "./PictureWish";

/** How some of the game's files come about. */
export interface Recipe {
  /** The module of `jobs/` that makes them, in this order. */
  readonly job: string;
  readonly data: unknown;
  readonly files: readonly string[];
  /** A file that the job starts from. */
  readonly source?: string;
}

/** Folders whose atlas is not "res/atlas/<folder>.atlas". */
const otherPlaces: Readonly<Record<string, string>> = {
  login: "atlas/login",
  detail: "atlas/detail",
  btn_light: "resources/ui_effect/btnLight",
  ef101: "res/atlas/item/ef101",
};

/** Two pages of 2048 x 2048, with some room for what can't be filled. */
const pageRoom = 2048 * 2048 * 0.8;
const tooBig = 512 * 512;

/** What makes the files of these pictures: atlases for small ones, loose files for the others, each with its ".ktx". */
export function recipesOf(pictures: readonly DrawnPicture[]): Recipe[] {
  const folders = new Map<string, DrawnPicture[]>();
  const loose: DrawnPicture[] = [];
  // Every folder has its atlas: where there is nothing small, the large pictures come in it.
  const withSmall = new Set(pictures.filter((each) => isSmall(each) && !each.alone).map(folderOf));
  for (const picture of pictures) {
    const folder = folderOf(picture);
    if (folder && !picture.alone && (isSmall(picture) || !withSmall.has(folder))) {
      folders.set(folder, [...(folders.get(folder) ?? []), picture]);
    } else loose.push(picture);
  }
  const atlases = [...folders].flatMap(([folder, all]) => {
    const members = [...all].sort((a, b) => areaOf(a) - areaOf(b));
    let area = members.reduce((sum, picture) => sum + areaOf(picture), 0);
    while (area > pageRoom * 2) {
      const largest = members.pop();
      if (!largest) break;
      area -= areaOf(largest);
      loose.push(largest);
    }
    const path = otherPlaces[folder] ?? `${isEffect(folder, all) ? "resources/ui_effect" : "res/atlas"}/${folder}`;
    const pages = area > pageRoom ? [`${path}.png`, `${path}1.png`] : [`${path}.png`];
    const name = path.slice(path.lastIndexOf("/") + 1);
    const data: AtlasJob = { name, prefix: `${folder}/`, pictures: members, pageCount: pages.length === 2 ? 2 : 1 };
    return [{ job: "atlas", data, files: [`${path}.atlas`, ...pages] }, ...pages.map(compressed)];
  });
  return [
    ...atlases,
    ...loose.flatMap((data) => [{ job: "picture", data, files: [data.path] }, compressed(data.path)]),
  ];
}

/** The pictures of an effect are numbered from 0 on. */
const isEffect = (folder: string, pictures: readonly Picture[]): boolean =>
  pictures.every((_, frame) => pictures.some(({ path }) => path === `${folder}/${frame}.png`));

const folderOf = ({ path }: Picture): string | undefined => /^([^/]+)\/[^/]+\.png$/.exec(path)?.[1];

const isSmall = (picture: Picture): boolean =>
  areaOf(picture) < tooBig && picture.width < 1000 && picture.height * picture.states < 1000;

const areaOf = ({ width, height, states }: Picture): number => (width + 4) * (height * states + 4);

/** The same picture in blocks that the GPU unpacks itself. */
export const compressed = (source: string): Recipe => ({
  job: "compressed",
  data: null,
  files: [source.replace(/\.\w+$/, ".ktx")],
  source,
});
