namespace Client.Features;

/// <summary>How often a trial or an event can still be played today, and what counts several times.</summary>
public sealed class NTrialLabelGroup : Component
{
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
        haveCount.Text = NManagerLanguage.TextByKeyAndValue(!counted ? "become_onlineField02" : left < 1 ? "423" : "421");
        haveCountNum.Text = counted && left > 0 ? NManagerLanguage.TextByKeyAndValue(422, left, maxnum) : "";
        string more = power switch { < 2 => "", 2 => NManagerLanguage.TextByKeyAndValue(445), _ => NManagerLanguage.TextByKeyAndValue(446, power) };
        tipLabel.Text = $"{NManagerLanguage.TextByKeyAndValue(444)} {more}".TrimEnd();
    }
}
