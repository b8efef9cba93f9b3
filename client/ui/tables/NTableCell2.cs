using System.Numerics;

namespace Client.Ui;

/// <summary>A cell that can be clicked. Drags on it scroll the table.</summary>
public class NTableCell2 : NTableCell
{
    [Authored(Optional = true)] public ScrollView? m_dragScrollView { get; set; }

    protected virtual void OnClick() { }

    protected void OnPress(bool pressed) => m_dragScrollView?.OnPress(pressed);

    protected void OnDrag(Vector2 delta) => m_dragScrollView?.OnDrag(delta);

    protected void OnScroll(float delta) => m_dragScrollView?.OnScroll(delta);
}
