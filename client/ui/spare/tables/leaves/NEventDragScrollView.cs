namespace Client.Ui;

/// <summary>Can be clicked, and lets drags on its node scroll a list.</summary>
public sealed class NEventDragScrollView : ScrollForwarder
{
    [Authored(Derived = true, Optional = true)] public ScrollView? m_dragScrollView { get => ScrollView; set => ScrollView = value; }

    [Authored] public CallbackList m_eventDelegate { get; set; } = new();

    internal void OnClick() => m_eventDelegate.Run();
}
