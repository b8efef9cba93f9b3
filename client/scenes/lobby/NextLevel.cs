namespace Client.Scene;

/// <summary>
/// Says on the lobby's map which level of the campaign comes next, and leads there. When the normal ones are won, elite levels follow, and then nightmares.
/// </summary>
public sealed class NextLevel : Component
{
    private static readonly (LevelType Type, string Name)[] Ladders =
        [(LevelType.ELTypeOrdinary, ""), (LevelType.ELTypeElite, "campaign_elite"), (LevelType.ELTypeNightmare, "campaign_nightmare")];

    private LevelType _ladder;

    [Authored] public Label level { get; set; } = null!;

    public void OpenLevelMap()
    {
        NContainerLobby.Instance?.ShowLevelMap(-1, _ladder);
        NManagerAnalytics.Instance.OpenEvent("LevelMap");
    }

    protected override void Start()
    {
        var game = NGlobal.MGame;
        var (map, name) = Ladders.Select(ladder => (Map: NGlobal.MapInfoList[game.GetCurLevelId((int)ladder.Type)], ladder.Name))
            .FirstOrDefault(next => next.Map?.rankLimit <= game.playerInfo.Level && !game.LevelIsComplete(next.Map.ID));
        Node.SetActive(map != null);
        if (map is null)
            return;

        _ladder = (LevelType)map.type;
        level.Text = $"{(name == "" ? "" : NManagerLanguage.TextByKeyAndValue(name) + " ")}{map.chapter}-{map.level}";
        // Pages of older servers have a plate of one size.
        Node.Get<NEventSpriteTextAdaptive>()?.Text(level.Text);
    }
}
