using System.Collections;

namespace Client.BattleView;

/// <summary>Calls as many stars as the value says, one after the other, by the keys "_star_1", "_star_2" and so on.</summary>
public sealed class NEventStarNum : NTreeLeaf
{
    /// <summary>What holds the stars. It goes if there are none, but after a trial.</summary>
    [Authored] public Node m_starGrid { get; set; } = null!;

    /// <summary>Seconds between two stars; what else the panel shows waits for them.</summary>
    [Authored] public float timeDelay { get; set; } = 1;

    protected override void TreeData(string? eventKey, object? data)
    {
        StopRoutines();
        foreach (var star in m_starGrid.GetAllBelow<NEventStar>())
            star.starObject.SetActive(false);

        int count = data as int? ?? 0;
        m_starGrid.SetActive(count > 0 || NGlobal.MGame.SelectLevelType == LevelType.ELTypePractice);
        StartRoutine(CrontabStar(count));
    }

    private IEnumerator CrontabStar(int count)
    {
        for (int star = 1; star <= count; star++)
        {
            Push($"_star_{star}");
            yield return timeDelay;
        }
    }
}
