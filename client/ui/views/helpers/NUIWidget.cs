using System.Numerics;

namespace Client.Ui;

/// <summary>Base of things that can be clicked and tell their owner.</summary>
public class NUIWidget : Component
{
    public WidgetDelegate? m_pOnClick { get; set; }

    protected internal virtual void OnClick() => m_pOnClick?.Invoke(this);

    protected virtual void OnPress(bool pressed) { }

    protected virtual void OnDrag(Vector2 delta) { }

    protected virtual void OnScroll(float delta) { }
}
