/*
 * Lists the partners of one hero, a row for each, with the quality the partner must have and the
 * place that it opens. Rows left over are hidden, and a missing list counts as an empty one.
 */
namespace Client.Features;

/// <summary>The heroes whom a hero's places for runes wait for.</summary>
public sealed class UILuaRuneFetterTips : NViewBase
{
    [Authored] public RuneCondition[] rows { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var partners = NGlobal.MGame.RunePackage.GetAllRuneFetterActorInfo(data!.Value<int>("actorId")) ?? [];
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Node.SetActive(i < partners.Count);
            if (i >= partners.Count)
                continue;

            // Each pass has its own partner, so the condition given to the row keeps testing
            // against the right quality.
            var partner = partners[i];
            rows[i].Show(partner.FetterActorId, NManagerLanguage.TextByKeyAndValue(
                "rune_partner_opens", NManagerGame.QualityDescribeWithColor(partner.FetterActorQuality),
                NManagerGame.QualityDescribeWithColor(partner.RuneQuality), partner.RuneSeq),
                card => card.Quality >= partner.FetterActorQuality);
        }
    }
}
