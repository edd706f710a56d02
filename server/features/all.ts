// Every feature of the game server, a line each.
import "./functions";
import "./guide";
import "./login";
import "./player";
