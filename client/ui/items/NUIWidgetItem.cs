namespace Client.Ui;

/// <summary>Base of widgets that fill themselves from a list of values.</summary>
public class NUIWidgetItem : NUIWidget
{
    public virtual void SetData(params object?[] pData) { }
}
