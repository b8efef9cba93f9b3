namespace Client.Ui;

/// <summary>Lets a button tell its panel which one of several was pressed.</summary>
public sealed class NEventSend2 : NTreeLeaf
{
    [Authored] public int m_index { get; set; }
    [Authored] public string m_sendEventKey { get; set; } = "";

    public int Index
    {
        set => m_index = value;
    }

    public override void Event()
    {
        Log.Info($"Send Event : {m_sendEventKey}, index : {m_index}");
        Push(m_sendEventKey, m_index);
    }
}
