import { createServer } from "node:http";
import { type Browser, chromium } from "playwright-core";
import { createServer as createVite, type ViteDevServer } from "vite";
import { opening } from "../../../server/features/player";
import type { Player } from "../../../server/game/Player";
import { World } from "../../../server/game/World";
import { type Running, startServer } from "../../../server/start";
import { findChromium } from "../../browser/chromium";
import { Client, FLAGS, NO_STORY, SMALL } from "../../browser/client";

const PATIENCE = 180_000;

/** A player's game whose page can load modules of the project, to look into what runs there. */
export class GameInPage {
  private constructor(
    readonly client: Client,
    readonly player: Player,
    private readonly parts: readonly [Browser, ViteDevServer, Running],
  ) {}

  /** Without an account he is new. */
  static async open(account = ""): Promise<GameInPage> {
    // A story hides the main screen.
    opening.kind = NO_STORY;
    const http = createServer();
    const vite = await createVite({
      server: { middlewareMode: true, ws: { server: http }, hmr: false },
      logLevel: "error",
    });
    const server = await startServer({
      port: 0,
      players: null,
      http,
      client: (request, response) =>
        new Promise((answered) => {
          response.once("finish", () => answered(true));
          vite.middlewares(request, response, () => answered(false));
        }),
    });
    const browser = await chromium.launch({ executablePath: findChromium(), args: FLAGS });
    // Small, because here the processor draws every pixel; the scripts have as much to do as on a large screen.
    const context = await browser.newContext({ viewport: SMALL });
    // The first page waits until all modules are made ready.
    context.setDefaultTimeout(PATIENCE);
    await context.addInitScript("globalThis.__name = (named) => named");
    if (account) await context.addInitScript(`localStorage.setItem("zvaccount", "${account}")`);
    const client = new Client(await context.newPage(), server.address);
    await client.open();
    await client.enterGame();
    const player = World.instance.online.at(-1);
    if (!player) throw new Error("nobody is in the game");
    return new GameInPage(client, player, [browser, vite, server]);
  }

  async close(): Promise<void> {
    for (const part of this.parts) await part.close();
  }
}
