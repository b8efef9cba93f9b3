using System.Collections;

namespace Client.Features;

/// <summary>Everything about one thing of the bag: what it makes, who wears it, where it drops.</summary>
public sealed class UIDetailsinformation : NViewBase
{
    [Authored] public ScrollView m_scrollView { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_dataId", data?.Value<int>("_dataId") ?? 0);
        Push("_detail", data);
        StartRoutine(ResetPosition());
    }

    /// <summary>The lists have their sizes one frame later.</summary>
    private IEnumerator ResetPosition()
    {
        yield return null;
        m_scrollView.ResetPosition();
    }
}
