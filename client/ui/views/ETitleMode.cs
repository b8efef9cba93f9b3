namespace Client.Ui;

/// <summary>The title of a message box.</summary>
public enum ETitleMode
{
    ETM_Info,
    ETM_Error,
    ETM_Warning,
}
