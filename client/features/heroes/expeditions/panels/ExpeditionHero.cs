/*
 * Draws one candidate for an expedition team and reports taps on the face as the hero's id. Show
 * has to come before a tap can name a hero, because it stores the id that the click delegate, set
 * once in Awake, reads at the moment of the tap.
 */
namespace Client.Features;

/// <summary>A hero who could go on an expedition.</summary>
public sealed class ExpeditionHero : Component
{
    private int _hero;

    [Authored] public NActorIcon face { get; set; } = null!;
    [Authored] public Node chosen { get; set; } = null!;

    /// <summary>Says that the hero is in no state to be chosen, and why.</summary>
    [Authored] public Node plate { get; set; } = null!;
    [Authored] public Label state { get; set; } = null!;

    public Action<int>? Touched { get; set; }

    public void Show(OwnedCardInfo? card, NJunglingPackageData team)
    {
        Node.SetActive(card != null);
        if (card is null)
            return;

        _hero = card.ActorId;
        var status = (JunglingStatus)NGlobal.MGame.JunglingPackage.GetJunglingActorStatus(_hero);
        // NOT_REWARDED counts as away too, so a hero stays grey after the journey until that
        // status changes.
        bool away = status is JunglingStatus.JUNGLING or JunglingStatus.NOT_REWARDED;
        face.SetActorInfo(card);
        face.IsGray = away;
        chosen.SetActive(team.playerTeamIdList.Contains(_hero));
        plate.SetActive(away);
        state.Text = away ? NManagerLanguage.TextByKeyAndValue("jungling_away") : "";
    }

    protected override void Awake() => face.SetClickDelegate(() => Touched?.Invoke(_hero));
}
