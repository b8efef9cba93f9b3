using System.Collections;

namespace Client.Features;

/// <summary>The way from the team to the battle.</summary>
public sealed partial class UISelectActor
{
    private const float DrumRoll = 1.2f;

    private const string ShortCut = "6", CreateRoom = "online_cr";
    private const int SomeMissing = 367, TooWeak = 374, PlacesToFill = 363;

    /// <summary>What the button does that ends the choice.</summary>
    private string GoWord => IsSweep ? ShortCut : OpensRoom ? CreateRoom : _kind.GoWord;

    /// <summary>The player opens a room with the team, rather than join one.</summary>
    private bool OpensRoom => playerteam == PlayerTeamIndex.PlayerTeam_Mpve && sIntent?.Value<bool>("SelectRoomer") == true;

    private ChosenTeam Team => new(playerteam, GetPlayerIds(), team_response.TeamId, BeastId);

    public void OpenLevel()
    {
        if (!DangerTip.ActiveSelf)
        {
            OpenLevelNeedBack();
            return;
        }

        Views.AskOrClose(
            NManagerLanguage.TextByKeyAndValue("early_warning_guide"), "early_warning_button_enhance", "early_warning_button_continue",
            EMessageType.EMT_TWOBTN, static () => NContainerLobby.Instance?.CallScript("OpenMinPowerPanel"), OpenLevelNeedBack);
    }

    private void OpenLevelNeedBack()
    {
        if (Refusal() is { } refusal)
            Views.Say(refusal);
        else if (_kind.Save is { } save)
            save(Team);
        else
            Go();
    }

    /// <summary>What is known of the battle before the server begins it, so that its files are read while the drums roll.</summary>
    private BattlePreload? BattleToCome() => _kind.Start is null || IsSweep ? null : new(new()
    {
        levelid = Game.SelectLevelID,
        playerCardInfo = NRequest.WithSkins([.. m_selectIds.Select(HeroOf).OfType<OwnedCardInfo>()]),
        shenShouInfo = [new() { ShenshouId = BeastId }],
    });

    private string? Refusal()
    {
        if (m_selectIds.Any(id => widgetActorIcon.Heroes.Find(hero => hero.Id == id) is { } hero && IsForbidden(hero.ActorId)))
            return NManagerLanguage.TextByKeyAndValue("cardtip_tolevel_select_forbidden");

        if (_kind.Start != null && LevelKinds.Chosen.Refusal() is { } refusal)
            return refusal;

        return IsFullUI() ? null
            : IsSweep ? NManagerLanguage.TextByKeyAndValue(TooWeak)
            : _kind.OneWillDo || KeepsHealth ? NManagerLanguage.TextByKeyAndValue(SomeMissing)
            : NManagerLanguage.TextByKeyAndValue(PlacesToFill, Math.Max(1, canSelectCount));
    }

    private void Go() => StartRoutine(StartGameAudioEvent());

    private IEnumerator StartGameAudioEvent()
    {
        NViewContainerBase.Instance?.Leave();
        try
        {
            NContainerLobby.Instance?.ExpectBattle();
            NContainerLobby.Instance?.musicSource?.Stop();
            yield return null;
            if (NManagerSoundEffect.Instance is { OpenSound: true } sounds)
            {
                using var untouched = new TouchLock();
                sounds.PlaySound("gobattle");
                var battle = BattleToCome();
                for (double end = Time.Now + DrumRoll; Time.Now < end; battle?.Advance())
                    yield return null;
            }
        }
        finally
        {
            // Also if somebody has led the player away from here, such as who has sent him out of the guild. What follows waits by itself if it has to ask the server.
            NViewContainerBase.Instance?.Stay();
        }

        TakeLentAlong();
        // Whatever was looked for before isn't what this battle is about.
        Game.ComposeItemId = 0;
        if (IsSweep)
            Sweep();
        else if (_kind.Start is { } start)
            start(Team);
        else
            Log.Error($"There is no battle for {playerteam} yet.");
    }
}
