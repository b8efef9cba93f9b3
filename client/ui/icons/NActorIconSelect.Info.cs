using System.Numerics;

namespace Client.Ui;

/// <summary>Tells of the hero while its icon is held.</summary>
public partial class NActorIconSelect
{
    private const float HoldTime = 0.5f;

    /// <summary>Players below it aren't bothered with details.</summary>
    private const int InfoLevel = 4;

    private bool canshow;
    private bool isshow;
    private bool noclick;

    /// <summary>Without it, the icon can only be clicked.</summary>
    [Authored] public bool showInfo { get; set; } = true;

    /// <summary>The list that the icon lies in.</summary>
    [Authored(Optional = true)] public ScrollView? scrollView { get; set; }

    public UISelectActor? m_selectActor { get; set; }

    /// <summary>The hero to tell of.</summary>
    public int actorId { get; set; } = -1;

    private Panel? InfoPanel => m_selectActor?.actorInfoPanel;

    /// <summary>The release after the hero was told of doesn't choose it.</summary>
    public override void OnClick()
    {
        if (noclick)
        {
            noclick = false;
            return;
        }

        if (click is null)
            return;

        NManagerSoundEffect.Instance?.PlaySound("heroput_ondown");
        click();
    }

    public async void OnPress(bool pressed)
    {
        if (!showInfo)
            return;

        canshow = pressed;
        if (pressed)
            noclick = false;
        scrollView?.OnPress(pressed);
        if (pressed && m_selectActor is { actorInfoPanel: null } picker && !await CreateInfo(picker))
            return;

        // The finger may be gone by now.
        if (canshow)
            Invoke(ShowInfo, HoldTime);
        else
            HideInfo();
    }

    public void OnDrag(Vector2 delta)
    {
        if (!showInfo || isshow)
            return;

        if (canshow)
            HideInfo();
        scrollView?.OnDrag(delta);
    }

    public void OnScroll(float delta)
    {
        if (showInfo)
            scrollView?.OnScroll(delta);
    }

    public void ShowInfo()
    {
        isshow = noclick = NGlobal.MGame.playerInfo.Level >= InfoLevel;
        InfoPanel?.Alpha = isshow ? 1 : 0;
        if (isshow)
            m_selectActor?.heroInfo?.SetActor(actorId, qualityvalue, avatarvalue);
    }

    private static async Task<bool> CreateInfo(UISelectActor picker)
    {
        if (await HeroInfoWindow.Create(picker.Node) is not var (panel, info))
            return false;

        picker.AddPanelCache(panel);
        (picker.actorInfoPanel, picker.heroInfo) = (panel, info);
        return true;
    }

    private void HideInfo()
    {
        isshow = false;
        CancelInvoke();
        InfoPanel?.Alpha = 0;
    }
}
