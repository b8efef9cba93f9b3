/*
 * Lets the player fill a team's places from the owned heroes. OpenPanel takes the team's id, and
 * Team looks that team up afresh at each use. Taps on a place and taps on a hero both end in
 * Touch, which changes the team through the expeditions package and then redraws the panel with
 * Show.
 */
namespace Client.Features;

/// <summary>Who goes on an expedition. A touch puts a hero into the first free place, or takes him out.</summary>
public sealed class UIJunglingSelectActor : NViewBase
{
    private int _team;

    [Authored] public NActorIcon[] team { get; set; } = [];
    [Authored] public ExpeditionHero[] heroes { get; set; } = [];

    private static NDataJunglingPackage Expeditions => NGlobal.MGame.JunglingPackage;

    private NJunglingPackageData? Team => Expeditions.Teams.FirstOrDefault(team => team.playerTeamId == _team);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _team = data?.Value<int>("teamId") ?? 0;
        Show();
    }

    protected override void Awake()
    {
        base.Awake();
        foreach (var hero in heroes)
            hero.Touched = Touch;
        for (int i = 0; i < team.Length; i++)
        {
            // The lambda needs its own copy: it would otherwise share i, which equals team.Length
            // once the loop is over.
            int place = i;
            team[i].SetClickDelegate(() => Touch(Team?.playerTeamIdList[place] ?? 0));
        }
    }

    private void Touch(int hero)
    {
        if (Team is not { } going || hero == 0)
            return;

        // IndexOf gives -1 for no match, and 0 marks a free place. In [7, 0, 9, 0], touching 9
        // finds place 2 and takes him out, while touching 5 puts him into place 1. With no 0 left,
        // a new hero changes nothing.
        int place = going.playerTeamIdList.IndexOf(hero), free = going.playerTeamIdList.IndexOf(0);
        if (place >= 0)
            Expeditions.CancelJunglingActor(_team, hero, place);
        else if (free >= 0)
            Expeditions.SelectJunglingActor(_team, hero, free);
        Show();
    }

    private void Show()
    {
        if (Team is not { } going)
            return;

        for (int i = 0; i < team.Length; i++)
        {
            int hero = going.playerTeamIdList[i];
            team[i].Node.SetActive(hero != 0);
            if (hero != 0)
                team[i].SetActorInfo(hero);
        }

        var owned = NGlobal.MGame.CardInfoPackage.GetOwnedCards();
        for (int i = 0; i < heroes.Length; i++)
            heroes[i].Show(owned.ElementAtOrDefault(i), going);
        Push("_teamPower", Expeditions.GetSelectActorPower(_team));
        Push("_placeAdvice", NManagerLanguage.TextByKeyAndValue("jungling_advice", NGlobal.SysAutoJunglingList.GetAutoJunglingItem0(going.junglingId)?.FightNumRecommend ?? 0));
    }
}
