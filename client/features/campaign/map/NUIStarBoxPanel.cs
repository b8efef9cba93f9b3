using System.Collections;

namespace Client.Features;

/// <summary>The boxes that the stars of a chapter open.</summary>
public sealed class NUIStarBoxPanel : NViewBase
{
    private const float ClosingSeconds = 0.15f;

    [Authored] public NStarAwardCell[] m_starAwardCell { get; set; } = [];
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    /// <summary>The names of its two clips.</summary>
    [Authored] public string[] openAndClose { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_animation.Play(openAndClose[0]);
        for (int i = 0; i < m_starAwardCell.Length; i++)
            m_starAwardCell[i].SetCurStarAwardCell(data?.Value<int>("_chapter") ?? 0, data?.Value<int>("_pveType") ?? 0, i);
    }

    public void CloseStarBoxPanel()
    {
        m_animation.Play(openAndClose[1]);
        StartRoutine(WaitingForPlayEnd());
    }

    private IEnumerator WaitingForPlayEnd()
    {
        // Whatever a touch opened now would be closed in its place.
        using var untouched = new TouchLock();
        yield return ClosingSeconds;
        Views.Back();
    }
}
