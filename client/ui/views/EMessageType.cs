namespace Client.Ui;

/// <summary>The buttons of a message box.</summary>
public enum EMessageType
{
    EMT_ONEBTN,
    EMT_TWOBTN,
    /// <summary>No button: it closes by itself.</summary>
    EMT_TIME,
}
