namespace Client.Ui;

/// <summary>A row in a list of rewards.</summary>
public sealed class NAwardsTabelCell : NTableCell2
{
    private int awardType;
    private int awardId;

    [Authored(Optional = true)] public NTreeRoot? m_treeRoot { get; set; }
    [Authored] public NCommonObject m_commonObject { get; set; } = null!;
    [Authored] public Label m_nameLabel { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        (awardType, awardId, int count) = RewardText.Read(data.AsText());
        m_nameLabel.Text = m_commonObject.CommonObject(awardType, awardId, count);
    }

    /// <summary>Lets the panel tell what the reward is.</summary>
    public void OpenTips() => m_treeRoot?.Push("_itemTipOpen", NIntent.With(("_awardtype", awardType), ("tipObjectId", awardId)));
}
