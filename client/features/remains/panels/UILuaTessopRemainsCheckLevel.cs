/*
 * Shows one level and leads on to the choice of a team. OpenPanel finds the level by the id in the
 * intent and remembers it for ChooseTeam; if there is no such level, it leaves the panel as it
 * was.
 */
namespace Client.Features;

/// <summary>What a map of the remains asks for and gives.</summary>
public sealed class UILuaTessopRemainsCheckLevel : NViewBase
{
    private const PlayerTeamIndex Team = PlayerTeamIndex.PlayerTeam_Remian_Map_1;

    private int _level;

    /// <summary>What the first crossing brings, or has brought.</summary>
    [Authored] public Node first { get; set; } = null!;
    [Authored] public Node taken { get; set; } = null!;
    [Authored] public RewardSlots rewards { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (NGlobal.NDataRemainsLevelList.GetRemainsLevelInfoById(data?.Value<int>("levelId") ?? 0) is not { } level)
            return;

        _level = level.LevelId;
        Push("_levelName", level.Name);
        Push("_levelPower", level.LimitPower);
        bool isCrossed = data!.Value<bool>("isCrossed");
        first.SetActive(!isCrossed);
        taken.SetActive(isCrossed);
        if (!isCrossed)
            rewards.Show(level.RewardFirst);
    }

    /// <summary>
    /// The panel for the team is opened once the server has sent the saved one. It reads the intent
    /// by the same keys, levelId and team, so they must change together.
    /// </summary>
    public void ChooseTeam() => NRequest.RequestRemainsTeam(Team, team =>
        Views.Replace("UILuaRemainsSelectActorExplore", NIntent.With(("levelId", _level), ("team", team))));
}
