/*
 * Ties each place to a hero: one index runs through m_selectIds, the icons, the names and the
 * model stands, and an id of 0 marks a free place. Taps come in through SelectActor and
 * CancelSelectActor, while FillPlaces rebuilds the whole team from the saved one. Fill adds a
 * hero's worth to the totals and CancelSelectActor takes it off again, so the two must stay
 * paired.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>The heroes in their places.</summary>
public sealed partial class UISelectActor
{
    private static readonly Vector3 ToTheViewer = new(0, 180, 0);

    private ModelStands Stands => field ??= new(render3DPoint);

    /// <summary>Puts a hero into the first free place.</summary>
    /// <param name="actorIcon">The hero's icon in the list, from which it comes.</param>
    public void SelectActor(NActorIconSelect actorIcon, OwnedCardInfo card)
    {
        // The lowest free place wins: with ids 7, 0, 9, 0 it is 1, and with no 0 left it is -1.
        int place = Array.IndexOf(m_selectIds, 0);
        if (place < 0 || IsFull())
            return;

        actorIcon.SetSelect(true);
        actorIcon.SelectAnimation();
        NManagerSoundEffect.Instance?.PlayerHeroSound(card.ActorId.AsText() + (Random.Shared.Next(2) == 1 ? "c" : "b"));
        Fill(place, card);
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
        // The list may have no icon for this hero; the move then uses the button's node instead.
        selectActors[place].StartMove(1, icon?.Node ?? gotoBtn.Node);
        // Must be cleared before SetPowerOrBlood, which counts the ids that aren't 0 for the
        // beast's bonus.
        m_selectIds[place] = 0;
        ActorsName[place].Node.SetActive(false);
        Stands.Remove(place);
        SetPowerOrBlood(card, isAdd: false);
        CheckGotoBtn();
    }

    private void FillPlaces()
    {
        m_selectIds = new int[selectActors.Length];
        ForgetTotals();
        Stands.RemoveAll();
        // The beast's figure went with the others; if its id stayed here, ShowFigure would return
        // early and not place it again.
        _beastShown = 0;
        // Whoever may not come leaves the place to the next.
        OwnedCardInfo?[] saved = [.. team_response.PlayerCardIds.Split(';').Select(HeroOf).Where(hero => hero is null || !IsForbidden(hero.ActorId))];
        for (int i = 0; i < selectActors.Length; i++)
        {
            selectActors[i].m_selectActor = this;
            selectActors[i].Node.SetActive(false);
            ActorsName[i].Node.SetActive(false);
            if (i < canSelectCount && i < saved.Length && saved[i] is { } card && CanFight(card))
                Fill(i, card);
        }
    }

    /// <summary>
    /// Text that isn't a number, or an id that no hero has, gives null, which FillPlaces keeps as
    /// an empty place.
    /// </summary>
    private OwnedCardInfo? HeroOf(string id) => int.TryParse(id, out int number) ? widgetActorIcon.Heroes.Find(hero => hero.Id == number) : null;

    /// <summary>
    /// Expects a free place, because it adds to the totals without taking off an earlier hero.
    /// </summary>
    private void Fill(int place, OwnedCardInfo card)
    {
        m_selectIds[place] = card.Id;
        var icon = selectActors[place];
        icon.Node.SetActive(true);
        icon.ResetState();
        icon.SetActorInfo(card);
        icon.SetSelect(false);
        icon.SetForbiddenState(IsForbidden(card.ActorId));
        icon.actorId = card.ActorId;
        icon.BoxEnable = true;
        icon.SetClickDelegate(() => CancelSelectActor(card));
        ActorsName[place].Node.SetActive(true);
        ActorsName[place].Text = NGlobal.HeroInfoList[card.ActorId]?.Name ?? "";
        SetPowerOrBlood(card, isAdd: true);
        Show(place, card.ActorId);
    }

    private async void Show(int place, int actorId) => await Stands.Place(place, actorId, ToTheViewer);
}
