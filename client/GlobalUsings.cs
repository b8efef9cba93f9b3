global using Client.Core;
global using Engine;
