namespace Client.Scene;

/// <summary>Says on the lobby's map which level of the campaign comes next.</summary>
public sealed class NextLevel : Component
{
    [Authored] public Label level { get; set; } = null!;

    protected override void Start()
    {
        var game = NGlobal.MGame;
        int next = game.GetCurLevelId((int)LevelType.ELTypeOrdinary);
        var map = game.LevelIsComplete(next) ? null : NGlobal.MapInfoList[next];
        Node.SetActive(map != null);
        level.Text = $"{map?.chapter}-{map?.level}";
    }
}
