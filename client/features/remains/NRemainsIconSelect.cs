using System.Numerics;

namespace Client.Features;

/// <summary>A hero's icon that tells of the hero while it is held. All such icons share one window for that.</summary>
public sealed class NRemainsIconSelect : Component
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

    private static NManagerGame Game => NGlobal.MGame;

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
        if (pressed && !Game.actorInfoPanel.Alive())
            await CreateInfo();

        // The finger may be gone by now.
        if (canshow)
            Invoke(ShowInfo, HoldTime);
        else
            HideInfo();
        m_pUIDragScrollView?.OnPress(pressed);
    }

    public void ShowInfo() => OpenTip();

    public void OpenTip()
    {
        isshow = noclick = true;
        Game.actorInfoPanel?.Alpha = 1;
        Game.heroInfo?.SetActor(actorId, -1, -1);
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

    private async Task CreateInfo()
    {
        if (await HeroInfoWindow.Create(father) is not var (panel, info))
            return;

        father.GetAbove<NViewBase>()?.AddPanelCache(panel);
        (Game.actorInfoPanel, Game.heroInfo) = (panel, info);
    }

    private void HideInfo()
    {
        isshow = false;
        CancelInvoke();
        Game.actorInfoPanel?.Alpha = 0;
    }
}
