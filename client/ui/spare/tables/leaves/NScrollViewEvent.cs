namespace Client.Ui;

/// <summary>Lets drags on its node scroll a list that scripts may choose.</summary>
public sealed class NScrollViewEvent : ScrollForwarder
{
    [Authored(Derived = true, Optional = true)] public ScrollView? m_pUIDragScrollView { get => ScrollView; set => ScrollView = value; }
}
