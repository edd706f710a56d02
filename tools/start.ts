import { build } from "vite";
import { startServer } from "../server/start";

const players = ".cache/server/players.json";

await build({ logLevel: "warn" });
const server = await startServer({ port: Number(process.env.PORT ?? 8080), players });
console.log(server.address);
for (const signal of ["SIGINT", "SIGTERM"]) {
  process.on(signal, () => void server.close().then(() => process.exit(0)));
}
