/*
 * Notes that a player has shared and then gives the gift for it. Both marks lie in the event's run
 * under the id of its first step: Done for having shared, Taken for the gift. The event therefore
 * needs at least one step.
 */
namespace Server;

/// <summary>A gift each week for those who tell friends of the game. Where they do that, nobody tells the server but the client.</summary>
internal static class ShareRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.NoticeServerDoFacebookShare, (call, _) =>
        {
            var e = Event(call);
            // Sharing again just writes the same 1.
            call.RunOf(e).Done[e.Steps[0].Id] = 1;
            return new() { IsSuccess = true };
        });
        table.Add(Rpcs.GetFacebookShareReward, (call, _) => TakeReward(call));
    }

    public static SyncFacebookShareActivityResponse State(Call call, CalendarEvent e) => new()
    {
        Id = e.Id,
        Caption = e.Tab,
        Title = e.Text,
        Content = e.Words,
        CaptionResource = e.Icon,
        StartTime = call.StartOf(e),
        EndTime = call.EndOf(e),
        Reward = { e.Steps[0].Gain.Select(Awards.AsReward) },
        IsSharedThisWeek = call.RunOf(e).Done.ContainsKey(e.Steps[0].Id),
        IsGainThisWeek = call.RunOf(e).Taken.ContainsKey(e.Steps[0].Id),
        SortedLine = e.Line,
    };

    private static GetFacebookShareRewardResponse TakeReward(Call call)
    {
        var e = Event(call);
        // Checked before TakeStep, so that a step isn't taken without a share.
        if (!call.RunOf(e).Done.ContainsKey(e.Steps[0].Id))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nothing was shared");

        call.Give(call.TakeStep(e.Steps[0].Id).Step.Gain);
        return new() { CommonRes = call.Gains() };
    }

    /// <summary>
    /// First throws if no share event is running, so both requests need one.
    /// </summary>
    private static CalendarEvent Event(Call call) => call.EventsNow().First(e => e.Kind == EventKind.Share);
}
