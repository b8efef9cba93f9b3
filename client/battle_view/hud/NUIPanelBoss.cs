namespace Client.BattleView;

/// <summary>The health of all bosses together, in layers.</summary>
public sealed class NUIPanelBoss : Component
{
    private static readonly string[] LayerColors = ["bar_red", "bar_orange", "bar_purple", "bar_blue"];

    [Authored] public Bar trackslider { get; set; } = null!;
    [Authored] public Sprite layer { get; set; } = null!;
    [Authored] public Sprite below { get; set; } = null!;
    [Authored] public Label indexLabel { get; set; } = null!;

    public void Show(IReadOnlyList<NActorBoss> bosses, int layers)
    {
        float left = bosses.Sum(static boss => MathF.Max(0, boss.HP.AsFloat())), whole = bosses.Sum(static boss => boss.OrigHP.AsFloat());
        Node.SetActive(whole > 0);
        if (whole <= 0)
            return;

        float filled = left / whole * Math.Max(1, layers);
        int top = Math.Max(1, (int)MathF.Ceiling(filled));
        trackslider.Value = left <= 0 ? 0 : filled - (top - 1);
        layer.SpriteName = LayerColors[(top - 1) % LayerColors.Length];
        below.Node.SetActive(top > 1);
        below.SpriteName = LayerColors[(top + LayerColors.Length - 2) % LayerColors.Length];
        indexLabel.Text = $"x{top}";
    }
}
