using System.Collections;

namespace Client.Features;

/// <summary>Shows a point while a team is back from its expedition.</summary>
public sealed class ExpeditionPoint : NTreeLeaf
{
    private const float Between = 5;

    [Authored] public Node dot { get; set; } = null!;

    protected override void OnEnable() => StartRoutine(Watch());

    protected override void TreeData(string? eventKey, object? data) => Look();

    private IEnumerator Watch()
    {
        while (true)
        {
            Look();
            yield return Between;
        }
    }

    /// <summary>Until the teams were asked for, the login tells when they come back.</summary>
    private void Look() => dot.SetActive(NGlobal.MGame.ServerTime() > 0 && NGlobal.MGame.JunglingPackage is var teams
        && teams.HaveCanRewardJungling(teams.Teams.Count == 0 ? NGlobal.MGame.junglingEndTime : null));
}
