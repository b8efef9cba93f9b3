/*
 * Shows what a rebirth costs and leads on to UIShowRebornStuff, which previews the returns and
 * starts it. OpenPanel notes the hero and blanks the prices, then RefreshPanel asks for them and
 * keeps the reply in _prices. The two choices pass hero, kind and price on from there.
 */
namespace Client.Features;

/// <summary>Lets a hero start over: either with all but his stars, or with these.</summary>
public sealed class UICardRebornPanel : NViewBase
{
    private int _hero;
    private CardRebornPreViewResponse _prices = new();

    [Authored] public NActorIcon face { get; set; } = null!;
    [Authored] public Button stars { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _hero = data?.Value<int>("_cardId") ?? 0;
        Push("_rebornName", NManagerGame.HeroName(_hero));
        // They are still those of the hero before.
        Push("_growthPrice", "");
        Push("_starsPrice", "");
        RefreshPanel();
    }

    public override void RefreshPanel()
    {
        face.SetActorInfo(_hero);
        NRequest.CardRebornPreView(_hero, prices =>
        {
            _prices = prices;
            Push("_growthPrice", prices.BaseDiamond);
            Push("_starsPrice", prices.StarDiamond);
            // Only the look changes here; the button still takes taps, so ChooseStars checks again
            // and explains with a tip.
            stars.NormalSprite = prices.StarCanReborn ? "card" : "card_off";
        });
    }

    public void ChooseGrowth() => Show(UIShowRebornStuff.Growth, _prices.BaseDiamond);

    public void ChooseStars()
    {
        // Before the first reply _prices is an empty record, so the stars can't be chosen yet.
        if (_prices.StarCanReborn)
            Show(UIShowRebornStuff.Stars, _prices.StarDiamond);
        else
            Views.Tip("reborn_none");
    }

    private void Show(int kind, int price) =>
        Views.Over("UIShowRebornStuff", NIntent.With(("_cardId", _hero), ("_kind", kind), ("_price", price)));
}
