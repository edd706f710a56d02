import { createServer } from "vite";
import { startServer } from "../server/start";

// The client follows every change by itself; changes to server and content count from the next start.
const vite = await createServer({ server: { middlewareMode: true, hmr: { port: 24678 } } });
const server = await startServer({
  port: Number(process.env.PORT ?? 8080),
  players: ".cache/server/players.json",
  client: (request, response) =>
    new Promise((answered) => {
      // The background worker has a fixed name; here it is not built yet.
      request.url = request.url?.replace(/^\/_webres\/routine\.js/, "/src/routine/routine.ts");
      response.once("finish", () => answered(true));
      vite.middlewares(request, response, () => answered(false));
    }),
});
console.log(server.address);
