using System.Numerics;

namespace Client.BattleView;

/// <summary>The numbers that rise from one unit. A few labels of each kind take turns, so that quick blows don't cut each other off.</summary>
public sealed class NNumItem : Component
{
    private const float Spread = 30;
    private const float Rise = 46;
    private const float Pop = 0.09f;
    private const float Shown = 0.55f;
    private const float Gone = 0.25f;

    /// <summary>Numbers stay this far from the screen's edges.</summary>
    private const float Edge = 70;

    private static readonly Vector3 Lift = new(0, 40, 0);

    private readonly int[] _next = new int[4];

    [Authored] public Label[] objlabels { get; set; } = [];
    [Authored] public Label[] critobjlabels { get; set; } = [];
    [Authored] public Label[] weaknessobjlabels { get; set; } = [];
    [Authored] public Label[] addobjlabels { get; set; } = [];

    public void SetNumber(float num, EActorSide side) =>
        Show(0, objlabels, (side == EActorSide.EAS_Defence ? "[FFFFFF]" : "[F05A5A]") + Text(num), strong: false);

    public void SetCritNumber(float num) => Show(1, critobjlabels, Text(num), strong: true);

    public void SetWeaknessNumber(float num) => Show(2, weaknessobjlabels, Text(num), strong: true);

    public void SetAddNumber(float num) => Show(3, addobjlabels, "+" + Text(num), strong: false);

    public void Follow(Double3 place)
    {
        var edge = new Vector3(Screen.Width / 2 - Edge, Screen.Height / 2 - Edge - Rise, 0);
        Node.LocalPosition = Vector3.Clamp(BattleView.OnHud(place) + Lift, -edge, edge);
    }

    private static string Text(float num) => $"{(int)MathF.Abs(num):N0}";

    private void Show(int kind, Label[] labels, string text, bool strong)
    {
        if (labels.Length == 0)
            return;

        var label = labels[_next[kind]++ % labels.Length];
        var node = label.Node;
        label.Text = text;
        label.Alpha = 1;
        Move.Stop(node);
        node.SetActive(true);
        node.LocalPosition = new Vector3(Off(), Off(), 0);
        node.LocalScale = new(strong ? 0.4f : 1);
        if (strong)
            Move.Scale(node, new(1.25f), Pop, Ease.CubicOut, done: () => Move.Scale(node, Vector3.One, Pop, Ease.CubicInOut));
        Move.To(node, node.LocalPosition + new Vector3(0, Rise, 0), Shown, Ease.CubicOut, local: true, done: () => AlphaTween.Begin(node, Gone, 0));

        static float Off() => (Random.Shared.NextSingle() * 2 - 1) * Spread;
    }
}
