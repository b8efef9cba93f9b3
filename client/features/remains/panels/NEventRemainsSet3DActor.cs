/*
 * Feeds the staged duel from the fight's stored result and passes the outcome back to the map.
 * TreeData starts it with the health shares from Strike and clones of both figures, and GoOn
 * settles the map.
 */
namespace Client.Features;

/// <summary>The duel of the player's hero with a foe on the map of the remains.</summary>
public sealed class NEventRemainsSet3DActor : StagedDuel
{
    protected override bool IsPlaying
    {
        get => State.Fight_IsPlayAnimFinish;
        set => State.Fight_IsPlayAnimFinish = value;
    }

    protected override bool? PlayerWins => State.Fight_IsMyWin;

    private static NDataRemainsPackage State => NGlobal.MGame.RemainsPackage;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent fight)
            return;

        // The map keeps the figures themselves.
        Begin(Strike(0).From, Strike(1).From);
        Enter(0, fight.Value<Node>("_actorid_1")?.Clone(render3DPoint[0]));
        Enter(1, fight.Value<Node>("_actorid_2")?.Clone(render3DPoint[1]));
    }

    /// <summary>
    /// Gives health as shares of the whole, before and after. With 80, 50 and 100 the winner goes
    /// from 0.8 to 0.5, while the loser ends at 0 whatever is stored. A whole of 0 gives 0 for
    /// both.
    /// </summary>
    protected override (float From, float To) Strike(int side)
    {
        var state = State;
        var (before, after, whole) = side == 0
            ? (state.Fight_MyLastBlood, state.Fight_MyBlood, state.Fight_MyFightNum)
            : (state.Fight_EnemyLastBlood, state.Fight_EnemyBlood, state.Fight_EnemyFightNum);
        return whole == 0 ? default : ((float)before / whole, PlayerWins == (side == 0) ? (float)after / whole : 0);
    }

    protected override void Remove(Node model) => model.Destroy();

    protected override void GoOn()
    {
        if (NGlobal.MRemainsTerrain is not { } map)
            return;

        // Returns at once after a win, so only a lost fight puts the hero back; the event's result
        // below follows only a win.
        map.ActorRebirth();
        if (!State.Fight_IsMyWin || State.CurrentEventInfo is not { } info)
            return;

        map.EventResultHandle(info);
        if (map.GetRewardTips(info.ExecutionType, info.TalkStr, info.Rewards, null) is { Length: > 0 } tip)
            Views.Say(tip);
    }
}
