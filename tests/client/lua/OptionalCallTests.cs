/*
 * Checks that the game calls certain script functions only if they exist. The same session runs
 * once without them and once with three that leave traces, and both must get through login, room
 * and challenge.
 */
using Client.Tests.Net;

namespace Client.Tests.Lua;

public sealed class OptionalCallTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 16);

    public void Dispose() => _home.Dispose();

    [Theory]
    [InlineData("", "", 5)]
    [InlineData("""
        function OnEnterChatRoom(kind) heard = heard .. 'chat ' .. kind end
        function SetCurrentRoomType(kind) heard = heard .. ', room ' .. kind end
        function CrossServerCurrentScore() return 12 end
        """, "chat 1, room 5", 12)]
    public void Scripts_take_part_where_they_want_to(string functions, string heard, int score)
    {
        using var scripts = new GameScripts(_home);
        // "heard" must be a text before the functions append to it. They are defined before the
        // login, so that no call comes too early.
        LuaScriptMgr.Instance!.DoString("heard = '' " + functions);
        _home.LogIn();
        _home.Load();
        _home.Line.Until(() => NGlobal.MGame.IsOpenChat);
        NGlobal.MGame.SelectLevelID = 307101;
        NRequest.CreateRoomMessage();
        _home.Line.Until(() => NGlobal.MGame.RoomID.Length > 0);
        Assert.Equal(heard, LuaScriptMgr.Instance.DoString<string>("return heard"));

        // Without the script function this 5 stays; with it, the 12 that it returns takes its
        // place.
        NGlobal.MGame.crossServerCurrentScore = 5;
        NRequest.ScoreGameChallengeStart(0, "", "");
        Assert.Equal(score, NGlobal.MGame.crossServerCurrentScore);
    }
}
