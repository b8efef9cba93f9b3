using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>Tells what the VIPs of each level may do. The pages of the levels lie side by side, and one of them is in sight.</summary>
public sealed class NVIPTableData : NTreeLeaf
{
    private const float Strength = 13;

    private Routine? _gliding;
    private int levelIndex;

    [Authored] public NTableView m_tableView { get; set; } = null!;
    [Authored] public Label m_vipLevel { get; set; } = null!;
    [Authored] public Button m_leftBtn { get; set; } = null!;
    [Authored] public Button m_rightBtn { get; set; } = null!;

    /// <summary>The width of a page, and where the first one lies.</summary>
    [Authored] public float height { get; set; }
    [Authored] public float localPosition_x { get; set; }

    private static NManagerGame Game => NGlobal.MGame;

    private bool isCanOnBtn => _gliding is not { Running: true };

    private Node Pages => m_tableView.m_panel.Node;

    private Vector3 Place => (Vector3)Pages.LocalPosition with { X = localPosition_x - height * (levelIndex - 1) };

    public void SetBtn_State()
    {
        Push("_freePointByLeftBtn", Game.Vip.VipLevel > 0 && Game.GetVipGiftPacksState(1) == 0);
        m_leftBtn.Node.SetActive(levelIndex > 1);
        m_rightBtn.Node.SetActive(levelIndex < VipPages.Highest);
    }

    public void OnLeftBtn() => Turn(-1);

    public void OnRightBtn() => Turn(1);

    protected override void TreeData(string? eventKey, object? data)
    {
        Show(data.AsInt() ?? 1);
        // Only the buttons turn the page.
        m_tableView.m_scrollView.Enabled = false;
        ScrollView.Slide(Pages, Place - (Vector3)Pages.LocalPosition);
    }

    private void Turn(int by)
    {
        if (!isCanOnBtn)
            return;

        Show(levelIndex + by);
        _gliding = StartRoutine(Glide());
    }

    private IEnumerator Glide()
    {
        using var untouched = new TouchLock();
        var spring = Spring.Begin(Pages, Place, Strength);
        while (spring.IsMoving)
            yield return null;
    }

    private void Show(int level)
    {
        levelIndex = Game.TramsVipLevel = Math.Clamp(level, 1, VipPages.Highest);
        m_vipLevel.Text = levelIndex.AsText();
        SetBtn_State();
        Push("_vipGiftPacks");
    }
}
