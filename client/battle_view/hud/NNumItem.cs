using System.Numerics;

namespace Client.BattleView;

/// <summary>The numbers that rise from one unit. A few labels of each kind take turns, so that quick blows don't cut each other off.</summary>
public sealed class NNumItem : Component
{
    private const float Spread = 30;
    private static readonly Vector3 Lift = new(0, 40, 0);

    private readonly int[] _next = new int[4];

    [Authored] public Label[] objlabels { get; set; } = [];
    [Authored] public Label[] critobjlabels { get; set; } = [];
    [Authored] public Label[] weaknessobjlabels { get; set; } = [];
    [Authored] public Label[] addobjlabels { get; set; } = [];

    public void SetNumber(float num, EActorSide side) =>
        Show(0, objlabels, (side == EActorSide.EAS_Defence ? "[FFFFFF]" : "[F05A5A]") + Text(num), "hitnum");

    public void SetCritNumber(float num) => Show(1, critobjlabels, Text(num), "Critnum");

    public void SetWeaknessNumber(float num) => Show(2, weaknessobjlabels, Text(num), "Critnum");

    public void SetAddNumber(float num) => Show(3, addobjlabels, "+" + Text(num), "hitnum");

    public void Follow(Double3 place)
    {
        if (Camera.Main is { } camera)
            Node.LocalPosition = camera.WorldToScreen(place) with { Z = 0 } - new Vector3(Screen.Width / 2, Screen.Height / 2, 0) + Lift;
    }

    private static string Text(float num) => $"{(int)MathF.Abs(num):N0}";

    private void Show(int kind, Label[] labels, string text, string clip)
    {
        if (labels.Length == 0)
            return;

        var label = labels[_next[kind]++ % labels.Length];
        label.Text = text;
        var holder = label.Node.Parent!;
        holder.LocalPosition = new Vector3(Off(), Off(), 0);
        holder.SetActive(true);
        var player = holder.Get<ClipPlayer>();
        player?.Stop();
        player?.Play(clip);

        static float Off() => (Random.Shared.NextSingle() * 2 - 1) * Spread;
    }
}
