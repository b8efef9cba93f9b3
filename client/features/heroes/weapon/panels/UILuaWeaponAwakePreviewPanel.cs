/*
 * Shows one card for each look, with the stars it needs and whether they are reached, and previews
 * the chosen one. Opening fills the cards and chooses a look; later clicks choose others through
 * the same Choose. The three arrays are walked by one index, so counts and reached need an entry
 * for each card.
 */
namespace Client.Features;

/// <summary>Shows how a hero will look when the special weapon has more stars.</summary>
public sealed class UILuaWeaponAwakePreviewPanel : NViewBase
{
    private int _hero;

    /// <summary>One for each look, with the stars that bring it.</summary>
    [Authored] public Sprite[] cards { get; set; } = [];
    [Authored] public Label[] counts { get; set; } = [];
    [Authored] public Node[] reached { get; set; } = [];

    private static NDataWeaponPackage Weapons => NGlobal.MGame.WeaponPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _hero = data?.Value<int>("_cardId") ?? 0;
        int now = Weapons.GetSpecialWeaponAvatarByActorId(_hero);
        for (int i = 0; i < cards.Length; i++)
        {
            counts[i].Text = Weapons.GetStarByAvatar(i + 1).AsText();
            reached[i].SetActive(i < now);
        }

        // The count of reached looks is also the index of the next one: with 2 of 4 reached, index
        // 2 is the third card; with all 4, the last card is taken.
        Choose(Math.Min(now, cards.Length - 1));
    }

    public override void ClosePanel()
    {
        Push("_heroGone");
        base.ClosePanel();
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < cards.Length; i++)
        {
            // Each handler needs its own copy; capturing i would give them all its final value.
            int look = i;
            EventListener.Get(cards[i].Node).Click += _ => Choose(look);
        }
    }

    private void Choose(int look)
    {
        for (int i = 0; i < cards.Length; i++)
            cards[i].SpriteName = i == look ? "card_gold" : "card";
        Push("_heroGone");
        Push("_preview", NIntent.With(("_actorId", NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(_hero)), ("_avatarIndex", look + 1)));
    }
}
