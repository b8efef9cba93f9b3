namespace Client.Scene;

/// <summary>Tells the story around the campaign's levels.</summary>
public partial class NContainerLobby
{
    private const string StoryPanel = "UILuaStory";

    /// <summary>Goes on once the player has read what is said at a level; at once if nothing is, or if it was read last.</summary>
    public void TellStory(int level, StoryMoment moment, Callback goOn)
    {
        var story = NGlobal.SysStoryLevelInfoList;
        var lines = NGlobal.MapInfoList[level] is { } map ? story.LinesOf(map, moment) : [];
        if (lines.Count == 0 || story.ClickPanel == lines[0].ID || !LuaScriptMgr.IsStarted)
        {
            goOn();
            return;
        }

        story.ClickPanel = lines[0].ID;
        Callback read = () =>
        {
            BackView();
            goOn();
        };
        OverLayerView(StoryPanel, NIntent.With(("_lines", lines), ("_read", read)));
    }
}
