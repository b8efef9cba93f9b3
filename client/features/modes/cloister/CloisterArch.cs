/*
 * Draws one cloister level from its record in the package and opens that level when tapped.
 * CloisterRow calls Show for its arches with consecutive levels; Show keeps the number, which
 * OnClick later hands to UILuaCloister.OpenLevel.
 */
namespace Client.Features;

/// <summary>A level of the cloister: an arch with the player who holds it.</summary>
public sealed class CloisterArch : Component
{
    private static readonly Color Dark = Color.Parse("7C8AA0");

    private int _rank;

    [Authored] public Sprite arch { get; set; } = null!;

    /// <summary>Light around the present level.</summary>
    [Authored] public Node here { get; set; } = null!;
    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public NEventShader playerIcon { get; set; } = null!;
    [Authored] public Node plate { get; set; } = null!;
    [Authored] public Label holder { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Node passed { get; set; } = null!;
    [Authored] public Node padlock { get; set; } = null!;

    public void OnClick() => UILuaCloister.OpenLevel(_rank);

    public void Show(int level)
    {
        _rank = level;
        var item = NGlobal.MGame.CloisterPackage.GetItemByRank(level);
        // The top storey can have fewer levels than arches. With 7 levels in rows of 3 it begins
        // at 7, so the arches for 8 and 9 find no item and hide.
        Node.SetActive(item != null);
        if (item is null)
            return;

        // Whatever is not locked counts as open, so a passed level still shows its holder, only
        // greyed.
        bool isOpen = item.State != RuneItemState.RuneItemState_Lock, isPassed = item.State == RuneItemState.RuneItemState_Pass;
        arch.Color = isOpen ? Color.White : Dark;
        // Current is null when all levels are passed, and then no arch is lit.
        here.SetActive(level == CloisterTable.Current);
        head.Node.SetActive(isOpen);
        plate.SetActive(isOpen);
        passed.SetActive(isPassed);
        padlock.SetActive(!isOpen);
        playerIcon.IsGray = isPassed;
        rank.Text = level.AsText();
        var player = item.PlayerInfo ?? new();
        holder.Text = player.NickName;
        head.SetPlayerHeadIcon(player.Icon, player.Iconkuang, player.Level);
    }
}
