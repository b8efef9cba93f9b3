namespace Client.Ui;

/// <summary>The buttons of a message box.</summary>
public enum EMessageType
{
    EMT_ONEBTN,
    EMT_TWOBTN,
    /// <summary>None: it closes by itself.</summary>
    EMT_TIME,
}
