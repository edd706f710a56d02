import { createServer } from "node:http";
import { createServer as createVite } from "vite";
import { startServer } from "../server/start";

// The client follows every change by itself; for a change of server or content this program is started again.
const http = createServer();
const vite = await createVite({ server: { middlewareMode: true, ws: { server: http } } });
const server = await startServer({
  port: Number(process.env.PORT ?? 8080),
  http,
  client: (request, response) =>
    new Promise((answered) => {
      response.once("finish", () => answered(true));
      vite.middlewares(request, response, () => answered(false));
    }),
});
console.log(server.address);
for (const signal of ["SIGINT", "SIGTERM"] as const) {
  process.once(signal, async () => {
    await vite.close();
    await server.close();
    process.exit(0);
  });
}
