namespace Client.Features;

/// <summary>How often a trial or an event can still be played today, and what counts several times.</summary>
public sealed class NTrialLabelGroup : Component
{
    private const string NoPlaysLeft = "423", PlaysLeft = "421";
    private const int SoManyOf = 422, TwiceAsMuch = 445, TimesAsMuch = 446, BossPaysForHealth = 444;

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
        haveCount.Text = NManagerLanguage.TextByKeyAndValue(!counted ? "become_onlineField02" : left < 1 ? NoPlaysLeft : PlaysLeft);
        haveCountNum.Text = counted && left > 0 ? NManagerLanguage.TextByKeyAndValue(SoManyOf, left, maxnum) : "";
        string more = power switch { < 2 => "", 2 => NManagerLanguage.TextByKeyAndValue(TwiceAsMuch), _ => NManagerLanguage.TextByKeyAndValue(TimesAsMuch, power) };
        tipLabel.Text = $"{NManagerLanguage.TextByKeyAndValue(BossPaysForHealth)} {more}".TrimEnd();
    }
}
