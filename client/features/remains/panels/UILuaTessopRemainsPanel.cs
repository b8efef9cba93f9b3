/*
 * Lists the levels of the current area and opens the one that is tapped. A level's state follows
 * from its position in _levels compared with _next: before it is crossed, at it is open, after it
 * is locked. Draw sets _next, first to 0 and again when the server replies.
 */
namespace Client.Features;

/// <summary>The maps of the remains. Each opens when the one before is crossed.</summary>
public sealed class UILuaTessopRemainsPanel : NViewBase
{
    private const int FirstArea = 1;

    private List<NDataRemainsLevel> _levels = [];
    private int _next;

    [Authored] public RemainsMapCard[] maps { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var game = NGlobal.MGame;
        if (game.CurrentRemainsAreaID < 0)
            game.CurrentRemainsAreaID = FirstArea;
        _levels = NGlobal.NDataRemainsLevelList.ElementList.FindAll(level => level.AREA == game.CurrentRemainsAreaID);
        Draw(next: 0);
        // No next level means that all are crossed, so _next goes past the end of the list.
        NRequest.RequestRemainsArea(game.CurrentRemainsAreaID, next =>
            Draw(next is null ? _levels.Count : _levels.FindIndex(level => level.Chapter == next.ChapterId && level.Sort == next.Sort)));
    }

    protected override void Start()
    {
        for (int i = 0; i < maps.Length; i++)
        {
            int map = i;
            EventListener.Get(maps[i].Node).Click += _ => Choose(map);
        }
    }

    private void Draw(int next)
    {
        _next = next;
        for (int i = 0; i < maps.Length; i++)
        {
            maps[i].Node.SetActive(i < _levels.Count);
            // With the second of three levels next, the cards get -1, 0 and 1.
            if (i < _levels.Count)
                maps[i].Show(_levels[i], i - next);
        }
    }

    private void Choose(int map)
    {
        if (map > _next)
            Views.Tip("remains_locked", _levels[map - 1].Name);
        else
            Views.Over("UILuaTessopRemainsCheckLevel", NIntent.With(("levelId", _levels[map].LevelId), ("isCrossed", map < _next)));
    }
}
