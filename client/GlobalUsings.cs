global using Client.Assets;
global using Client.Battle;
global using Client.BattleView;
global using Client.Config;
global using Client.Core;
global using Client.Features;
global using Client.Game;
global using Client.Lua;
global using Client.Net;
global using Client.Platform;
global using Client.Presentation;
global using Client.Scene;
global using Client.Ui;
global using Engine;
global using Protocol;

// The game's own name for what the protocol calls a connection.
global using ENetType = Protocol.Connection;
