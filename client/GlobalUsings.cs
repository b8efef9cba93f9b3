global using Client.Battle;
global using Client.Config;
global using Client.Core;
global using Client.Features;
global using Client.Presentation;
global using Client.Ui;
global using Engine;
global using Protocol;
