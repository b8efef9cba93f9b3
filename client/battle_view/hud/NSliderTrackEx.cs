namespace Client.BattleView;

/// <summary>The health of all bosses together in layers that lie one below the other, each with its colour.</summary>
public sealed class NSliderTrackEx : Component
{
    private const string LostSprite = "igbg026";
    private const string WonSprite = "igbg040";

    /// <summary>The last layer's comes first; from the fourth on two take turns.</summary>
    private static readonly string[] LineColor = ["igbg038", "igbg042", "igbg039", "igbg041", "igbg039"];

    private long _target;
    private Bar? _moving;
    private Bar? _goal;
    private float _from;
    private float _elapsed;

    [Authored] public Bar mTrackslider { get; set; } = null!;

    /// <summary>The next layer, behind the front one.</summary>
    [Authored] public Bar mTrackslider2 { get; set; } = null!;

    /// <summary>Follows the front one, or leads it while health is won back.</summary>
    [Authored] public Bar mTracksliderTrack { get; set; } = null!;
    [Authored(Optional = true)] public ParticleSystem? mHitEffect { get; set; }
    [Authored] public Label indexLabel { get; set; } = null!;

    /// <summary>Seconds until the bar that follows has come up.</summary>
    [Authored] public float time { get; set; } = 1;

    public int mMaxBloodIndex { get; private set; } = 1;
    public long MaxBloodValue { get; private set; }

    /// <summary>The health that is left of all bosses.</summary>
    public long TargetBloodValue
    {
        get => _target;
        set
        {
            value = Math.Min(MaxBloodValue, value);
            if (value == _target)
                return;

            bool won = value > _target;
            _target = value;
            float filled = CheckBlood();
            if (won)
                Follow(mTrackslider, mTracksliderTrack, filled, empty: 0, WonSprite);
            else
                Follow(mTracksliderTrack, mTrackslider, filled, empty: 1, LostSprite);
            if (!won)
                mHitEffect?.Play();
        }
    }

    public void ClearData() => (mMaxBloodIndex, MaxBloodValue, _target) = (0, 0, 0);

    /// <summary>Adds a boss.</summary>
    public void Init(int bloodCount, double curBlood, double maxBlood)
    {
        mMaxBloodIndex = bloodCount;
        MaxBloodValue += (long)maxBlood;
        _target += (long)Math.Min(curBlood, maxBlood);
        mTrackslider.Value = mTracksliderTrack.Value = CheckBlood();
        _moving = null;
    }

    protected override void Update()
    {
        if (_moving is null)
            return;

        _elapsed += Time.Delta;
        float part = MathF.Min(1, _elapsed / time);
        _moving.Value = float.Lerp(_from, _goal!.Value, part);
        if (part >= 1)
            _moving = null;
    }

    private static void Paint(Bar bar, string sprite) => bar.Get<Sprite>()?.SpriteName = sprite;

    /// <summary>Colours the layers and tells how full the front one is.</summary>
    private float CheckBlood()
    {
        long rest = _target * mMaxBloodIndex;
        int layer = 0;
        for (; rest > MaxBloodValue && MaxBloodValue > 0; layer++)
            rest -= MaxBloodValue;

        int colour = layer < 3 ? layer : 4 - layer % 2;
        Paint(mTrackslider, LineColor[colour]);
        indexLabel.Text = layer > 0 ? $"x{layer + 1}" : "";
        mTrackslider2.Get<Sprite>()?.Alpha = layer > 0 ? 1 : 0;
        if (layer > 0)
            Paint(mTrackslider2, LineColor[colour - 1]);
        return MaxBloodValue > 0 ? (float)rest / MaxBloodValue : 0;
    }

    /// <summary>Sets one bar and lets the other come after it; when that has passed into another layer, it comes from the layer's end.</summary>
    private void Follow(Bar moving, Bar goal, float filled, float empty, string sprite)
    {
        goal.Value = filled;
        bool passed = empty == 1 ? filled >= moving.Value : filled <= moving.Value;
        if (passed && filled is 0 or 1)
        {
            moving.Value = filled;
            _moving = null;
            return;
        }

        if (passed)
            moving.Value = empty;
        Paint(mTracksliderTrack, sprite);
        (_moving, _goal, _from, _elapsed) = (moving, goal, moving.Value, 0);
    }
}
