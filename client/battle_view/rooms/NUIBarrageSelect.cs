namespace Client.BattleView;

/// <summary>The phrases that players of a room can call to one another, and whether they are shown.</summary>
public sealed class NUIBarrageSelect : Component
{
    private const int Hide = 300, Show = 407;

    private static readonly Color HideColor = new(180, 8, 0), ShowColor = new(7, 125, 57);

    private bool _shown = true;

    [Authored] public NUIBarrage barrage { get; set; } = null!;
    [Authored] public NButtonUpdate m_barrageBtn { get; set; } = null!;

    /// <summary>The phrases; closed until they are asked for.</summary>
    [Authored] public Node barrageObj { get; set; } = null!;
    [Authored] public Label showBtn { get; set; } = null!;
    [Authored] public NBarrageSelectItem[] phrase { get; set; } = [];

    public void ClickClose() => barrageObj.SetActive(false);

    public void ClickCanBarrage()
    {
        _shown = !_shown;
        showBtn.Text = NManagerLanguage.TextByKeyAndValue(_shown ? Hide : Show);
        showBtn.Color = _shown ? HideColor : ShowColor;
        barrage.SetBarrage(_shown);
        if (!_shown)
            ClickClose();
    }

    protected override void Awake()
    {
        foreach (var item in phrase)
            item.Chosen += Call;
    }

    /// <summary>The own screen shows it when the others have it too. They want to be heard as well.</summary>
    private void Call(string text)
    {
        ClickClose();
        (NGlobal.MBattleField.BattleFieldState as NMultiPlayerState)?.Call(text, () => m_barrageBtn.SetState(true));
    }
}
