namespace Client.Features;

/// <summary>Knows the steps that point at one place of its panel, and opens the guide for them.</summary>
public class NEventIntro : NTreeLeaf
{
    /// <summary>The place's number in the table.</summary>
    [Authored] public int m_introPoint { get; set; }

    protected static NIntroInfo Step(int introId) => NGlobal.IntroInfo[introId]!;

    protected override void OnStart()
    {
        foreach (int id in NGlobal.IntroInfo.IntroIdsByPoint(m_introPoint))
            TreeRoot?.AddListener(NEventForestIntro.KeyOf(id), IntroData);
    }

    protected virtual void OpenIntro(int introId) => NViewContainerBase.Instance?.OpenIntro(introId, null);

    protected virtual void CloseIntro(int introId) { }

    private void IntroData(string? eventKey, object? data)
    {
        if (data is not SIntroData notice)
            return;

        if (notice.IntroState == EIntroState.Open)
            OpenIntro(notice.IntroId);
        else if (notice.IntroState == EIntroState.Close)
            CloseIntro(notice.IntroId);
    }
}
