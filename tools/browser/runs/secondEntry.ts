/*
 * Swaps the bench's server for one that serves the page with the app shell's script in it and
 * hands other requests to vite. The page enters the game, is told through the shell's callback
 * that the player has logged out, and enters again without a reload. Exactly one login message may
 * be counted after that. Whatever happens, the bench's own server is started again at the end.
 */
import { readFile } from "node:fs/promises";
import { createServer } from "vite";
import { sendFile } from "../../../server/http";
import { startServer } from "../../../server/start";
import { authenticate } from "../../../src/modules/login/messages";
import { type Bench, Client, SMALL } from "../client";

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
        // The slice leaves the slash in front: /app/res/a.png is sent on to /res/a.png.
        response.writeHead(302, { Location: url.pathname.slice("/app".length) }).end();
        return true;
      }
      if (url.pathname !== "/") {
        // Two outcomes race here: vite finishes the response, which counts as answered, or it
        // calls its next handler, which gives false and leaves the request to the server. A
        // promise settles once, so the later one has no effect.
        return new Promise((answered) => {
          response.once("finish", () => answered(true));
          vite.middlewares(request, response, () => answered(false));
        });
      }
      // Module scripts run in document order, so at the head of the body the shell comes before
      // the module scripts that follow it there.
      const html = (await readFile("index.html", "utf8")).replace(
        "<body>",
        '<body><script type="module" src="/tools/browser/appShell.ts"></script>',
      );
      return sendFile(response, new URL("/index.html", url), new TextEncoder().encode(html));
    },
  });
  try {
    // Only the page is taken from the bench's client. The new Client ties it to this server's
    // address.
    const client = new Client((await bench.client(SMALL)).page, server.address);
    await client.open();
    await client.enterGame();
    await client.seeField();
    await client.forget();
    await client.page.evaluate(
      (type) => (globalThis as unknown as { onVIRUZCallBack(answer: object): void }).onVIRUZCallBack({ type }),
      LOGGED_OUT,
    );
    await client.enterGame(false);
    await client.seeField();
    const logins = (await client.messages(authenticate)).length;
    if (logins !== 1) throw new Error(`one login has to do, not ${logins}`);
    const errors = client.errors.filter((error) => !SOUNDS.test(error));
    if (errors.length > 0) throw new Error(errors.join("\n"));
  } finally {
    await server.close();
    await vite.close();
    await bench.startServer();
  }
}
