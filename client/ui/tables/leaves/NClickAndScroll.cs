namespace Client.Ui;

/// <summary>Lets drags on its node scroll a list.</summary>
public sealed class NClickAndScroll : ScrollForwarder
{
    [Authored(Derived = true, Optional = true)] public ScrollView? m_dragScrollView { get => ScrollView; set => ScrollView = value; }
}
