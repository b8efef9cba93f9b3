global using Client.Battle;
global using Client.Core;
global using Engine;
