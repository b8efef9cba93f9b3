namespace Client.Features;

/// <summary>A stop on the map of the road: its number and what it gives come up while it is in sight.</summary>
public sealed class NGodRoadMoveObj : Component
{
    private const int StopName = 7101;
    private const string Hide = "GodRoadTipClose";
    private const int IconRoom = 60, TextRoom = 20, TipRoom = 14;
    private const int BigChestEach = 3;
    private const int VipsFrom = 10;

    private bool mIsShow;

    [Authored] public Sprite stand { get; set; } = null!;
    [Authored] public Sprite mIconBg { get; set; } = null!;
    [Authored] public Label mIconLabel { get; set; } = null!;
    [Authored] public Widget[] mLabelBg { get; set; } = [];
    [Authored] public Label[] mLabel { get; set; } = [];
    [Authored] public Node mVipObj { get; set; } = null!;

    /// <summary>Tells the player who stands here where the next big chest is, unless it is here.</summary>
    [Authored] public Sprite jumpTipBg { get; set; } = null!;
    [Authored] public Label jumpTipLabel { get; set; } = null!;

    /// <summary>Between these two it is in sight.</summary>
    [Authored(Optional = true)] public Node? mUpObj { get; set; }
    [Authored(Optional = true)] public Node? mDownObj { get; set; }
    [Authored] public int mLayer { get; set; }

    /// <summary>Left when the texts begin at the stop, right when they end there.</summary>
    [Authored] public Pivot mPivotType { get; set; }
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
        mLabel[0].Text = gold.AsText();
        int toChest = (BigChestEach - mLayer % BigChestEach) % BigChestEach;
        jumpTipBg.Node.SetActive(mLayer == current && toChest > 0);
        jumpTipLabel.Text = NManagerLanguage.TextByKeyAndValue("road_jump", mLayer + toChest);
    }

    protected override void Start()
    {
        mIconLabel.Text = NManagerLanguage.TextByKeyAndValue(StopName, mLayer);
        FitGrounds();
        mVipObj.SetActive(NGlobal.MGame.Vip.VipLevel >= VipsFrom);
        if (mPivotType == Pivot.Right)
            HangLeft();
    }

    protected override void OnDisable()
    {
        mIsShow = false;
        Get<ClipPlayer>()?.Stop();
        mWidget.Alpha = 0;
    }

    protected override void Update()
    {
        bool visible = Node.Position.Y <= mUpObj?.Position.Y && Node.Position.Y >= mDownObj?.Position.Y;
        if (visible != mIsShow)
            IsShow = visible;
        FitGrounds();
    }

    private void FitGrounds()
    {
        mIconBg.Width = (int)mIconLabel.PrintedSize.X + IconRoom;
        for (int i = 0; i < mLabel.Length; i++)
            mLabelBg[i].Width = (int)mLabel[i].PrintedSize.X + TextRoom;
        jumpTipBg.Height = (int)jumpTipLabel.PrintedSize.Y + TipRoom;
    }

    /// <summary>The template has the texts on the right of the stop.</summary>
    private void HangLeft()
    {
        foreach (var part in mWidget.Node.GetAllBelow<Widget>(alsoInactive: true))
        {
            part.Node.LocalPosition = part.Node.LocalPosition with { X = -part.Node.LocalPosition.X };
            if (part.Pivot == Pivot.Left)
                part.Pivot = Pivot.Right;
        }
    }
}
