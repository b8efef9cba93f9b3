using System.Numerics;

namespace Client.Ui;

/// <summary>An item in a list: held for a moment it shows what it is, dragged it scrolls the list.</summary>
public sealed class NFormulaSelect : Component
{
    private const float Hold = 0.3f;

    private bool canshow;
    private bool _told;

    [Authored(Optional = true)] public ScrollView? m_pUIDragScrollView { get; set; }
    [Authored] public int itemId { get; set; }

    public FormulaDelegate? click { get; private set; }

    public void SetClickDelegate(FormulaDelegate? onclick) => click = onclick;

    public void SetClickLuaFunction(ScriptFunction luafunction) => click = () => luafunction();

    internal void OnPress(bool pressed)
    {
        canshow = pressed;
        CancelInvoke();
        if (pressed)
        {
            _told = false;
            Invoke(ShowInfo, Hold);
        }
        else
        {
            NViewContainerBase.Instance?.CloseCommonDescTips();
        }

        m_pUIDragScrollView?.OnPress(pressed);
    }

    internal void OnDrag(Vector2 delta)
    {
        if (canshow)
            CancelInvoke();
        m_pUIDragScrollView?.OnDrag(delta);
    }

    internal void OnScroll(float delta) => m_pUIDragScrollView?.OnScroll(delta);

    /// <summary>A tap that isn't for the item itself is for the row that it lies in.</summary>
    internal void OnClick()
    {
        if (click != null)
            click();
        else if (!_told)
            Node.Parent?.GetAbove<Hitbox>()?.Node.Send("OnClick");
    }

    private void ShowInfo()
    {
        _told = true;
        Views.Explain(NIntent.With(("type", TipKind.Part), ("iconGO", Node), ("oriention", 1), ("id", itemId)));
    }
}
