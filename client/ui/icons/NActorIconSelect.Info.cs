using System.Numerics;

namespace Client.Ui;

/// <summary>Tells of the hero while its icon is held.</summary>
public partial class NActorIconSelect
{
    private const string InfoTemplate = "UI/Lobby/Widget/PlayerInfoGroup";
    private const int InfoDepth = 80;
    private const float HoldTime = 0.5f;

    /// <summary>Players below it aren't bothered with details.</summary>
    private const int InfoLevel = 4;

    private static readonly Vector3 InfoPlace = new(0, 88, 0);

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
        if (pressed && m_selectActor is { actorInfoPanel: null } picker)
            await CreateInfo(picker);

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

    private static async Task CreateInfo(UISelectActor picker)
    {
        if (await NManagerAssets.CreatObject(InfoTemplate) is not { } made)
            return;

        made.SetParent(picker.Node, keepWorld: false);
        (made.LocalPosition, made.LocalScale) = (InfoPlace, Vector3.One);
        var panel = made.GetOrAdd<Panel>();
        (panel.Alpha, panel.Depth) = (0, InfoDepth);
        picker.AddPanelCache(panel);
        picker.actorInfoPanel = panel;
        picker.heroInfo = made.Get<NPlayerInfoGroup>();
    }

    private void HideInfo()
    {
        isshow = false;
        CancelInvoke();
        InfoPanel?.Alpha = 0;
    }
}
