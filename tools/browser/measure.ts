import { chromium } from "playwright-core";
import { createServer } from "vite";
import { findChromium } from "./chromium";
import { FLAGS } from "./client";

/** Prints a figure beside what is allowed. Beyond that the whole measurement counts as failed. */
export function keepTo(most: number, unit: string, what: string, figure: number): void {
  const isKept = figure <= most;
  console.log(`${what} ${figure.toFixed(2)} ${unit} (${most} ${unit} allowed)${isKept ? "" : " TOO MUCH"}`);
  if (!isKept) process.exitCode = 1;
}

/** Runs a module of the project in a page that has the game's canvas, and answers what its default function does. */
export async function measureInBrowser(module: string): Promise<string[]> {
  const vite = await createServer({ server: { port: 0, host: "127.0.0.1", hmr: false }, logLevel: "error" });
  await vite.listen();
  const browser = await chromium.launch({ executablePath: findChromium(), args: FLAGS });
  try {
    const page = await browser.newPage({ viewport: { width: 720, height: 1280 } });
    page.on("pageerror", (error) => {
      console.error(error);
      process.exitCode = 1;
    });
    await page.goto(`${vite.resolvedUrls?.local[0]}tools/bench/page.html`);
    return await page.evaluate(async (path) => {
      const { default: run } = (await import(path)) as { default: () => Promise<string[]> };
      return run();
    }, `/${module}`);
  } finally {
    await browser.close();
    await vite.close();
  }
}
