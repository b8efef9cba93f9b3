/*
 * Fills a panel once, as it opens, with the best rank from the shared arena package and the number
 * of places gained, which the opener passes in the intent as _maxRankingDepth; without an intent
 * the gain reads 0.
 */
namespace Client.Features;

/// <summary>Celebrates a rank that the player has never had before.</summary>
public sealed class NUIRankingUp : NViewBase
{
    private const int PlacesWon = 776;

    [Authored] public Label m_maxRanking { get; set; } = null!;
    [Authored] public Label m_upRanking { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_maxRanking.Text = NGlobal.MGame.CompetionPackage.HistoryMaxRanking.AsText();
        m_upRanking.Text = NManagerLanguage.TextByKeyAndValue(PlacesWon, data?.Value<int>("_maxRankingDepth") ?? 0);
        Push("_animation2");
    }
}
