namespace Client.BattleView;

/// <summary>
/// The health of a whole side. What a blow took stays behind in a pale colour until the next turn begins and then drains;
/// what is won back fills up slowly.
/// </summary>
public sealed class NSliderTrack : Component
{
    private float _share = 1;

    [Authored] public Bar mTrackslider { get; set; } = null!;

    /// <summary>Shows what was lost.</summary>
    [Authored] public Bar mBackSlider { get; set; } = null!;

    /// <summary>Shows what is still to be filled.</summary>
    [Authored] public Bar mBackSlider2 { get; set; } = null!;

    /// <summary>Shares of the bar in a second.</summary>
    [Authored] public float mSpeed { get; set; } = 0.5f;
    [Authored] public float mSpeedAdd { get; set; } = 0.2f;

    [Authored] public float mDefaultValue { get; set; } = 1;

    /// <summary>Lets what waits begin to move.</summary>
    public bool isshow { get; set; }

    public float CurBloodValue
    {
        get => _share;
        set
        {
            if (value == _share)
            {
                ShowAll(value);
                return;
            }

            // A heal moves what lies behind at once, a blow what lies in front.
            bool won = value > _share;
            (won ? mBackSlider : mTrackslider).Value = value;
            mBackSlider2.Value = value;
            isshow |= won;
            _share = value;
        }
    }

    /// <summary>Shows a share without any movement.</summary>
    public float ResetBloodValue
    {
        set
        {
            _share = value;
            ShowAll(value);
            isshow = false;
        }
    }

    public void Reset() => ResetBloodValue = mDefaultValue;

    protected override void Update()
    {
        if (!isshow)
            return;

        if (mTrackslider.Value < _share)
            mTrackslider.Value = MathF.Min(_share, mTrackslider.Value + Time.Delta * mSpeedAdd);
        else if (mBackSlider.Value > _share)
            mBackSlider.Value = MathF.Max(_share, mBackSlider.Value - Time.Delta * mSpeed);
        else
            isshow = false;
    }

    private void ShowAll(float share) => mTrackslider.Value = mBackSlider.Value = mBackSlider2.Value = share;
}
