/*
 * Draws one place from three sources: the rune worn there, the table row of the place, and the
 * state that StateOf works out. Show sets every part anew, so the same component can be reused for
 * another place. It keeps nothing, and has to be called again when runes or heroes change.
 */
namespace Client.Features;

/// <summary>A place for a rune: what is in it, what can be done with it, or what keeps it shut.</summary>
public sealed class RuneSlot : Component
{
    private const float Pale = 0.35f;

    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node badge { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Node[] stars { get; set; } = [];
    [Authored] public Sprite better { get; set; } = null!;
    [Authored] public Label word { get; set; } = null!;

    private static NDataRunePackage Runes => NGlobal.MGame.RunePackage;

    public void Show(int hero, int line, int place)
    {
        var worn = Runes.GetRuneInfo(hero, line, place);
        // The sign is that of the kind the place takes, not of the worn rune, so an empty place
        // shows it too. Without a table row the kind is 0 and the sign is empty.
        icon.SpriteName = RuneLook.Sign(NGlobal.SysRuneOpenSlotList.GetSlotInfo(hero, line, place)?.SubType ?? 0);
        icon.Alpha = worn is null ? Pale : 1;
        quality.Node.SetActive(worn != null);
        quality.SpriteName = NManagerGame.QualityNameByInt(line);
        badge.SetActive(worn != null);
        rank.Text = worn?.Rank.AsText() ?? "";
        // With 2 stars the nodes 0 and 1 light up. In an empty place the comparison with null is
        // false, which turns all of them off.
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(i < worn?.RuneStar);

        var state = Runes.StateOf(hero, line, place);
        // A worn rune gets a mark only if a better one can cover it. States not named here count
        // as locks.
        better.SpriteName = state switch
        {
            ERuneSloyState.HasPut => Runes.CanCover(hero, line, place) ? "lobby_growth" : "",
            ERuneSloyState.CanPut => "plus",
            ERuneSloyState.HasNoCheckupRune => "ui_search",
            ERuneSloyState.LackRune => "",
            _ => "ui_lock",
        };
        // An empty name means no mark, so the node is hidden.
        better.Node.SetActive(better.SpriteName != "");
        word.Text = Obstacle(state, hero, line, place);
    }

    /// <summary>What a place that is shut waits for.</summary>
    private static string Obstacle(ERuneSloyState state, int hero, int line, int place)
    {
        // The row may be missing only for the quality lock, which then falls back on the line's
        // own quality. The other locks read their numbers from the row and need it.
        var slot = NGlobal.SysRuneOpenSlotList.GetSlotInfo(hero, line, place);
        return state switch
        {
            ERuneSloyState.ActorQualityLock => NManagerGame.QualityDescribeWithColor(slot?.UnlockActorQuality ?? line),
            ERuneSloyState.ActorLevelLock => NManagerLanguage.TextByKeyAndValue("rune_level", slot!.UnlockActorLevel),
            ERuneSloyState.FetterActorLock => NManagerLanguage.TextByKeyAndValue("rune_partner", Partner()),
            ERuneSloyState.FetterActorQuality => NManagerLanguage.TextByKeyAndValue(
                "name_colon", Partner(), NManagerGame.QualityDescribe(slot!.UnlockFetterActorQuality)),
            _ => "",
        };

        // Only the first word of the name, to keep it short: "Anna Bell" becomes "Anna". A
        // function, so that the row is read only in the states that have a partner.
        string Partner() => NManagerGame.HeroName(slot!.UnlockFetterActorId).Split(' ')[0];
    }
}
