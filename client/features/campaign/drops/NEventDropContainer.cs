/*
 * Fills a fixed row of slots with the drops listed for the level in the bag. Slots left over are
 * emptied, drops beyond the last slot are not shown, and a bag without a readable level id changes
 * nothing.
 */
namespace Client.Features;

/// <summary>Shows what the level of a bag may drop.</summary>
public sealed class NEventDropContainer : NTreeLeafData
{
    [Authored] public NEventDropItem[] m_drops { get; set; } = [];
    [Authored] public ScrollView list { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (!int.TryParse(data?.Value<string>("LevelInfoId"), out int level))
            return;

        // An unknown level counts as one without drops, which empties the slots.
        int[] items = NGlobal.MapInfoList[level]?.dropInfoList ?? [];
        for (int i = 0; i < m_drops.Length; i++)
        {
            if (i < items.Length)
                m_drops[i].SetDropId(items[i]);
            else
                m_drops[i].SetNoDrop();
        }

        list.ResetPosition();
    }
}
