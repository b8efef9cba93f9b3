namespace Client.Features;

/// <summary>Heroes who aren't the player's: a level lends them after a defeat, members of the guild for gold.</summary>
public sealed partial class UISelectActor
{
    private const int HireTitle = 2165;
    private const int HirePrice = 2166;
    private const int Agree = 4;

    /// <summary>The page that shows them.</summary>
    [Authored] public Node guestsTab { get; set; } = null!;

    /// <summary>Somebody else's hero may come along. Members of a guild see that also while nobody is on offer.</summary>
    public bool isMercenary => (Game.IsEnterHireMode || _kind.Hires != default) && (Game.playerInfo.GuildId != 0 || Guests.Count > 0);

    /// <summary>Everybody on offer, or only the hired one once there is one.</summary>
    public List<OwnedCardInfo> Guests =>
    [
        .. from guest in Game.IsEnterHireMode ? Game.pveMercenaryInfos : Game.GuestsFor(_kind.Hires)
           where guest.OwnedCardInfo != null
           select guest.OwnedCardInfo.With(card =>
               (card.IsMercenary, card.HaveMercenary, card.OwnerName, card.PayGold) = (true, guest.IsMercenary, guest.OwnerName, guest.PayGold)),
    ];

    public void Hire(OwnedCardInfo guest)
    {
        if (!Game.IsEnterHireMode)
        {
            Views.AskTitled(
                NManagerLanguage.TextByKeyAndValue(HirePrice, guest.PayGold), NManagerLanguage.TextByKeyAndValue(HireTitle), NManagerLanguage.TextByKeyAndValue(Agree),
                EMessageType.EMT_TWOBTN, () => NRequest.RequestEmployMercenary(guest.Id, guest.UserId, (int)_kind.Hires, ShowHired));
            return;
        }

        Views.Ask(NManagerLanguage.TextByKeyAndValue("hireherotips2"), EMessageType.EMT_TWOBTN, () =>
        {
            Game.ChooseCardForPveMercenary(guest);
            NRequest.ClientLogPoint("HireHero", [new() { Key = "HeroID", Value = guest.ActorId.AsText() }]);
            ShowHired();
        });
    }

    /// <summary>Members of the guild may have lent heroes since the panel opened, or called them back.</summary>
    public void RenewGuests()
    {
        if (Game.IsEnterHireMode)
            return;

        MercenaryInfo[] known = [.. Game.GuestsFor(_kind.Hires)];
        NManagerNet.Instance.Look(() => NRequest.LoadGuests(_kind.Hires, () =>
        {
            bool isShown = widgetActorIcon.m_LastWidget == widgetActorIcon.GetItemsByIndex(NUIWidgetSelectActor.Guests);
            if (!isShown || known.SequenceEqual(Game.GuestsFor(_kind.Hires)))
                return;

            widgetActorIcon.InitItem();
            ShowGuests();
            CheckGotoBtn();
        }));
    }

    /// <summary>Whoever was hired can be chosen now, and may open a further place.</summary>
    private void ShowHired()
    {
        widgetActorIcon.InitItem();
        CountPlaces();
        ShowGuests();
        CheckGotoBtn();
        if (IsFull())
            Views.Tip("team_full");
    }

    /// <summary>Where nobody may come along any more the page is gone, and the player's own heroes stand there.</summary>
    private void ShowGuests() => widgetActorIcon.ChangTab(guestsTab.ActiveSelf ? NUIWidgetSelectActor.Guests : 0);

    /// <summary>A team with a lent hero isn't kept: it is for this one battle.</summary>
    private void TakeLentAlong()
    {
        Game.ClearPveCardList();
        OwnedCardInfo[] team = [.. m_selectIds.Select(id => widgetActorIcon.Heroes.Find(hero => hero.Id == id)).OfType<OwnedCardInfo>()];
        if (Game.IsEnterHireMode && Array.Exists(team, static hero => hero.IsMercenary))
            Array.ForEach(team, Game.AddPveCardList);
    }
}
