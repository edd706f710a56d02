/*
 * Builds with Vite, then serves on PORT or 8080 until a signal comes, and closes the server before
 * leaving.
 */
import { build } from "vite";
import { startServer } from "../server/start";

const port = Number(process.env.PORT ?? 8080);

await build({ logLevel: "warn" });
const server = await startServer({ port }).catch((error) => {
  // Only a taken port gets the friendly message; other errors surface unchanged.
  if (error.code !== "EADDRINUSE") throw error;
  console.error(`Port ${port} is taken. The setting PORT chooses another one.`);
  process.exit(1);
});
console.log(server.address);
server.makeAhead();
for (const signal of ["SIGINT", "SIGTERM"]) {
  process.on(signal, () => void server.close().then(() => process.exit(0)));
}
