/*
 * Fills a card for one level in two stages: SetBecomeTips hides the time and the text at once, and
 * a routine fills the card after a short delay. Name, icon and quality come from the level's row,
 * the time from the surprise level at the given index. Both hidden labels appear only if that
 * index exists.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Tells of a level that is open only for a time.</summary>
public sealed class NEventBeComeTips : Component
{
    private const float Delay = 0.1f;

    [Authored] public Label m_nameLabel { get; set; } = null!;
    [Authored] public Picture m_Icon { get; set; } = null!;
    [Authored] public Sprite m_qualityBg { get; set; } = null!;
    [Authored] public Label m_eventTime { get; set; } = null!;
    [Authored] public Label m_eventContents { get; set; } = null!;

    /// <summary>Plays by itself.</summary>
    [Authored(Optional = true)] public ClipPlayer? m_animation { get; set; }

    /// <param name="index">Which of the day's surprise levels tells the time.</param>
    public void SetBecomeTips(int levelId, int index)
    {
        // Hidden before the lookup, so an unknown level doesn't leave the time and text of an
        // earlier one on view.
        SetCloseTips();
        if (NGlobal.MapInfoList[levelId] is { } levelInfo)
            StartRoutine(Show(levelInfo, index));
    }

    public void SetCloseTips()
    {
        m_eventTime.Node.SetActive(false);
        m_eventContents.Node.SetActive(false);
    }

    private IEnumerator Show(NMapInfo levelInfo, int index)
    {
        yield return Delay;
        m_qualityBg.SpriteName = NManagerGame.LittleQualityNameByInt(levelInfo.bossQuality);
        m_nameLabel.Text = levelInfo.Name;
        NManagerGame.LoadLevelIcon(levelInfo.LevelRes, picture => m_Icon.Texture = picture);

        var surprises = NGlobal.MGame.BecomePackage.GetListBecomeBySubType(BecomeSubType.EMEGENT);
        // With 3 surprises 0 to 2 pass; -1 or 3 ends here, with name and icon set but no time or
        // text.
        if (index < 0 || index >= surprises.Count)
            yield break;

        m_eventTime.Text = NManagerGame.GetMonthDayHoursStr(surprises[index].DayStartMillSecs, surprises[index].DayEndMillSecs);
        // The key is a 4 followed by the level's id: level 1203 reads "41203".
        m_eventContents.Text = NManagerLanguage.TextByKeyAndValue($"4{levelInfo.ID}");
        m_eventTime.Node.SetActive(true);
        m_eventContents.Node.SetActive(true);
    }
}
