/*
 * Links a newcomer to the host who brought him and pays the host for it. Remember stores the host
 * in the newcomer's InvitedBy; CountForHost later adds the newcomer to the host's Invited set, and
 * TakeReward compares the size of that set with an award's target.
 */
namespace Server;

/// <summary>Newcomers name who has brought them, which brings that player rewards.</summary>
internal static class InvitationRequests
{
    /// <summary>Who has been here longer wasn't brought by anybody.</summary>
    private const int NewcomersDays = 7;

    /// <summary>A host could bring himself any number of players who never play.</summary>
    private const int CountsFrom = 5;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.OpenInvitationPage, (call, _) => new()
        {
            InvitationInfo = new() { CompletedIds = { call.Player.InvitationAwards }, SuccessInvitedFbIds = { call.Player.Invited.Select(id => id.ToString()) } },
            AsksForHost = MayNameHost(call),
        });
        table.Add(Rpcs.SaveInvitation, Remember);
        table.Add(Rpcs.GetInvitation, TakeReward);
    }

    /// <summary>Counts the player for whoever has brought him, once he has come so far.</summary>
    public static void CountForHost(this Call call)
    {
        var player = call.Player;
        // The Add comes last, so it happens only when all else holds, and its false for a player
        // already counted makes repeated calls harmless. At level 4 nothing happens; a later call
        // at level 5 counts him.
        if (player.InvitedBy == 0 || player.Level < CountsFrom || call.World.Players.Find(player.InvitedBy) is not { } host || !host.Invited.Add(player.Id))
            return;

        call.World.Players.Save(host);
    }

    private static GetInvitationResponse TakeReward(Call call, GetInvitationRequest request)
    {
        var row = call.Rules.InvitationAwards[request.SysInvitationId];
        // Add marks the award as taken and fails the second time, but is reached only once the
        // target is met.
        if (call.Player.Invited.Count < row.Number("TARGET") || !call.Player.InvitationAwards.Add(row.Id))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"invitation award {row.Id}");

        call.Give(Awards.OfPlan(row));
        return new GetInvitationResponse { CommonRes = call.Gains() };
    }

    /// <summary>
    /// Goes by day numbers: who joined on day 100 may name a host up to day 106.
    /// </summary>
    private static bool MayNameHost(Call call) => call.Player.InvitedBy == 0 && call.Today - call.DayOf(call.Player.Since) < NewcomersDays;

    private static SaveInvitationResponse Remember(Call call, SaveInvitationRequest request)
    {
        var player = call.Player;
        var host = long.TryParse(request.InviteeFrom, out long id) ? call.World.Players.Find(id) : null;
        // An id that isn't a number ends here too, as host is null then. Players can name a host
        // only for themselves.
        if (host == null || host.Id == player.Id || request.Invitee != player.Id.ToString())
            throw new RefusedException(ErrorCode.FRIEND_NOT_EXIST);
        if (host.InvitedBy == player.Id)
            throw new RefusedException(OwnError.BroughtByYou);
        if (!MayNameHost(call))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "it is too late to name a host");

        player.InvitedBy = host.Id;
        // Has to follow the assignment, as it does nothing without InvitedBy. It matters for
        // newcomers who are already at level 5.
        call.CountForHost();
        return new();
    }
}
