/*
 * Wraps another error handler and reports a refusal the first time it comes. Codes that a player
 * can run into by fair play are left out of the report. Whatever is told or not, the wrapped
 * handler still decides what the call returns.
 */
using Client.Net;
using Protocol;
using Server;

namespace Trials;

/// <summary>Tells once what the server has refused, and for which reason.</summary>
internal sealed class Refusals(IHandleNetError next, Action<string> tell) : IHandleNetError
{
    /// <summary>What only the server knows. A player may well ask, and is answered in words.</summary>
    private static readonly HashSet<ErrorCode> Fair =
    [
        ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM, ErrorCode.GUILD_APPLY_OVER_1_TIME, ErrorCode.GUILD_DONATE_OVER_TIME, ErrorCode.ROOM_NOT_EXIST,
        ErrorCode.GUILD_BATTLE_CANNOT_MOVE_TWO_POINT_NOT_CONNECT, ErrorCode.GUILD_BATTLE_CANNOT_MOVE_ALL_ARMY_GARRISON,
        ErrorCode.GUILD_BATTLE_CANNOT_MOVE_TO_ENEMY_BORN_POINT, ErrorCode.GUILD_BATTLE_CANNOT_MOVE_ENEMY_POINT_TO_ANAMY_POINT,
        ErrorCode.GUILD_BATTLE_NOT_ARRANGE_ARMY_CANNOT_OPERATE, ErrorCode.GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_NOT_IN_TIME,
        ErrorCode.GUILD_BATTLE_CANNOT_REQUEST_SUPPORT_INTERVAL_LIMIT, ErrorCode.GUILD_BATTLE_CANNOT_USE_SPEEND_UP_ITEM_PLAYER_NOT_MOVE,
        ErrorCode.GUILD_SEARCH_NOT_EXIST, ErrorCode.GUILD_USER_LIMIT_THIS_GUILD_APPLY, ErrorCode.GUILD_CANNOT_SEND_MAIL, ErrorCode.GUILD_CANNOT_DISMISS,
        ErrorCode.GUILD_LEADER_CAN_NOT_QUIT, OwnError.NotInPrivate, OwnError.TooFast, OwnError.ShopIsNew,
    ];

    /// <summary>
    /// Keyed by name and code together, so the same code under another name is told again.
    /// </summary>
    private readonly HashSet<(string, int)> _told = [];

    public bool HandleNetError(int error, string name, Connection type, NRpcParams results)
    {
        // Add comes last because it also records: zero and fair codes never enter the set, and a
        // repeated pair makes it return false.
        if (error != 0 && !Fair.Contains((ErrorCode)error) && _told.Add((name, error)))
            tell($"{name} was refused: {(ErrorCode)error}");
        return next.HandleNetError(error, name, type, results);
    }
}
