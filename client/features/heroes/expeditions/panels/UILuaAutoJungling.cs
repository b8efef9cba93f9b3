/*
 * Shows the places and the details of the chosen one, sends its team out and collects the reward.
 * _chosen is an index into both places and Expeditions.Teams, and Team, Power and Left are worked
 * out from it at each use, so they follow a new choice at once. Show redraws the whole panel,
 * while CountDown repeats only what time changes. The requests take Show as their callback and may
 * answer late, so it first checks that the panel is still alive.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Expeditions: where to, who goes, and what they bring back.</summary>
public sealed class UILuaAutoJungling : NViewBase
{
    private const int MinuteSeconds = 60;

    private int _chosen;

    [Authored] public ExpeditionPlace[] places { get; set; } = [];
    [Authored] public Node chosenPlace { get; set; } = null!;
    [Authored] public Picture ground { get; set; } = null!;
    [Authored] public Picture foe { get; set; } = null!;
    [Authored] public NActorIcon[] heroes { get; set; } = [];
    [Authored] public Bar steps { get; set; } = null!;
    [Authored] public NCommonObject[] awards { get; set; } = [];
    [Authored] public Button start { get; set; } = null!;
    [Authored] public Node away { get; set; } = null!;
    [Authored] public Node collect { get; set; } = null!;

    private static NDataJunglingPackage Expeditions => NGlobal.MGame.JunglingPackage;

    /// <summary>
    /// When no team has this index, each read makes a new object. Readers get no null, but nothing
    /// written to that object would last.
    /// </summary>
    private NJunglingPackageData Team => Expeditions.Teams.ElementAtOrDefault(_chosen) ?? new();
    private int Power => Expeditions.GetSelectActorPower(Team.playerTeamId);
    private int Left => Team.junglingEndTime - NGlobal.MGame.JunglingPackage.GetLocalTime();

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Opens on the first team that is back. FindIndex gives -1 when there is none, and Max
        // turns that into the first place.
        _chosen = Math.Max(0, Expeditions.Teams.ToList().FindIndex(static team =>
            team.junglingEndTime > 0 && team.junglingEndTime <= NGlobal.MGame.JunglingPackage.GetLocalTime()));
        Show();
        StartRoutine(CountDown());
    }

    /// <summary>Another team may have been chosen meanwhile.</summary>
    public override void RefreshPanel()
    {
        Show();
        // Without this, each refresh would add one more endless countdown beside the running one.
        StopRoutines();
        StartRoutine(CountDown());
    }

    public void SendOut()
    {
        // The place is checked before the team, so a closed place is the reason given even when
        // heroes are missing too.
        if (!NDataJunglingPackage.IsOpen(Team.junglingId))
            Views.Tip("jungling_closed");
        else if (!Team.IsFull)
            Views.Tip("jungling_four");
        else
            NRequest.RequestStartJungling(Team.junglingId, Show);
    }

    public void Collect() => NRequest.RequestRewardJunglingAward(Team.junglingId, Power, Show);

    /// <summary>Those who are away can't be changed.</summary>
    public void ChooseTeam()
    {
        // A team that is back but not yet rewarded still has its end time, so it can't be changed
        // either.
        if (Team.junglingEndTime == 0 && NDataJunglingPackage.IsOpen(Team.junglingId))
            Views.Over("UIJunglingSelectActor", NIntent.With(("teamId", Team.playerTeamId)));
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < places.Length; i++)
        {
            int place = i;
            places[i].m_pOnClick = _ =>
            {
                _chosen = place;
                Show();
            };
        }

        foreach (var hero in heroes)
            hero.SetClickDelegate(ChooseTeam);
    }

    private IEnumerator CountDown()
    {
        while (true)
        {
            yield return 1f;
            foreach (var place in places)
                place.ShowState();
            ShowButtons();
        }
    }

    private void Show()
    {
        if (!this.Alive())
            return;

        for (int i = 0; i < places.Length; i++)
            places[i].Show(Expeditions.Teams.ElementAtOrDefault(i));
        chosenPlace.SetActive(Expeditions.Teams.Count > 0);
        chosenPlace.LocalPosition = places[_chosen].Node.LocalPosition;
        for (int i = 0; i < heroes.Length; i++)
        {
            int hero = Team.playerTeamIdList[i];
            heroes[i].Node.SetActive(hero != 0);
            if (hero != 0)
                heroes[i].SetActorInfo(hero);
        }

        // Comes before the search for a band, so the buttons are right even when none is found and
        // the pictures, texts and awards below stay as they were.
        ShowButtons();
        if (NGlobal.SysAutoJunglingList.GetAutoJungling(Team.junglingId, Power) is not { } band)
            return;

        NManagerGame.LoadJungjing(band.ResourceBg, picture => ground.Texture = picture);
        NManagerGame.LoadJungjing(band.ResourceBoss, picture => foe.Texture = picture);
        Push("_placeName", NManagerLanguage.TextByKeyAndValue("jungling_place_" + Team.junglingId.AsText()));
        Push("_placeAdvice", NManagerLanguage.TextByKeyAndValue("jungling_advice", band.FightNumRecommend));
        Push("_teamPower", Power);
        ShowReward(band);
    }

    private void ShowReward(NSysAutoJungling band)
    {
        var bands = NGlobal.SysAutoJunglingList.GetAutoJunglingListByID(Team.junglingId)!;
        // The step counts from 1, so bands[step] is the band after the current one. With Level 2
        // of 5 bands, the bar stands at 0.4 and bands[2], the third, supplies the number for the
        // next step. At step 5 there is no next one, and the text is empty.
        int step = Math.Max(1, band.Level);
        steps.Value = (float)step / bands.Count;
        Push("_rewardStep", NManagerLanguage.TextByKeyAndValue("jungling_step", step, bands.Count));
        Push("_rewardNext", step < bands.Count ? NManagerLanguage.TextByKeyAndValue("jungling_next", bands[step].FightNumDown) : "");
        Push("_placeTime", NUtils.Clock(NGlobal.SysConfig.GetIntConfigValue($"jungling_minutes_{Team.junglingId}") * MinuteSeconds));
        NCommonObject.Show(awards, band.Award);
    }

    private void ShowButtons()
    {
        // Just one of start, away and collect shows: start without an end time above 0, away while
        // Left is above 0, and collect from 0 on.
        bool gone = Team.junglingEndTime > 0, back = gone && Left <= 0;
        start.Node.SetActive(!gone);
        start.ShowReady(Team.IsFull && NDataJunglingPackage.IsOpen(Team.junglingId));
        away.SetActive(gone && !back);
        collect.SetActive(back);
        Push("_timeLeft", NUtils.Clock(Math.Max(0, Left)));
        int missing = Team.playerTeamIdList.Count(static hero => hero == 0);
        Push("_teamMissing", gone ? ""
            : Expeditions.Teams.Count == 0 ? NManagerLanguage.TextByKeyAndValue("jungling_closed")
            : missing > 0 ? NManagerLanguage.TextByKeyAndValue("jungling_missing", missing) : NManagerLanguage.TextByKeyAndValue("jungling_change"));
    }
}
