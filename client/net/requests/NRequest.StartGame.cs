namespace Client.Net;

public static partial class NRequest
{
    /// <summary>The one way into a battle, whatever mode has prepared it.</summary>
    public static void StartGame(LevelSceneData data)
    {
        var game = NGlobal.MGame;
        // The others in a room would wait there for good, and their battle would break into this one.
        if (game.IsInRoom && !BattleKinds.Of(data.gameType).IsShared)
            game.LeaveRoom();
        (data.userid, data.levelid) = (game.UserID, game.SelectLevelID);
        data.playerCardInfo = WithSkins(data.playerCardInfo);
        data.enemyPlayerCardInfo = WithSkins(data.enemyPlayerCardInfo);
        NContainerLobby.Instance?.RememberWay();
        NGlobal.MScene.OpenGameScene(data);
        NGlobal.MBehavior.StartLevel(game.SelectLevelID);
    }

    /// <summary>Makes the heroes of every battle ready: each goes by the number of the skin that it wears, in a look that the tables know.</summary>
    internal static List<OwnedCardInfo>? WithSkins(List<OwnedCardInfo>? heroes) => heroes?.ConvertAll(static hero => hero.With(h =>
    {
        h.ActorId = NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero);
        h.Avatar = NHeroInfo.LookOf(hero.Avatar);
    }));
}
