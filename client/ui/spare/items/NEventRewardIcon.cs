/*
 * Shows a reward either as a sign on m_sprite or as an item's picture on m_texture, and
 * ShowPicture keeps just one of the two nodes active. Event chooses by type: five types have a
 * fixed sprite name and size, while an item is looked up by its id for picture, quality and marks.
 */
namespace Client.Ui;

/// <summary>Shows what a reward is: the sign of a currency, or the picture of an item.</summary>
public sealed class NEventRewardIcon : Component
{
    public const string kRMBResource = "c2ic02";
    public const string kGoldResource = "c2ic01";
    public const string kPowerResource = "c2ic03";
    public const string kGuildResource = "c2ic20";
    public const string kExpResource = "c2bg54";

    [Authored] public Picture m_texture { get; set; } = null!;
    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public Sprite m_quality { get; set; } = null!;
    [Authored] public Node m_stoneIcon { get; set; } = null!;
    [Authored] public Node m_chipIcon { get; set; } = null!;

    public int m_awardType { get; private set; }
    public int m_awardId { get; private set; }

    public void Event(int awardType, int awardId)
    {
        (m_awardType, m_awardId) = (awardType, awardId);
        // A type without a case here changes only the stored type and id, not what is on view.
        switch ((CommonAwardType)awardType)
        {
            case CommonAwardType.RMB: ShowSign(kRMBResource, 60, 40); break;
            case CommonAwardType.GOLD: ShowSign(kGoldResource, 60, 40); break;
            case CommonAwardType.GUILD_CURRENCY: ShowSign(kGuildResource, 60, 40); break;
            case CommonAwardType.POWER: ShowSign(kPowerResource, 60, 40); break;
            // This sign is wider and lower than the others, so each call passes its own size.
            case CommonAwardType.EXP: ShowSign(kExpResource, 76, 24); break;
            case CommonAwardType.ITEM: ShowItem(awardId); break;
        }
    }

    private void ShowSign(string name, int width, int height)
    {
        ShowPicture(false);
        (m_sprite.Width, m_sprite.Height) = (width, height);
        m_sprite.SpriteName = name;
    }

    private void ShowItem(int awardId)
    {
        ShowPicture(true);
        if (NGlobal.SysItemInfoList[awardId] is not { } item)
        {
            Log.Error($"Award.Item {awardId} not exit!");
            return;
        }

        // Off until the callback brings the new picture, so a reused icon doesn't show the last
        // item's picture inside the new item's frame.
        m_texture.Enabled = false;
        NManagerGame.LoadStuffIcon(item.ResourceName, picture =>
        {
            m_texture.Texture = picture;
            m_texture.Enabled = true;
        });
        m_quality.SpriteName = NManagerGame.LittleQualityNameByInt(item.Quality);
        // Both marks are set for each item found, which also clears those of the item before; a
        // type that is neither shows none.
        m_stoneIcon.SetActive(item.Type == (int)EItemType.EST_GhostStone);
        m_chipIcon.SetActive(item.Type == (int)EItemType.EST_Chip);
    }

    private void ShowPicture(bool picture)
    {
        m_texture.Node.SetActive(picture);
        m_sprite.Node.SetActive(!picture);
    }
}
