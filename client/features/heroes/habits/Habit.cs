/*
 * Fills one row of the panel of extra properties and answers its button. Show keeps the hero, the
 * property, the row of the next level and how the stones stand; Raise decides from these fields,
 * so Show has to run before it and again after each change. When the request succeeds, the
 * UIHeroHabits above is refreshed, which calls Show anew.
 */
namespace Client.Features;

/// <summary>One extra property of a hero: what it gives, and the price of its next level.</summary>
public sealed class Habit : Component
{
    /// <summary>
    /// Number of the first gain's name. The gain's place in PropertyMap is added to it, so BLOOD at
    /// index 3 takes text 109.
    /// </summary>
    private const int FirstName = 106;

    private OwnedCardInfo _card = new();
    private int _id;
    /// <summary>
    /// Null when the table has no row after the level reached; price and button are then hidden.
    /// </summary>
    private NSysExtraPropertyConfig? _next;
    private bool _hasStones;

    /// <summary>How many of the next level's stones have to be some that any hero could use.</summary>
    private int _missingOwn;

    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Label level { get; set; } = null!;
    [Authored] public Label gains { get; set; } = null!;
    [Authored] public Node price { get; set; } = null!;
    [Authored] public Label gold { get; set; } = null!;
    [Authored] public Label stones { get; set; } = null!;
    [Authored] public Button raise { get; set; } = null!;

    /// <param name="own">The hero's own stones.</param>
    /// <param name="any">Those that stand in for any hero's.</param>
    public void Show(OwnedCardInfo card, int id, int reached, int own, int any)
    {
        var levels = NGlobal.SysExtraPropertyConfigList;
        var infos = NGlobal.SysExtraPropertyInfoList;
        (_card, _id, _next) = (card, id, levels.SysExtraPropertyConfigInfoByIdAndRank(id, reached + 1));
        // Zero or less when the hero's own stones suffice. If the level costs 30 and he has 20, 10
        // are missing, and 15 of the others cover them.
        _missingOwn = (_next?.ConsumeStone ?? 0) - own;
        _hasStones = _missingOwn <= any;
        icon.SpriteName = infos.GetExtraPropertyIconById(id);
        title.Text = NManagerLanguage.TextByKeyAndValue(infos.GetDisPlayNameKeyById(id));
        level.Text = $"{reached} / {infos.GetRankLimitById(id)}";
        // At level 0 the row shows what level 1 would give, with nothing after it; from level 1 on
        // it shows the present gain and the next.
        gains.Text = string.Join('\n', Gains(levels.SysExtraPropertyConfigInfoByIdAndRank(id, Math.Max(1, reached)), reached > 0 ? _next : null));
        price.SetActive(_next != null);
        gold.Text = (_next?.ConsumeGolds ?? 0).AsText();
        stones.Text = (_next?.ConsumeStone ?? 0).AsText();
        raise.Node.SetActive(_next != null);
        // Without a next level the gold is compared with null, which is false, so the button isn't
        // marked ready.
        raise.ShowReady(_hasStones && NGlobal.MGame.playerInfo.Gold >= _next?.ConsumeGolds, "btn_positive");
    }

    /// <summary>
    /// Stones are checked before gold, so a player who lacks both is sent for stones first. The
    /// question comes up just when the hero's own stones fall short but the others fill the gap.
    /// </summary>
    public void Raise()
    {
        if (!_hasStones)
            Views.Over("UIGetHeroWay", NIntent.With(("ActorId", _card.ActorId), ("IsShenShou", false)));
        else if (NGlobal.MGame.playerInfo.Gold < _next?.ConsumeGolds)
            NContainerLobby.Instance?.GoldLack();
        else if (_missingOwn <= 0)
            Rise();
        else
            AskForStones();
    }

    private void AskForStones()
    {
        var items = NGlobal.SysItemInfoList;
        string name = items[items.GetActorStoneItemID(NConstValue.AllCardType)]?.Name ?? "";
        Views.Ask(NManagerLanguage.TextByKeyAndValue("hero_stones_ask", _missingOwn, name), EMessageType.EMT_TWOBTN, Rise);
    }

    /// <summary>
    /// The request takes the id of the player's record, not the hero's kind. The panel is looked up
    /// when the reply arrives, and if there is none by then, nothing is refreshed.
    /// </summary>
    private void Rise() => NRequest.ExtraPropertyLevelUpRequest(_card.Id, _id, () => Node.GetAbove<UIHeroHabits>()?.RefreshPanel());

    /// <summary>What a level gives, and what comes after it.</summary>
    private static IEnumerable<string> Gains(NSysExtraPropertyConfig? now, NSysExtraPropertyConfig? next) =>
        from gain in (now?.PropertyMap ?? new Dictionary<string, FP>()).Index()
        let value = (int)gain.Item.Value.AsFloat()
        where value > 0
        select $"{NManagerLanguage.TextByKeyAndValue(FirstName + gain.Index)} +{value}" + (next is null ? "" : $" > [87E87F]+{(int)next.PropertyMap[gain.Item.Key].AsFloat()}[-]");
}
