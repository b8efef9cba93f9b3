using Protocol;

namespace Client.BattleView;

public sealed partial class NUIPanelProfit
{
    private const int AsHighAsItGoes = 198;

    /// <summary>Where the heroes stand on their card, which may have to hold bars below them.</summary>
    private const int Middle = 86, AboveBars = 104;

    [Authored] public TeamRow ownTeam { get; set; } = null!;

    /// <summary>One of each for every hero of a team.</summary>
    [Authored] public NMultitermSliderLoad[] expSlider { get; set; } = [];
    [Authored] public Label[] expLabel { get; set; } = [];
    [Authored] public Node[] m_levelUps { get; set; } = [];

    private void SetSelfActor(LevelEndData end)
    {
        Push("_expShow");
        var heroes = end.ownedCardInfo ?? [];
        ownTeam.Show(heroes, NGlobal.MGame.SelectLevelType == LevelType.ELTypePVP ? end.ownedShenShouInfo : null, tapped: ClickGotoHeroShow);
        ShowBlood(heroes);
        bool learns = end.result && !end.online && !IsVersus && !IsTower;
        ownTeam.Node.LocalPosition = ownTeam.Node.LocalPosition with { Y = learns || IsTower ? AboveBars : Middle };
        for (int i = 0; i < expSlider.Length; i++)
        {
            bool grows = learns && i < heroes.Count && i < end.oldOwnedCardInfo?.Count;
            expSlider[i].Node.SetActive(grows);
            expLabel[i].Node.SetActive(grows);
            m_levelUps[i].SetActive(false);
            if (grows)
                GetExpSliderValue(i, heroes[i], end.oldOwnedCardInfo![i], end.actorExpAdd);
        }
    }

    /// <summary>Introduces a hero, one's own or another's, by what it wears.</summary>
    private static void ClickGotoHeroShow(int actorId) => Lobby?.CallScript("OpenRibbonPreviewPanel", actorId);

    /// <summary>Experience counts from the hero's first level on; the bar shows the share of the present one.</summary>
    private void GetExpSliderValue(int i, OwnedCardInfo card, OwnedCardInfo old, int addExp)
    {
        int gained = card.Level - old.Level;
        int reached = Threshold(card.Level), next = Threshold(card.Level + 1);
        float span = Math.Max(1, next - reached);
        float start = gained == 0 ? (old.Exp - reached) / span : 0;

        expLabel[i].Text = NGlobal.MGame.CardInfoPackage.CardIsMaxExp(card) ? NManagerLanguage.TextByKeyAndValue(AsHighAsItGoes) : $"EXP +{addExp}";
        expSlider[i].MultitermSliderStart(gained + 1, start, (card.Exp - reached) / span);
        m_levelUps[i].SetActive(gained > 0);
    }

    private static int Threshold(int level) => NGlobal.SysActorRankList.GetItemByIndex(level)?.exp ?? 0;
}
