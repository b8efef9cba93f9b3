namespace Client.Game;

/// <summary>What shows a battle; empty outside a battle scene.</summary>
public sealed partial class NGlobal
{
    public static NManagerEffect? MEffect { get; set; }
    public static NManagerAudio? MAudio { get; set; }
    public static NSceneAssemble SceneAssemble { get; set; } = new();
    public static NManagerUsefulObject? MUsefulObject { get; set; }
    public static NGestureIngame? GestureIngame { get; set; }
}
