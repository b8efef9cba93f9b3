namespace Client.Features;

/// <summary>The ways to play with others: battles side by side, duels in a room, and fair matches.</summary>
public sealed class UIOnLine : NViewBase
{
    /// <summary>Knows the way into a room for two opponents.</summary>
    public const string VersusScript = "Game.CSharp.NMPVP";

    private const string Rooms = "UIOnLineSelectRoom", Levels = "UIOnLineBecomeLevel", NotForDuels = "online_pvp_4lan";

    [Authored] public ScaleTween tweenscale { get; set; } = null!;

    /// <summary>The buttons of each way, which a tap on it brings out.</summary>
    [Authored] public AlphaTween btnBecomeTeam { get; set; } = null!;

    [Authored] public AlphaTween btnPvp { get; set; } = null!;
    [Authored] public AlphaTween btnFPvp { get; set; } = null!;

    /// <summary>Asks for the number of a room.</summary>
    [Authored] public Node inputPanel { get; set; } = null!;
    [Authored] public ScaleTween tweenInputScale { get; set; } = null!;
    [Authored] public Input inputNumber { get; set; } = null!;
    [Authored] public Node inputCancelBtn { get; set; } = null!;

    /// <summary>Fair matches that are still paid today.</summary>
    [Authored] public Label FPVPRewardNum { get; set; } = null!;

    /// <summary>Lies over the fair matches while there are none.</summary>
    [Authored] public Node FairMask { get; set; } = null!;

    /// <summary>The way to duels, and what it says of them, or what they take while the player can't have one.</summary>
    [Authored] public Button duel { get; set; } = null!;
    [Authored] public Label duelText { get; set; } = null!;

    /// <summary>What duels have brought, where the server counts that.</summary>
    [Authored] public Node points { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static bool IsFPVPOpen => NGlobal.SysConfig.GetBoolValue("IsFPVPOpen");

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        tweenscale.ResetToBeginning();
        tweenscale.PlayForward();
        Show(null);
        Push("_pictureNum", Game.playerInfo.PvpPoint);
        points.SetActive(Game.playerInfo.PvpPoint > 0);
        (duel.NormalSprite, string about) = Game.MPVPPackage.CanMPVP() ? ("card_gold", "versus_room_text") : ("card_off", NotForDuels);
        duelText.Text = NManagerLanguage.TextByKeyAndValue(about);
        Game.IsOnline = true;
        LuaScriptMgr.Instance?.LoadLuaClass(VersusScript);
        OnCloseInputPanel();
        if (data?.HaveKey("OpenBecome") == true)
            BtnBecomeTeam();
        FPVPRewardNum.Text = NManagerLanguage.TextByKeyAndValue("RTPK_enter_label_3", $"{Math.Max(0, Game.FPVPRewardNum)}/{Game.FPVPRewardMaxNum}");
        FairMask.SetActive(!IsFPVPOpen);
    }

    public void BtnBecomeTeam() => Show(btnBecomeTeam);

    public void CancelBecomeTeam() => Hide(btnBecomeTeam);

    public void BtnBecomeCreateTeam() => Views.Over(Levels);

    public void BtnBecomeEnterTeam() => Views.Replace(Rooms);

    public void BtnPVP()
    {
        if (Game.MPVPPackage.CanMPVP())
            Show(btnPvp);
        else
            Views.Tip(NotForDuels);
    }

    public void CancelPVP() => Hide(btnPvp);

    public void BtnPvpCreate() => LuaScriptMgr.Instance?.CallLuaFunction("MPVPCreateRoom");

    public void BtnPvpEnter()
    {
        inputPanel.SetActive(true);
        tweenInputScale.ResetToBeginning();
        tweenInputScale.PlayForward();
        Pointer.Selected = inputNumber.Node;
    }

    public void OnEnterPvp() => LuaScriptMgr.Instance?.CallLuaFunction("MPVPEnterRoom", inputNumber.Value);

    public void OnSubmitInputValue() => inputCancelBtn.SetActive(inputNumber.Value.Length > 0);

    /// <summary>Whoever wipes a number away wants to write another.</summary>
    public void OnCancelValue()
    {
        inputNumber.Value = "";
        Pointer.Selected = inputNumber.Node;
    }

    public void OnCloseInputPanel()
    {
        inputNumber.Value = "";
        OnSubmitInputValue();
        inputPanel.SetActive(false);
    }

    public void BtnFPVP()
    {
        if (IsFPVPOpen)
            Show(btnFPvp);
        FairMask.SetActive(!IsFPVPOpen);
    }

    public void CancelFPVP() => Hide(btnFPvp);

    public void OnEnterFPvp() => NRequest.RequestPlayerActorListOwnedCardAfter(static () =>
    {
        (Game.SelectLevelID, Game.SelectLevelType) = (NConstValue.PVPLevelID, LevelType.ELTypeDefault);
        Views.Replace("UISelectActor", NIntent.With(("IsFairTest", true)));
    });

    public override void KeyBack() => BtnClose();

    public void BtnClose()
    {
        Views.Back();
        Game.ForgetLevel();
    }

    private static void Hide(AlphaTween buttons)
    {
        buttons.ResetToBeginning();
        buttons.Enabled = false;
        buttons.Value = 0;
        buttons.Node.SetActive(false);
    }

    private void Show(AlphaTween? chosen)
    {
        foreach (var buttons in (ReadOnlySpan<AlphaTween>)[btnBecomeTeam, btnPvp, btnFPvp])
        {
            if (buttons != chosen)
                Hide(buttons);
        }

        chosen?.Node.SetActive(true);
        chosen?.PlayForward();
    }
}
