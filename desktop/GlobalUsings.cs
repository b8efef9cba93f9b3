global using Engine;
global using Client.Assets;
global using Client.Config;
global using Client.Core;
global using Client.Game;
global using Client.Platform;
global using Client.Ui;
// The engine's own types come before the library's of the same name.
global using Camera = Engine.Camera;
global using Color = Engine.Color;
global using Material = Engine.Material;
global using Ray = Engine.Ray;
global using Shader = Engine.Shader;
global using Texture = Engine.Texture;
