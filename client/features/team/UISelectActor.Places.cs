/*
 * Keeps the chosen cards in m_selectIds, one id for each place and 0 for a free one, in step with
 * the icons, names, free marks and figures of the same index. FillPlaces sizes the array and seats
 * the saved team, so it runs before the other methods and after CountPlaces, whose canSelectCount
 * it reads. Later taps go through SelectActor and CancelSelectActor, which change a place by Fill
 * or Empty and only then renew the totals and the button.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>The heroes in their places.</summary>
public sealed partial class UISelectActor
{
    private static readonly Vector3 ToTheViewer = new(0, 180, 0);

    /// <summary>A tap on a figure lets it strike a pose.</summary>
    [Authored] public NEventHeroPlay[] m_heroPlay { get; set; } = [];

    private ModelStands Stands => field ??= new(render3DPoint);

    /// <summary>Puts a hero into the first free place.</summary>
    /// <param name="actorIcon">The hero's icon in the list, from which it comes.</param>
    public void SelectActor(NActorIconSelect actorIcon, OwnedCardInfo card)
    {
        int place = Array.IndexOf(m_selectIds, 0);
        // Both tests are needed: with five places, of which three may be used, the fourth still
        // holds 0 when the team is full.
        if (place < 0 || IsFull())
        {
            Views.Tip("team_full");
            return;
        }

        actorIcon.SetSelect(true);
        actorIcon.SelectAnimation();
        NManagerSoundEffect.Instance?.PlayerHeroSound(card.ActorId.AsText() + (Random.Shared.Next(2) == 1 ? "c" : "b"));
        Fill(place, card);
        ShowTotals();
        selectActors[place].StartMove(0, actorIcon.Node);
        CheckGotoBtn();
    }

    /// <summary>Takes a hero out of the team.</summary>
    public void CancelSelectActor(OwnedCardInfo card)
    {
        int place = Array.IndexOf(m_selectIds, card.Id);
        if (place < 0)
            return;

        var icon = widgetActorIcon.actorTableView.Find(card);
        icon?.SetSelect(false);
        // A hero without an icon in the list moves to the button's node instead. Empty leaves this
        // place's own icon active.
        selectActors[place].StartMove(1, icon?.Node ?? gotoBtn.Node);
        Empty(place);
        ShowTotals();
        CheckGotoBtn();
    }

    /// <summary>Marks those in the team whom the level has no use for.</summary>
    public void CheckForbiddenCareerState()
    {
        for (int i = 0; i < m_selectIds.Length; i++)
            selectActors[i].SetForbiddenState(HeroOf(m_selectIds[i]) is { } hero && IsForbidden(hero.ActorId));
    }

    private void FillPlaces()
    {
        m_selectIds = new int[selectActors.Length];
        Stands.Remove(BeastStand);
        // Without this, ShowFigure would take the same beast for shown already and return early,
        // though its stand has just been cleared.
        _beastShown = 0;
        // Whoever may not come leaves the place to the next.
        OwnedCardInfo?[] saved = [.. team_response.PlayerCardIds.Split(';').Select(HeroOf).Where(hero => hero is null || CanFight(hero))];
        // An id that matches no hero stays null and keeps its place free, while one who can't
        // fight is dropped: of 11;12;13 without 12, hero 13 takes the second place.
        for (int i = 0; i < selectActors.Length; i++)
        {
            selectActors[i].m_selectActor = this;
            selectActors[i].Node.SetActive(false);
            Empty(i);
            if (i < canSelectCount && i < saved.Length && saved[i] is { } card)
                Fill(i, card);
        }
    }

    private OwnedCardInfo? HeroOf(string id) => int.TryParse(id, out int number) ? HeroOf(number) : null;

    private OwnedCardInfo? HeroOf(int id) => widgetActorIcon.Heroes.Find(hero => hero.Id == id);

    private void Empty(int place)
    {
        m_selectIds[place] = 0;
        freePlaces[place].SetActive(place < canSelectCount);
        ActorsName[place].Node.SetActive(false);
        Stands.Remove(place);
        (m_heroPlay[place].AnimationController, m_heroPlay[place].actorid) = (null, 0);
    }

    private void Fill(int place, OwnedCardInfo card)
    {
        m_selectIds[place] = card.Id;
        freePlaces[place].SetActive(false);
        var icon = selectActors[place];
        icon.Node.SetActive(true);
        icon.ResetState();
        icon.SetActorInfo(card);
        icon.SetSelect(false);
        icon.SetForbiddenState(IsForbidden(card.ActorId));
        icon.ShowCharge(ChargeOf(card));
        icon.actorId = card.ActorId;
        icon.BoxEnable = true;
        icon.SetClickDelegate(() => CancelSelectActor(card));
        ActorsName[place].Node.SetActive(true);
        ActorsName[place].Text = NGlobal.HeroInfoList[card.ActorId]?.Name ?? "";
        Show(place, card);
    }

    /// <summary>
    /// Fill doesn't wait for the figure; a tap finds it only after Place has handed it over.
    /// </summary>
    private async void Show(int place, OwnedCardInfo card) => await Stands.Place(
        place, card, ToTheViewer, figure => (m_heroPlay[place].AnimationController, m_heroPlay[place].actorid) = (figure, card.ActorId));
}
