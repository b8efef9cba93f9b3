/*
 * Draws one row of the hero table and turns a tap on an icon into a choice. DrawCell keeps the
 * row's cards, places the icons and has Draw fill those that have a card. Draw asks the
 * UISelectActor above for health, rest, charge and selection, and hangs Tap on the icon. Tap then
 * asks the icon itself whether its hero is dead, frozen, forbidden or selected, and hands the
 * outcome back to that panel.
 */
namespace Client.Features;

/// <summary>A row of heroes in the team picker. A tap takes a hero into the team or out of it.</summary>
public sealed class NSelectActorTableCell : NTableCell
{
    private const int Free = 2005;

    /// <summary>How far apart the icons stand, and how far above the middle of their row, to leave room for what is told below them.</summary>
    private static readonly (int Width, int Height) Fresh = (116, 0), Worn = (116, 12), Guests = (188, 32);

    private List<OwnedCardInfo> cardinfoList = [];

    [Authored] public NActorIconSelect[] m_selectItems { get; set; } = [];

    private UISelectActor Picker => field ??= Node.GetAbove<UISelectActor>()!;

    public NActorIconSelect? Find(OwnedCardInfo card) =>
        cardinfoList.FindIndex(hero => hero.Id == card.Id) is >= 0 and var place ? m_selectItems[place] : null;

    public NActorIconSelect? GetIconByIndex(int index) => m_selectItems.ElementAtOrDefault(index);

    public override void DrawCell(int index, object? data)
    {
        cardinfoList = data as List<OwnedCardInfo> ?? [];
        // Only the first card is looked at, so a row must hold guests alone or none at all.
        bool areGuests = cardinfoList is [{ IsMercenary: true }, ..];
        var (width, height) = areGuests ? Guests : Picker.KeepsHealth ? Worn : Fresh;
        int places = areGuests ? NUIWidgetSelectActor.GuestsInRow : m_selectItems.Length;
        for (int i = 0; i < m_selectItems.Length; i++)
        {
            var icon = m_selectItems[i];
            icon.Node.SetActive(i < cardinfoList.Count);
            // Centred as if the row were full: with three guests to a row the x values are -188, 0
            // and 188, and a lone guest in the last row still stands at -188.
            icon.Node.LocalPosition = new((i - (places - 1) / 2f) * width, height, 0);
            if (i < cardinfoList.Count)
                Draw(icon, cardinfoList[i]);
        }
    }

    private void Draw(NActorIconSelect icon, OwnedCardInfo card)
    {
        (icon.m_selectActor, icon.scrollView, icon.actorId) = (Picker, Picker.scrollView, card.ActorId);
        icon.SetActorInfo(card);
        int otherTeam = Picker.OtherTeamOf(card);
        icon.Get<NActorIconAPVP>()!.SetSelect(otherTeam > 0, otherTeam);
        icon.ShowOffer(card.Level == 0);
        // Offers are built without a level, and their UserId holds the ID of the offer, which is
        // what the script gets.
        if (card.Level == 0)
        {
            icon.SetClickDelegate(() => LuaScriptMgr.Instance?.CallLuaFunction("RequestRibbonPackageEx", (int)card.UserId));
            return;
        }

        icon.ShowCharge(Picker.ChargeOf(card));
        icon.ShowHealth(Picker.HealthOf(card), Picker.KeepsHealth);
        icon.SetFreezeState(Picker.IsResting(card));
        icon.SetSelect(Picker.CheckActorIsSelect(card));
        icon.SetForbiddenState(Picker.IsForbidden(card.ActorId));
        icon.SetNameAndGoldMercenary(
            card.IsMercenary,
            card.OwnerName is { Length: > 0 } owner ? owner : NManagerGame.HeroName(card.ActorId),
            card.HaveMercenary || card.PayGold == 0 ? NManagerLanguage.TextByKeyAndValue(Free) : card.PayGold.AsText());
        icon.SetClickDelegate(() => Tap(icon, card));
    }

    private void Tap(NActorIconSelect icon, OwnedCardInfo card)
    {
        if (card is { IsMercenary: true, HaveMercenary: false })
        {
            Picker.Hire(card);
            return;
        }

        if (icon.IsDead())
        {
            Views.Tip(UISelectActor.WornOut);
            return;
        }

        if (icon.IsFreeze())
        {
            Picker.CallBack(icon, card);
            return;
        }

        // A forbidden hero can't join, but one who is selected already can still be taken out, so
        // the tip doesn't end the tap.
        if (icon.IsForbidden())
            Views.Tip("cardtip_fighting_select_forbidden");
        if (icon.IsSelect())
            Picker.CancelSelectActor(card);
        else if (!icon.IsForbidden())
            Picker.SelectActor(icon, card);
    }
}
