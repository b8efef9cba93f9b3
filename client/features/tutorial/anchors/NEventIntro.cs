namespace Client.Features;

/// <summary>Knows the steps that point at one place of its panel, and opens the guide for them.</summary>
public class NEventIntro : NTreeLeaf
{
    [Authored] public EIntroPoint m_introPoint { get; set; }

    /// <summary>The place's number in the table, if it has no name.</summary>
    [Authored] public int m_introPointNumber { get; set; }

    protected static NIntroInfo Step(int introId) => NGlobal.IntroInfo[introId]!;

    protected override void OnStart()
    {
        var steps = m_introPoint != EIntroPoint.None ? NGlobal.IntroInfo.IntroIdsByPoint(m_introPoint) : NGlobal.IntroInfo.GetIntroIdsByPoint(m_introPointNumber);
        foreach (int id in steps)
            TreeRoot?.AddListener(NEventForestIntro.KeyOf(id), IntroData);
    }

    protected virtual void OpenIntro(int introId) => NViewContainerBase.Instance?.OpenIntro(introId, null);

    protected virtual void CloseIntro(int introId) { }

    private void IntroData(string? eventKey, object? data)
    {
        if (data is not SIntroData notice)
            return;

        Log.Info($"NEventIntro ...{eventKey}, state : {notice.IntroState}");
        if (notice.IntroState == EIntroState.Open)
            OpenIntro(notice.IntroId);
        else if (notice.IntroState == EIntroState.Close)
            CloseIntro(notice.IntroId);
    }
}
