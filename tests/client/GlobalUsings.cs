global using Client.Battle;
global using Client.Config;
global using Client.Core;
global using Client.Platform;
global using Client.Ui;
global using Engine;
global using Xunit;
global using Protocol;
