namespace Client.Ui;

/// <summary>Takes the widget that was clicked.</summary>
public delegate void WidgetDelegate(NUIWidget widget);
