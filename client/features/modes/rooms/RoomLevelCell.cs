namespace Client.Features;

/// <summary>A level that a room can be opened for: who waits there, how hard it is, and what it costs.</summary>
public sealed class RoomLevelCell : NTableCell
{
    private const int FromLevel = 416;
    private const string ThisOpensAtLevel = "424";

    /// <summary>Behind the first line stands how stars are won.</summary>
    private static readonly string[] LineEnds = ["\n", "\\n"];

    private NMapInfo? _level;

    [Authored] public Picture face { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Label grade { get; set; } = null!;
    [Authored] public Label about { get; set; } = null!;
    [Authored] public Label needHeart { get; set; } = null!;
    [Authored] public Button open { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    private bool IsOpen => Game.playerInfo.Level >= _level!.rankLimit;

    public override void DrawCell(int index, object? data)
    {
        _level = (NMapInfo)data!;
        title.Text = _level.Name;
        grade.Text = Game.GetQuiltyStrByQuality(_level.level);
        about.Text = IsOpen ? _level.Description.Split(LineEnds, StringSplitOptions.None)[0] : NManagerLanguage.TextByKeyAndValue(FromLevel, _level.rankLimit);
        needHeart.Text = _level.heartReq.AsText();
        open.ShowReady(IsOpen);
        NManagerGame.LoadLevelIcon(_level.LevelRes, picture => face.Texture = picture);
    }

    /// <summary>To the choice of a team, and with it into the new room.</summary>
    public void OpenRoom()
    {
        if (_level is not { } level)
            return;

        if (!IsOpen)
        {
            Views.Tip(ThisOpensAtLevel, level.rankLimit);
            return;
        }

        NContainerLobby.Instance?.CheckHeart(level.heartReq, () =>
        {
            (Game.SelectLevelID, Game.SelectLevelType, Game.RoomID) = (level.ID, (LevelType)level.type, "");
            NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Mpve, true);
        });
    }
}
