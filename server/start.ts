import "../src/engine/platform/node";
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { webBackend } from "./backend";
import { openContent } from "./content";
import { clientFiles, gameFiles, packageFiles } from "./files";
import { clock } from "./game/clock";
import { GameServer } from "./game/GameServer";
import { watchTime } from "./game/keepsTold";
import { sendVeteran } from "./game/veteran";
import { World } from "./game/World";
import { answerWith, featureRoutes, oneAddress, type Route } from "./http";

export interface Running {
  readonly address: string;
  readonly http: Server;
  /** For those who come to play; whoever works on the game looks at few pictures between two starts. */
  makeAhead(): void;
  close(): Promise<void>;
}

/** Those of another time stay by themselves: back in today nobody would understand what they have. */
const playersFile = `.cache/server/players${clock.ahead === 0 ? "" : "-of-another-time"}.json`;

interface Options {
  /** 0 takes any free port. */
  readonly port: number;
  /** Serves the client; the built one when nothing is given. */
  readonly client?: Route;
  /** Where players are kept; null forgets them. Without a word in the place of this machine's players. */
  readonly players?: string | null;
  /** Not listening yet; a new one when nothing is given. */
  readonly http?: Server;
}

/** Starts web backend, game files and game server on one port of this machine. */
export async function startServer(options: Options): Promise<Running> {
  const { port, client = clientFiles, players = playersFile, http = createServer() } = options;
  World.open(players);
  const content = await openContent();
  http.on("request", answerWith([oneAddress, webBackend, ...featureRoutes, packageFiles, gameFiles(content), client]));
  const game = new GameServer(http);
  sendVeteran();
  const stopTime = watchTime();
  await new Promise<void>((ready, failed) => http.once("error", failed).listen(port, "127.0.0.1", ready));
  const address = `http://127.0.0.1:${(http.address() as AddressInfo).port}/`;
  return {
    address,
    http,
    makeAhead: () => content.makeAhead(),
    async close() {
      stopTime();
      game.close();
      // Who still waits for a picture hears nothing more, instead of an error that is none.
      const closed = new Promise((done) => http.close(done));
      http.closeAllConnections();
      await content.close();
      await closed;
    },
  };
}
