/*
 * Passes sign-ins, guild deeds and finished tasks on to the goals. Task also feeds the goals of
 * the first weeks and of a return, while a direct call of Ceremony reaches those of the first
 * weeks alone.
 */
using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>The player's name, guild and tasks.</summary>
public sealed partial class NManagerBehavior
{
    public void SignIn(int count) => Task(SIGN_IN, count);

    public void UpdateTeamNickName(int count) => Task(UPDATE_TEAM_NICK_NAME, count);

    public void JoinGuild() => NManagerGameCenter.Instance.JoinGuild();

    public void JoinGuild(int count)
    {
        Task(JOIN_GUILD, count);
        JoinGuild();
    }

    public void SendMercenary()
    {
        // One deed has two types: only the ceremonies hear of this one, and Task brings them the
        // other as well.
        Ceremony(NEXT_WEEK_CEREMONY_GUILD_SEND_SOLDIER);
        Task(GUILD_SEND_SOLDIER);
    }

    public void Donate() => Ceremony(NEXT_WEEK_CEREMONY_GUILD_WORSHIP);

    public void GuildDonateExpDonate()
    {
        Ceremony(NEXT_WEEK_CEREMONY_GUILD_GOLD_DONATE);
        Task(GUILD_GOLD_DONATE);
    }

    /// <summary>A task's reward was taken.</summary>
    public void CompleteTask(int taskId)
    {
        NGlobal.MTask?.CompleteTask(taskId);
        BroadTask();
    }

    public void BroadTaskPoint() => BroadTask();
}
