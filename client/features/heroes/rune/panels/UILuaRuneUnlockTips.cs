/*
 * Shows the conditions of one locked place, read from its slot record: the hero's quality, the
 * hero's level and, where the slot names one, a partner's quality. Each row gets a hero, a text
 * and a test on that hero's card. The rows are used by fixed position, so three must be set.
 */
namespace Client.Features;

/// <summary>What a place for a rune waits for, and the way to whoever has to grow for it.</summary>
public sealed class UILuaRuneUnlockTips : NViewBase
{
    [Authored] public RuneCondition[] rows { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int hero = data!.Value<int>("actorId");
        if (NGlobal.SysRuneOpenSlotList.GetSlotInfo(hero, data.Value<int>("quality"), data.Value<int>("sequence")) is not { } slot)
            return;

        int partner = slot.UnlockFetterActorId;
        rows[0].Show(hero, NManagerLanguage.TextByKeyAndValue("rune_needs_quality", NManagerGame.QualityDescribeWithColor(slot.UnlockActorQuality)),
            card => card.Quality >= slot.UnlockActorQuality);
        rows[1].Show(hero, NManagerLanguage.TextByKeyAndValue("rune_needs_level", slot.UnlockActorLevel), card => card.Level >= slot.UnlockActorLevel);
        // A partner id of 0 means that the place needs no partner, so the third row is hidden.
        rows[2].Node.SetActive(partner > 0);
        if (partner > 0)
        {
            rows[2].Show(partner, NManagerLanguage.TextByKeyAndValue("rune_needs_partner", NManagerGame.QualityDescribeWithColor(slot.UnlockFetterActorQuality)),
                card => card.Quality >= slot.UnlockFetterActorQuality);
        }
    }
}
