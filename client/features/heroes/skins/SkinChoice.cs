/*
 * Draws one look in the wardrobe and reports a click on it. The panel calls Show with the look and
 * a callback; Choose hands that look back, and the panel then draws its entries anew.
 */
namespace Client.Features;

/// <summary>One of a hero's looks in his wardrobe.</summary>
public sealed class SkinChoice : Component
{
    private int _look;
    /// <summary>
    /// Does nothing until Show has set it, so an early click has no effect.
    /// </summary>
    private Callback<int> _chosen = _ => { };

    [Authored] public Button card { get; set; } = null!;
    [Authored] public NActorIcon face { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;

    /// <summary>Marks what he wears.</summary>
    [Authored] public Node worn { get; set; } = null!;
    [Authored] public Node locked { get; set; } = null!;

    public void Choose() => _chosen(_look);

    protected override void Awake() => face.SetClickDelegate(Choose);

    public void Show(int look, OwnedCardInfo hero, bool isChosen, Callback<int> chosen)
    {
        (_look, _chosen) = (look, chosen);
        card.NormalSprite = isChosen ? "card_gold" : "card";
        face.SetActorSkinInfo(look, hero.Quality);
        title.Text = UIActorSkinPreviewPanel.LookName(look);
        worn.SetActive(look == NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero));
        // The hero's first look has his own id and is open without being in SkinIdList.
        locked.SetActive(look != hero.ActorId && !hero.SkinIdList.Contains(look));
    }
}
