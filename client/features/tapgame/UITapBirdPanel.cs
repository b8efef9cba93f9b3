namespace Client.Features;

/// <summary>
/// A bird flies between pipes for as long as the player taps in time, and collects what hangs there. The server says how
/// much that can be, and pays when the flight is over.
/// </summary>
public sealed class UITapBirdPanel : NViewBase
{
    private const int RunTime = 120;
    private const string FullTime = "02:00";
    private const float OpeningTime = 18;
    private const float OpeningLength = 20;
    private const int LengthPerSecond = 100;
    private const double NewPipe = 1.5;

    private static readonly Double3 BirdPlace = new(-187.1926, 0, 0);

    /// <summary>When the last pipes came.</summary>
    private double currentTime;
    private float allTime;
    private int RandomNum;
    private bool IsFirst;
    private bool isSecondPipe = true;
    private bool _claimed;
    private bool _paid;

    /// <summary>Chooses where pipes come, and what hangs between them.</summary>
    public Random Chance { get; set; } = Random.Shared;

    /// <summary>Pieces of one length that follow each other without end.</summary>
    [Authored] public Node[] roads { get; set; } = [];
    [Authored] public PlayerControl birdControl { get; set; } = null!;
    [Authored] public TapBirdItemManager[] pipeList { get; set; } = [];

    /// <summary>The way at the beginning, which is always the same.</summary>
    [Authored] public TapBirdItemManager firstPipe { get; set; } = null!;

    [Authored] public float transSpeed { get; set; } = 0.9f;

    /// <summary>Where a piece of the road goes back to the end of the row, and how far.</summary>
    public float jumpPoint { get; } = -2.3104169f;
    public float jumpSize { get; } = 4.1964169f;

    [Authored] public float DestroyPoint { get; set; } = -5.5f;

    /// <summary>Seconds until the next pipes.</summary>
    [Authored] public float waitTime { get; set; } = 1.5f;

    [Authored] public Label length { get; set; } = null!;
    [Authored] public NUICommonCountdown countdownCp { get; set; } = null!;
    [Authored] public NEventAnimation1 m_animation { get; set; } = null!;
    [Authored] public Node BeginPanel { get; set; } = null!;
    [Authored] public Node OverPanel { get; set; } = null!;
    [Authored] public Label heading { get; set; } = null!;
    [Authored] public NUICurrencyItem[] MoneyItem { get; set; } = [];
    [Authored] public Label OverLength { get; set; } = null!;
    [Authored] public Label GoldText { get; set; } = null!;
    [Authored] public Label RmbText { get; set; } = null!;
    [Authored] public int OneGoldCanGet { get; set; } = 20;

    /// <summary>What hasn't been hung up yet, and what the player has collected.</summary>
    public int canGetGold { get; set; }
    public int canGetRmb { get; set; }
    public int myGetGold { get; private set; }
    public int myGetRmb { get; private set; }

    public bool isPlaying { get; private set; }
    public bool isEnd { get; private set; }

    /// <summary>The coins that the gold is enough for.</summary>
    public int GoldLeft => OneGoldCanGet == 0 ? 0 : canGetGold / OneGoldCanGet;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var game = NGlobal.MGame;
        (game.canPlay, game.canPlayTime) = (false, -1);
        (RandomNum, canGetGold, canGetRmb) = (game.randomNum, game.smallgameGold, game.smallgameDiamond);
        (myGetGold, myGetRmb, allTime) = (0, 0, 0);
        (isPlaying, isEnd, IsFirst, isSecondPipe, _claimed, _paid) = (false, false, true, true, false, false);
        GoldText.Text = RmbText.Text = length.Text = "0";
        OverPanel.SetActive(false);
        BeginPanel.SetActive(true);

        birdControl.isPlaying = false;
        birdControl.Node.SetActive(true);
        birdControl.Hover(BirdPlace);
        foreach (var pipe in pipeList)
            pipe.Park();
        firstPipe.Node.LocalPosition = Double3.Zero;
        firstPipe.InitItem(isFirst: true, isSecond: false);

        (countdownCp.countdownLabel.Text, countdownCp.countdownLabel.Color) = (FullTime, Color.White);
        m_animation.Event();
        NManagerSoundEffect.Instance?.PlayMusic("townbattle");
        NManagerAnalytics.Instance.EventAppsFlyer("SmallGame_EnterTimes");
    }

    public void GameStartInit()
    {
        currentTime = Time.Now;
        isPlaying = true;
        birdControl.SetGravity();
        birdControl.rig2d.IsKinematic = false;
        countdownCp.StartCountdown(RunTime);
        BeginPanel.SetActive(false);
    }

    public void MoveRoads()
    {
        foreach (var road in roads)
        {
            var place = road.Position - new Double3(transSpeed * Time.Delta, 0, 0);
            road.Position = place.X < jumpPoint ? place + new Double3(jumpSize, 0, 0) : place;
        }
    }

    public void MovePipes()
    {
        foreach (var pipe in pipeList)
            pipe.Roll(transSpeed * Time.Delta, DestroyPoint);
    }

    public void MoveFirstPipes() => firstPipe.Roll(transSpeed * Time.Delta, DestroyPoint - OpeningLength);

    public void CreatePipe()
    {
        if (Array.Find(pipeList, static pipe => pipe.IsParked) is not { } free)
            return;

        free.InitItem(isFirst: false, isSecondPipe);
        isSecondPipe = false;
        free.Node.Position = new(NewPipe, Chance.NextSingle() - 0.3, 0);
    }

    public void Collect(bool diamond)
    {
        if (diamond)
            RmbText.Text = (++myGetRmb).AsText();
        else
            GoldText.Text = (myGetGold += OneGoldCanGet).AsText();
    }

    /// <summary>The bird has hit something: all stands still but the bird, which falls.</summary>
    public void Halt() => isPlaying = birdControl.isPlaying = false;

    /// <summary>The bird has come down.</summary>
    public void GameOver()
    {
        birdControl.rig2d.IsKinematic = true;
        birdControl.Node.SetActive(false);
        Finish(always: false);
    }

    /// <summary>Asks for what was collected, and shows it.</summary>
    /// <param name="always">Also what there is nothing of.</param>
    public void Finish(bool always)
    {
        isEnd = true;
        Halt();
        if (_claimed)
            return;

        _claimed = true;
        NRequest.RequestSmallGameReward(RandomNum, myGetGold, myGetRmb, paid =>
        {
            _paid = paid;
            ShowResult(always);
        });
        countdownCp.StopCountdown();
    }

    public override void KeyBack() => BackView();

    /// <summary>Whoever leaves in the middle of a flight gets what was collected, and sees that first.</summary>
    public void BackView()
    {
        if (!_claimed && myGetGold + myGetRmb > 0)
        {
            Finish(always: false);
            return;
        }

        isEnd = true;
        Halt();
        countdownCp.StopCountdown();
        NViewContainerBase.Instance?.BackTwoView();
        var gains = new List<NRewardItemData>();
        if (myGetGold > 0)
            gains.Add(new() { AwardType = (int)CommonAwardType.GOLD, AwardCount = myGetGold });
        if (myGetRmb > 0)
            gains.Add(new() { AwardType = (int)CommonAwardType.RMB, AwardCount = myGetRmb });
        if (_paid && gains.Count > 0)
            NContainerLobby.Instance?.OpenRewardInfo(gains, ERewardTip.TapBirdReward);
        NManagerSoundEffect.Instance?.PlayOldMusic();
    }

    protected override void Update()
    {
        base.Update();
        MoveRoads();
        if (!isPlaying)
        {
            if (!isEnd && IsFirst && PlayerControl.Tapped)
            {
                GameStartInit();
                IsFirst = false;
            }

            return;
        }

        MovePipes();
        MoveFirstPipes();
        if (allTime > OpeningTime && Time.Now > currentTime + waitTime)
        {
            CreatePipe();
            waitTime = Chance.NextSingle() + 2;
            currentTime = Time.Now;
        }

        allTime += Time.Delta;
        length.Text = ((int)(allTime * LengthPerSecond)).AsText();
    }

    private void ShowResult(bool always)
    {
        OverPanel.SetActive(true);
        foreach (var money in MoneyItem)
            money.Node.SetActive(false);
        int shown = 0;
        foreach (var (kind, count) in ((CommonAwardType, int)[])[(CommonAwardType.GOLD, myGetGold), (CommonAwardType.RMB, myGetRmb)])
        {
            if (!always && count < 1)
                continue;

            MoneyItem[shown].Node.SetActive(true);
            MoneyItem[shown++].SetCurrencyIcon((int)kind, count);
        }

        heading.Text = NManagerLanguage.TextByKeyAndValue(myGetGold + myGetRmb > 0 ? "tap_over" : "tap_over_short");
        OverLength.Text = length.Text;
    }
}
