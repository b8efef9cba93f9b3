using System.Globalization;

namespace Client.Features;

/// <summary>Where somebody's armies are on the map of the guild war, as the marker there shows it.</summary>
public sealed class GuildBusInfo
{
    private const int Standing = 1, Marching = 2;
    private const int Nowhere = -1;
    private const int Millisecond = 1000;
    private const int Late = 2 * Millisecond;

    public GuildBattlePlayerPosition moveInfo { get; set; } = new();
    public string busName { get; set; } = "";
    public string uniqueName { get; set; } = "";

    /// <summary>The strength that the marker was last chosen for.</summary>
    public int power { get; set; } = 1000;

    /// <summary>Both for scripts: a mark of their own, and the state that the forts have counted last.</summary>
    public bool isAnimy { get; set; } = true;
    public int currentMoveInfoState { get; set; } = 1;

    private static NManagerGame Game => NGlobal.MGame;
    private GuildBattleEventMove Move => moveInfo.MoveInfo ?? new();

    public void AddMoveInfo(GuildBattlePlayerPosition moveinfo)
    {
        moveInfo = moveinfo;
        var user = GetUserInfo();
        busName = string.Create(CultureInfo.InvariantCulture, $"{user.ZoneId}-{user.GuildId}-{user.UserId}");
        uniqueName = NDataFightPlayerPackage.GetUserKey(user.UserId, user.ZoneId);
    }

    public void AddEventMove(GuildBattleEventMove eventMoveInfo) => Change(position => (position.State, position.MoveInfo) = (Marching, eventMoveInfo));

    public void SpeedUp(int seconds)
    {
        if (!IsMoving())
            return;

        long end = GetEndTime() - (long)seconds * Millisecond;
        Change(position =>
        {
            if (end < (long)Game.ServerTime() * Millisecond)
                (position.PointId, position.State) = (GetEndFortId(), Standing);
            else
                position.MoveInfo = Move.With(move => move.EndTimeStamp = end);
        });
    }

    public void MoveToFort(int target) => Change(position =>
    {
        position.MoveInfo = Move.With(move => (move.FromPointId, move.EndPointId) = (GetFortId(), target));
        (position.PointId, position.State) = (Nowhere, Marching);
    });

    public void ArriveFort(int target) => Change(position =>
    {
        (position.PointId, position.State) = (target, Standing);
        position.MoveInfo = Move.With(static move => (move.FromPointId, move.EndPointId) = (Nowhere, Nowhere));
    });

    public string GetUniqueName() => uniqueName;

    public string GetBusName() => busName;

    public UniqueUserInfo GetUserInfo() => moveInfo.UserInfo ??= new();

    public bool IsMySide() => GetUserInfo().ZoneId == Game.ZoneID && GetUserInfo().GuildId == Game.playerInfo.GuildId;

    public bool IsMe() => IsMySide() && GetUserInfo().UserId == Game.UserID;

    public bool IsMoving() => GetMoveState() == Marching;

    public int GetMoveState() => moveInfo.State;

    public int GetFortId() => moveInfo.PointId;

    public int GetFromFortId() => Move.FromPointId;

    public int GetEndFortId() => Move.EndPointId;

    public long GetStartTime() => Move.StartTimeStamp;

    public long GetEndTime() => Move.EndTimeStamp;

    /// <summary>The armies have long been there, by the server's clock.</summary>
    public bool IsOverdue() => IsMoving() && (long)Game.ServerTime() * Millisecond > GetEndTime() + Late;

    /// <summary>How much of the way is done, from 0 to 1.</summary>
    public float GetMovePercent()
    {
        float done = (long)Game.ServerTime() * Millisecond - GetStartTime(), whole = GetEndTime() - GetStartTime();
        return whole <= 0 ? 1 : Math.Clamp(done / whole, 0, 1);
    }

    /// <summary>The sprite of the marker: by side while it marches, and also by the player's strength while it stands.</summary>
    public string GetGuildFightingPowerIcon()
    {
        var players = Game.FightPlayerPackage;
        power = (int)players.GetAllTeamFightNumber(players.SelfVipLevel);
        string side = IsMe() ? "ghz_wfr0" : IsMySide() ? "ghz_lfr0" : "ghz_hfr0";
        if (IsMoving())
            return side + "01";

        int tier = Array.FindIndex(NGlobal.SysConfig.GetIntArrayValue("GuildFightingPower") ?? [], least => power >= least);
        return side + (Math.Max(tier, 0) + 1);
    }

    private void Change(Action<GuildBattlePlayerPosition> change) => moveInfo = moveInfo.With(change);
}
