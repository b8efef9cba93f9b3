/*
 * Previews and carries out the return of what was invested in a hero. Opening leads to Ask, which
 * fetches the prices, and then to Choose, which fetches what the chosen part would give back.
 * Begin works only once that reply holds something; it asks for confirmation, sends the request
 * and, through the reward window, comes back to Ask for fresh figures. The chosen part, the prices
 * and _hasGrown are shared by these steps.
 */
namespace Client.Features;

/// <summary>Lets a hero start over, and tells before what comes back.</summary>
public sealed class UICardRebornPanel : NViewBase
{
    private int _hero;
    /// <summary>
    /// An index into parts: 0 for the growth, 1 for the stars. Requests send it plus one, since the
    /// server counts from 1.
    /// </summary>
    private int _part;
    /// <summary>
    /// True only after a preview reply with at least one item; Begin does nothing without it.
    /// </summary>
    private bool _hasGrown;
    private CardRebornPreViewResponse _prices = new();

    [Authored] public NActorIcon face { get; set; } = null!;

    /// <summary>What can be taken back, in the order of the server's numbers: the growth, the stars.</summary>
    [Authored] public Sprite[] parts { get; set; } = [];
    [Authored] public RewardScroll things { get; set; } = null!;
    [Authored] public Node none { get; set; } = null!;
    [Authored] public Button begin { get; set; } = null!;

    private int Price => _part == 0 ? _prices.BaseDiamond : _prices.StarDiamond;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _hero = data?.Value<int>("_cardId") ?? 0;
        Push("_rebornName", NManagerGame.GetPlayerActorName(_hero));
        Ask();
    }

    public void ChooseGrowth() => Choose(0);

    public void ChooseStars() => Choose(1);

    public void Begin()
    {
        if (!_hasGrown)
            return;

        string question = NManagerLanguage.TextByKeyAndValue("reborn_ask", NManagerGame.GetPlayerActorName(_hero), Price);
        NViewContainerBase.Instance?.CreateWarning(question, EMessageType.EMT_TWOBTN, () =>
        {
            // Too few Rmb leads to the top-up hint, and no request is sent.
            if (NGlobal.MGame.playerInfo.Rmb < Price)
                NContainerLobby.Instance?.TipTopUp();
            else
                NRequest.EnterCardReborn(_hero, _part + 1, back => NContainerLobby.Instance?.OpenRewardInfo(back, ERewardTip.Reborn_stuff, Ask));
        });
    }

    private void Ask()
    {
        // Ask is also the callback of the reward window, and by then this panel may be gone.
        if (!this.Alive())
            return;

        face.SetActorInfo(_hero);
        NRequest.CardRebornPreView(_hero, prices =>
        {
            _prices = prices;
            // Comes after the prices are stored, because Choose pushes Price. Passing _part keeps
            // the player's choice when the panel is refreshed.
            Choose(_part);
        });
    }

    private void Choose(int part)
    {
        _part = part;
        for (int i = 0; i < parts.Length; i++)
            parts[i].SpriteName = i == part ? "card_gold" : "card";
        // Blocks Begin until the reply for the newly chosen part has come.
        _hasGrown = false;
        Push("_rebornPrice", Price);
        NRequest.ShowCardRebornStuff(_hero, part + 1, reply =>
        {
            // The six lists become one, and Together adds up entries of the same type and id: 500
            // and 300 of one item show as a single 800.
            var back = Together([.. reply.RankStuffItems, .. reply.EquipmentStuffItems, .. reply.SkillStuffItems, .. reply.WeaponStuffItems, .. reply.RuneStuffItems, .. reply.StarStuffItems]);
            _hasGrown = back.Count > 0;
            things.Show(back);
            none.SetActive(!_hasGrown);
            begin.NormalSprite = _hasGrown ? "btn_primary" : "btn_off";
        });
    }

    /// <summary>Gold comes back for several reasons.</summary>
    private static List<NRewardItemData> Together(IEnumerable<CommonItem> items) =>
    [
        .. from item in items
           group item.StuffItemCount by (item.AwardType, item.StuffItemId) into same
           select new NRewardItemData { AwardType = (int)same.Key.AwardType, AwardId = same.Key.StuffItemId, AwardCount = same.Sum() },
    ];
}
