/*
 * Shows the rune in one place of a hero and lets the player feed or replace it. OpenPanel stores
 * hero, quality and place, and Rune and Next look the record up through them each time, so nothing
 * read earlier goes stale. Improve and a click on a food both end in Feed, whose answer runs
 * Improved to redraw the window and Fly to start the particle. If no food is left, Improve offers
 * a purchase instead.
 */
namespace Client.Features;

/// <summary>A rune that is worn: what it gives, and what improves it.</summary>
public sealed class UILuaRuneInfo : NViewBase
{
    private int _hero;
    /// <summary>
    /// Holds the quality itself, as handed over under "quality", and not an index of a line.
    /// </summary>
    private int _line;
    private int _place;

    [Authored] public NUIWidgetStuff thing { get; set; } = null!;
    [Authored] public RisingStrength strength { get; set; } = null!;
    [Authored] public Bar learning { get; set; } = null!;
    [Authored] public NUIWidgetStuff[] foods { get; set; } = [];
    [Authored] public Label[] foodCounts { get; set; } = [];

    /// <summary>Each food on its way into the rune.</summary>
    [Authored] public NStrengthenItemParticle[] flying { get; set; } = [];
    [Authored] public Button replace { get; set; } = null!;
    [Authored] public Button improve { get; set; } = null!;

    private static NDataRunePackage Runes => NGlobal.MGame.RunePackage;
    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    /// <summary>
    /// The order of the item table matters: entry i belongs to foods[i], foodCounts[i] and
    /// flying[i], and Improve uses the first entry that the bag holds.
    /// </summary>
    private static List<NSysItemInfo> Foods =>
        NGlobal.SysItemInfoList.ElementList.FindAll(static item => item.ConsumeType == (int)EConsumeType.ECT_RunefStrengthMaterial);

    /// <summary>
    /// An empty place gives a blank record instead of null, so callers can read its fields without
    /// a check.
    /// </summary>
    private RuneInfo Rune => Runes.GetRuneInfo(_hero, _line, _place) ?? new();

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        (_hero, _line, _place) = (data!.Value<int>("actorId"), data.Value<int>("quality"), data.Value<int>("sequence"));
        Show();
    }

    public override void RefreshPanel() => Show();

    public void Replace()
    {
        if (!Runes.CanCover(_hero, _line, _place))
        {
            Views.Tip("ErrorCode_620");
            return;
        }

        Views.Back();
        Views.Over("UILuaRunePut", NIntent.With(("actorId", _hero), ("quality", _line), ("sequence", _place)));
    }

    /// <summary>Takes the plainest chalk first, and no more than the next rank needs.</summary>
    public void Improve()
    {
        // The number of pieces is rounded up: with 250 experience missing and 100 a piece, (250 +
        // 99) / 100 gives 3. Food from the bag is then limited to between 1 and what is there,
        // while a purchase asks for the full number.
        if (Next() is not { } next)
            Views.Tip("ErrorCode_629");
        else if (Foods.Find(food => Bag.IsExistItem(food.ID)) is not { } food)
            QuickPurchase.Offer(EFunctionType.QuickRunne, Foods[0].ID, (next.Exp - Rune.TotalExp + Foods[0].RuneExpAdd - 1) / Foods[0].RuneExpAdd,
                () => NRequest.RequestQuickRuneLevelUp(_hero, _line, _place, Improved));
        else
            Feed(food.ID, Math.Clamp((next.Exp - Rune.TotalExp + food.RuneExpAdd - 1) / food.RuneExpAdd, 1, Bag.ItemCount(food.ID)));
    }

    protected override void Awake()
    {
        base.Awake();
        foreach (var (food, item) in foods.Zip(Foods))
        {
            food.SetItemId(item.ID, isLittle: false);
            // Without the food a click shows the way to it; at the highest rank Next is null and
            // nothing is spent.
            EventListener.Get(food.Node).Click += _ =>
            {
                if (!Bag.IsExistItem(item.ID))
                    PriceThing.ShowWayTo(item.ID);
                else if (Next() != null)
                    Feed(item.ID, 1);
            };
        }
    }

    /// <summary>
    /// Null when the rune has no attribute row or no further rank; the callers take that as the
    /// highest rank.
    /// </summary>
    private OneRankRuneInfo? Next() => NGlobal.SysRuneAttrList.GetRuneAttrByItemId(Rune.ItemId)?.GetOneRankRuneAttr(Rune.Rank + 1);

    private void Feed(int item, int count)
    {
        // The request is given neither item nor count. The pieces are entered in the bag one by
        // one before it, and the clearing on both sides keeps other entries out, so this order
        // must stay.
        Bag.ClearSaveCount();
        for (int i = 0; i < count; i++)
            Bag.AddByItemId(item, true);
        NRequest.RequestRuneLevelUp(_hero, _line, _place, rune =>
        {
            Improved(rune);
            Fly(item);
        });
        Bag.ClearSaveCount();
    }

    private void Fly(int item)
    {
        // The answer may come after the window has closed, hence the test for Alive; a food beyond
        // the particles simply doesn't fly.
        int food = Foods.FindIndex(food => food.ID == item);
        if (!this.Alive() || food >= flying.Length)
            return;

        flying[food].Init(item, foods[food].Node.LocalPosition);
        flying[food].IsMove = true;
    }

    private void Improved(RuneStuffInfo rune)
    {
        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        Show();
    }

    private void Show()
    {
        if (!this.Alive())
            return;

        var (rune, next) = (Rune, Next());
        thing.SetItemId(rune.ItemId, isLittle: false);
        Push("_name", NGlobal.SysItemInfoList[rune.ItemId]?.Name ?? "");
        Push("_rank", NManagerLanguage.TextByKeyAndValue("rune_rank", rune.Rank));
        var now = Runes.GetRuneEffectValue(rune.ItemId, rune.Rank);
        // At the highest rank both values are the same, so no gain is shown.
        strength.Show(RuneLook.Strength(NGlobal.SysItemInfoList[rune.ItemId]?.SubType ?? 0), now, next is null ? now : Runes.GetRuneEffectValue(rune.ItemId, rune.Rank + 1));
        int begin = NGlobal.SysRuneAttrList.GetRuneAttrByItemId(rune.ItemId)?.GetOneRankRuneAttr(rune.Rank)?.Exp ?? 0;
        // Exp in the table is a running total, so the start of the rank is taken off both sides: a
        // rank from 100 to 300 with 150 learnt gives 50 / 200, a quarter of the bar.
        learning.Value = next is null ? 1 : (float)(rune.TotalExp - begin) / (next.Exp - begin);
        Push("_experience", next is null ? NManagerLanguage.TextByKeyAndValue("beast_highest") : $"{rune.TotalExp - begin} / {next.Exp - begin}");
        foreach (var (count, food) in foodCounts.Zip(Foods))
            count.Text = Bag.ItemCount(food.ID).AsText();
        replace.ShowReady(Runes.CanCover(_hero, _line, _place), "btn_secondary");
        improve.ShowReady(next != null && Foods.Exists(food => Bag.IsExistItem(food.ID)));
    }
}
