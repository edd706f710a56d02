// Every feature of the game server, a line each.
import "./login";
import "./player";
