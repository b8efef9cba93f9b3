/*
 * Writes one opponent's data onto a panel in a single call, SetCompetitorTips, which reads it all
 * from the Competitor and keeps no reference of its own. Required widgets are written on each
 * call, so the panel can be filled again for the next opponent. Optional widgets are skipped where
 * a layout lacks them, which lets layouts with one team and with three share the code.
 */
namespace Client.Features;

/// <summary>What is known of another player: rank, guild and team.</summary>
public sealed class NCompetitorTips : NTreeLeaf
{
    public const string Digits = "ignum0";

    private const int GuildText = 334;

    [Authored] public NActorIcon[] m_teamActors { get; set; } = [];
    [Authored] public PlayerHeadIcon m_competitorActor { get; set; } = null!;
    [Authored] public Label m_playerName { get; set; } = null!;
    [Authored] public Label m_powerNum { get; set; } = null!;
    [Authored] public Label m_level { get; set; } = null!;
    [Authored] public Label vipLabel { get; set; } = null!;
    [Authored] public Node m_guildObj { get; set; } = null!;
    [Authored] public Label m_guildLabel { get; set; } = null!;
    [Authored] public Label m_noGuildLabel { get; set; } = null!;
    [Authored(Optional = true)] public NPictureNumberNoTree? m_pictureNum { get; set; }
    [Authored(Optional = true)] public Label? m_winCount { get; set; }
    [Authored(Optional = true)] public Label? m_zoneName { get; set; }

    /// <summary>The guardian beast's place.</summary>
    [Authored] public Node shenShouIcon { get; set; } = null!;
    [Authored] public NShenShouIcon beast { get; set; } = null!;

    /// <summary>The second and the third team of somebody who fights with three.</summary>
    [Authored(Optional = true)] public Node? others { get; set; }
    [Authored(Optional = true)] public TrioTeam? second { get; set; }
    [Authored(Optional = true)] public TrioTeam? third { get; set; }

    /// <summary>Leads to a talk with the player.</summary>
    [Authored(Optional = true)] public NLuaLeafWidgetBase? m_chatClick { get; set; }

    public void SetCompetitorTips(Competitor m_competitor, string zoneName)
    {
        var heroes = m_competitor.CompetitorActors;
        for (int i = 0; i < m_teamActors.Length; i++)
        {
            // A team with more heroes than there are icons is hidden as a whole, not cut short.
            // With 5 icons, 3 heroes fill the first three, while 6 heroes leave all five switched
            // off.
            bool shown = i < heroes.Count && heroes.Count <= m_teamActors.Length;
            m_teamActors[i].Node.SetActive(shown);
            if (shown)
                m_teamActors[i].SetActorInfo(heroes[i]);
        }

        m_pictureNum?.SetPictureNum(m_competitor.Ranking, Digits);
        m_zoneName?.Text = zoneName;
        m_level.Text = $"LV. {m_competitor.UserLevel}";
        m_winCount?.Text = m_competitor.MatchWinnerNum.AsText();
        m_playerName.Text = m_competitor.UserName;
        m_powerNum.Text = m_competitor.FightingNum.AsText();
        vipLabel.Text = m_competitor.VipLevel.AsText();
        // HasStateId switches on exactly one of m_guildObj and m_noGuildLabel; m_guildLabel gets
        // its text in both cases.
        m_guildObj.SetActive(m_competitor.HasStateId);
        m_noGuildLabel.Node.SetActive(!m_competitor.HasStateId);
        m_guildLabel.Text = NManagerLanguage.TextByKeyAndValue(GuildText, m_competitor.StateName);
        m_competitorActor.SetPlayerHeadIcon(m_competitor.Icon, m_competitor.IconKuang, 0);

        shenShouIcon.SetActive(m_competitor.CompetitorShenShou1 != null);
        // Without a beast the place is already hidden, so the icon keeps its last content and
        // nothing is pushed.
        if (m_competitor.CompetitorShenShou1 is { } theirs)
        {
            beast.SetShenShouInfo(theirs);
            Push("_pvpCompetitorTipsShenShouData", theirs);
        }

        // The second team's count alone decides whether this node is seen. Show still runs for
        // both teams, so it also receives empty lists.
        others?.SetActive(m_competitor.Team2CompetitorActors.Count > 0);
        second?.Show(m_competitor.Team2CompetitorActors, m_competitor.CompetitorShenShou2);
        third?.Show(m_competitor.Team3CompetitorActors, m_competitor.CompetitorShenShou3);

        // Zone and user id are joined by an underscore: zone 3 and user 42 give "3_42". The zone
        // comes from MGame, not from the competitor or zoneName.
        m_chatClick?.Event($"{NGlobal.MGame.ZoneID}_{m_competitor.UserId}");
    }
}
