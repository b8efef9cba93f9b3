using System.Numerics;

namespace Client.Features;

/// <summary>A stop on the map of the road: its number and what it gives come up while it is in sight.</summary>
public sealed class NGodRoadMoveObj : Component
{
    private const int StopName = 7101;
    private const string Hide = "GodRoadTipClose";
    private const int IconRoom = 60, TextRoom = 20;

    private bool mIsShow;

    [Authored] public Sprite stand { get; set; } = null!;
    [Authored] public Sprite mIconBg { get; set; } = null!;
    [Authored] public Label mIconLabel { get; set; } = null!;
    [Authored] public Widget mLabelBg0 { get; set; } = null!;
    [Authored] public Label mLabel0 { get; set; } = null!;

    /// <summary>Between these two it is in sight.</summary>
    [Authored(Optional = true)] public Node? mUpObj { get; set; }
    [Authored(Optional = true)] public Node? mDownObj { get; set; }
    [Authored] public int mLayer { get; set; }
    [Authored] public Widget mWidget { get; set; } = null!;
    [Authored] public string mAnimationName { get; set; } = "";

    public bool IsShow
    {
        get => mIsShow;
        set
        {
            mIsShow = value;
            Get<ClipPlayer>()?.Play(value ? mAnimationName : Hide);
        }
    }

    /// <param name="current">The stop that the player has come to.</param>
    public void Show(int current, int gold)
    {
        stand.SpriteName = mLayer < current ? "node_passed" : mLayer == current ? "node_current" : "node_ahead";
        mIconLabel.Text = NManagerLanguage.TextByKeyAndValue(StopName, mLayer);
        mLabel0.Text = gold.AsText();
        mIconBg.Width = (int)mIconLabel.PrintedSize.X + IconRoom;
        mLabelBg0.Width = (int)mLabel0.PrintedSize.X + TextRoom;
    }

    protected override void Start() => mWidget.Alpha = 0;

    protected override void Update()
    {
        bool visible = Node.Position.Y <= mUpObj?.Position.Y && Node.Position.Y >= mDownObj?.Position.Y;
        if (visible != mIsShow)
            IsShow = visible;
    }
}
