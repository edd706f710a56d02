/*
 * Shows one page of the gallery on a stage, chosen by "page" in the address, or a list of links if
 * no page has that name. Page modules are imported only when chosen.
 */
import "../engine/all";
import type { Sprite } from "../engine/display/Sprite";
import { Stage } from "../engine/stage/Stage";

type Page = (stage: Sprite) => void | Promise<void>;

/** One file for each page: every control in every state, and what the game itself adds to them. */
const pages = import.meta.glob<{ default: Page }>(["../engine/gallery/*.ts", "./pages/*.ts"]);

/**
 * Strips folders and ending: "./pages/Button.ts" becomes "Button".
 */
const nameOf = (path: string): string => path.replace(/^.*\/|\.ts$/g, "");

async function show(): Promise<void> {
  const stage = Stage.instance;
  stage.scaleMode = "showall";
  await stage.start(document.querySelector("#stage") as HTMLCanvasElement);
  const name = new URLSearchParams(location.search).get("page") ?? "";
  const page = Object.entries(pages).find(([path]) => nameOf(path) === name)?.[1];
  if (page) {
    await (await page()).default(stage);
    // Set only after the page's own promise is done, so the attribute marks a finished page.
    document.documentElement.dataset.shown = name;
    return;
  }
  document.body.innerHTML = Object.keys(pages)
    .map(
      (path) => `<p><a style="color:#ffd592;font:24px sans-serif" href="?page=${nameOf(path)}">${nameOf(path)}</a></p>`,
    )
    .join("");
}

void show();
