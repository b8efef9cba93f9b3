using System.Numerics;

namespace Client.Ui;

/// <summary>A hero's icon that tells of the hero while it is held. All such icons of a mode share one window for that.</summary>
public abstract class HeldHeroIcon : Component
{
    private const float HoldTime = 0.3f;

    private bool canshow;
    private bool isshow;

    /// <summary>The release after the hero was told of is no click.</summary>
    private bool noclick;
    private FormulaDelegate? click;

    /// <summary>The list that the icon lies in.</summary>
    [Authored(Optional = true)] public ScrollView? m_pUIDragScrollView { get; set; }

    public int actorId { get; set; } = -1;

    /// <summary>The window opens on this node's panel.</summary>
    public Node father { get; set; } = null!;

    /// <summary>The window; made when it is first needed.</summary>
    protected abstract Panel? InfoPanel { get; set; }
    protected abstract NPlayerInfoGroup? Info { get; set; }

    public void SetClickDelegate(FormulaDelegate onclick) => click = onclick;

    public void SetClickLuaFunction(ScriptFunction luafunction) => click = () => luafunction();

    public void OnClick()
    {
        if (!noclick)
            click?.Invoke();
        noclick = false;
    }

    public async void OnPress(bool pressed)
    {
        canshow = pressed;
        // A finger that was lifted elsewhere has clicked nothing.
        if (pressed)
            noclick = false;
        m_pUIDragScrollView?.OnPress(pressed);
        if (pressed && !InfoPanel.Alive() && !await CreateInfo())
            return;

        // The finger may be gone by now.
        if (canshow)
        {
            Invoke(ShowInfo, HoldTime);
            return;
        }

        HideInfo();
        NViewContainerBase.Instance?.CloseCommonDescTips();
    }

    public void ShowInfo() => OpenTip();

    public void OpenTip()
    {
        isshow = noclick = true;
        InfoPanel?.Alpha = 1;
        Info?.SetActor(actorId, -1, -1);
    }

    public void OnDrag(Vector2 delta)
    {
        if (isshow)
            return;

        if (canshow)
            HideInfo();
        m_pUIDragScrollView?.OnDrag(delta);
    }

    public void OnScroll(float delta) => m_pUIDragScrollView?.OnScroll(delta);

    private async Task<bool> CreateInfo()
    {
        if (await HeroInfoWindow.Create(father) is not var (panel, info))
            return false;

        father.GetAbove<NViewBase>()?.AddPanelCache(panel);
        (InfoPanel, Info) = (panel, info);
        return true;
    }

    private void HideInfo()
    {
        isshow = false;
        CancelInvoke();
        InfoPanel?.Alpha = 0;
    }
}
