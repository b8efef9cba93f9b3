namespace Client.Features;

/// <summary>Heroes of the cloister who rest and can be called back, and teams that needn't fight there.</summary>
public sealed partial class UISelectActor
{
    /// <summary>How many can still be called back; more calls can be bought when none is left.</summary>
    [Authored] public Node freezePanel { get; set; } = null!;
    [Authored] public Label freezeLabel { get; set; } = null!;
    [Authored] public Node freezeReset { get; set; } = null!;

    /// <summary>A team that is strong enough passes the level at once.</summary>
    private bool IsSweep => sIntent?.Value<bool>("SelectSD") ?? false;

    private int SweepPower => sIntent?.Value<int>("SelectTeamPower") ?? 0;

    public bool IsResting(OwnedCardInfo hero) => _kind.Rests(hero);

    public void CheckFreeze()
    {
        freezePanel.SetActive(_kind.CallsBack);
        freezeLabel.Text = NManagerLanguage.TextByKeyAndValue("cloister_havecall_count", CloisterCalls.Left, CloisterCalls.Most);
        freezeReset.SetActive(CloisterCalls.Left < 1);
    }

    public void BuyResetFreezeCount() => CloisterCalls.Buy(CheckFreeze);

    public void CallBack(NActorIconSelect icon, OwnedCardInfo card)
    {
        if (!_kind.CallsBack)
        {
            Views.Tip("ancient_fought");
            return;
        }

        CloisterCalls.CallBack(card.Id, () =>
        {
            icon.SetFreezeState(false);
            icon.iceEffect?.Play();
            CheckFreeze();
            CountPlaces();
            CheckGotoBtn();
        });
    }

    private void Sweep()
    {
        if (_allPower < SweepPower)
            Views.Tip("cloister_have_nopower");
        else
            NRequest.RequestCloisterMopUp(GetPlayerIds(), team_response.TeamId, 0);
    }
}
