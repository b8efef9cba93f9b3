namespace Client.Features;

/// <summary>How often a trial or an event can still be played today, and what counts several times.</summary>
public sealed class NTrialLabelGroup : Component
{
    private const string NoPlaysLeft = "423", PlaysLeft = "421";
    private const int SoManyOf = 422, TwiceAsMuch = 445, TimesAsMuch = 446, HarderBringsMore = 444;

    /// <summary>Says that there is no limit.</summary>
    public const int Unlimited = -1;

    [Authored] public Label haveCount { get; set; } = null!;
    [Authored] public Label haveCountNum { get; set; } = null!;
    [Authored] public Label tipLabel { get; set; } = null!;

    /// <param name="power">How many times the rewards count.</param>
    public void SetLabelsData(int usednum, int maxnum, int power)
    {
        int left = maxnum - usednum;
        bool counted = maxnum != Unlimited;
        bool isTrial = NGlobal.MGame.SelectLevelType == LevelType.ELTypePractice;
        haveCount.Text = NManagerLanguage.TextByKeyAndValue(!counted ? "become_onlineField02" : isTrial && left < 1 ? NoPlaysLeft : PlaysLeft);
        haveCountNum.Text = counted && (left > 0 || !isTrial) ? NManagerLanguage.TextByKeyAndValue(SoManyOf, left, maxnum) : "";
        string more = power switch { < 2 => "", 2 => NManagerLanguage.TextByKeyAndValue(TwiceAsMuch), _ => NManagerLanguage.TextByKeyAndValue(TimesAsMuch, power) };
        tipLabel.Text = $"{NManagerLanguage.TextByKeyAndValue(HarderBringsMore)} {more}".TrimEnd();
    }
}
