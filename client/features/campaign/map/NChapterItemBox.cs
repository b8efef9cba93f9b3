/*
 * Shows a box as closed, ready or taken according to the level's record. CheckBoxState sets the
 * look and m_passlevel, which decides whether a click takes the award or only shows the contents.
 */
namespace Client.Features;

/// <summary>A box on the campaign's map that a level opens once.</summary>
public sealed class NChapterItemBox : MapDrag
{
    private const string ClosedBox = "c3bg126";
    private const string OpenBox = "c3bg127";

    /// <summary>
    /// Written by Offer alone, together with the animation, so the shaking and the click agree.
    /// </summary>
    private bool m_passlevel;

    [Authored] public int m_levelID { get; set; }
    [Authored] public Sprite m_boxSprite { get; set; } = null!;

    public void CheckBoxState(NDataLevelPackage levelpackage)
    {
        var record = levelpackage.GetLevelData(m_levelID);
        bool taken = record is { RewardedChapter: true };
        m_boxSprite.SpriteName = taken ? OpenBox : ClosedBox;
        Get<Hitbox>()?.Enabled = !taken;
        // A record with 2 stars and no reward taken offers the box. With 0 stars or no record it
        // stays closed but clickable.
        Offer(!taken && record is { Star: > 0 });
    }

    internal void OnClick()
    {
        if (!m_passlevel)
        {
            ShowContent(m_levelID);
            return;
        }

        // The server's consent already stops clicks and shaking; the open sprite follows when the
        // player has seen the award.
        ChapterReward.Take(m_levelID, ERewardTip.Box, 2, showsHeroes: false, () => m_boxSprite.SpriteName = OpenBox, taken: () =>
        {
            Get<Hitbox>()?.Enabled = false;
            Offer(false);
        });
    }

    private void Offer(bool offered)
    {
        m_passlevel = offered;
        var shaking = Get<ClipPlayer>();
        if (offered)
            shaking?.Play("ItemBoxAnim01");
        else
            shaking?.Stop();
    }

    /// <summary>Tells what a level gives once.</summary>
    internal static void ShowContent(int level)
    {
        if (NGlobal.SysChapterAward.GetAwardByLevelID(level) is not { } award)
            return;

        Views.Over("UILuaLevelMapBoxShow", NIntent.With(
            ("_pvebox", award.awardItemList),
            ("_pveboxLevelID", level)));
    }
}
