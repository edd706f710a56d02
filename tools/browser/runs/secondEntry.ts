import { readFile } from "node:fs/promises";
import { createServer } from "vite";
import { sendFile } from "../../../server/http";
import { startServer } from "../../../server/start";
import type { GameHandle } from "../../../src/boot/handle";
import { authenticate } from "../../../src/modules/login/messages";
import { type Bench, Client } from "../client";

const LOGGED_OUT = 3;
/** The stand-in has no sounds of the app's own kind. */
const SOUNDS = /btn_click|soundogg|sound only supports/;

/** In the app shell a player logs out, comes back in the same page and finds all as it was, once. */
export default async function secondEntry(bench: Bench): Promise<void> {
  await bench.stopServer();
  const vite = await createServer({ server: { middlewareMode: true, hmr: false, ws: false }, logLevel: "error" });
  const server = await startServer({
    port: 0,
    players: null,
    async client(request, response, url) {
      if (url.pathname.startsWith("/app/")) {
        response.writeHead(302, { Location: url.pathname.slice("/app".length) }).end();
        return true;
      }
      if (url.pathname !== "/") {
        return new Promise((answered) => {
          response.once("finish", () => answered(true));
          vite.middlewares(request, response, () => answered(false));
        });
      }
      const html = (await readFile("index.html", "utf8")).replace(
        "<body>",
        '<body><script type="module" src="/tools/browser/appShell.ts"></script>',
      );
      return sendFile(response, new URL("/index.html", url), new TextEncoder().encode(html));
    },
  });
  try {
    const client = new Client((await bench.client()).page, server.address);
    await client.open();
    await client.enterGame();
    const before = await rolesOf(client);
    await client.page.evaluate(
      (type) => (globalThis as unknown as { onVIRUZCallBack(answer: object): void }).onVIRUZCallBack({ type }),
      LOGGED_OUT,
    );
    await client.enterGame(false);
    const after = await rolesOf(client);
    if (`${after}` !== `${before}`) throw new Error(`there were ${before}, now there are ${after}`);
    if ((await client.messages(authenticate)).length !== 2) throw new Error("one login for each entry has to do");
    const errors = client.errors.filter((error) => !SOUNDS.test(error));
    if (errors.length > 0) throw new Error(errors.join("\n"));
  } finally {
    await server.close();
    await vite.close();
    await bench.startServer();
  }
}

/** Who stands in the world for good: NPCs and the player; monsters come and go. */
async function rolesOf({ page }: Client): Promise<readonly number[]> {
  await page.waitForTimeout(1000);
  const scene = await page.evaluate(() => (globalThis as unknown as { game: GameHandle }).game.scene?.());
  return (scene?.roles ?? []).filter((id) => id < 2e8).sort();
}
