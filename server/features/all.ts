// Every feature of the game server, a line each.
import "./attributes";
import "./equipment";
import "./functions";
import "./guide";
import "./login";
import "./player";
import "./purse";
