using Google.Protobuf;
using Protocol;
using Server;

namespace Trials;

/// <summary>Another player. He does what nobody can do alone, and asks the server for it like everybody.</summary>
internal sealed class Neighbour(World world, long player)
{
    private const string Name = "Neighbour";

    /// <summary>What any friend can use.</summary>
    private const int Present = 230001;
    private const int Send = 1, Wish = 2;

    private static readonly RequestTable Answers = Requests.All();

    public void Visit()
    {
        Ask(Rpcs.Login, new() { ZorqId = Name, NickName = Name });
        string friend = ChatNames.Of(player);
        Ask(Rpcs.AddFriends, new() { FriendIds = { friend } });
        Ask(Rpcs.AgreedFriendApplication, new() { Friends = { friend } });
        Ask(Rpcs.GiftFriendHeart, new() { FriendIds = { friend } });
        foreach (int kind in (int[])[Send, Wish])
            Ask(Rpcs.AskForOrSendGift, new() { ToUserId = player, PackageId = Present, AskForOrSend = kind });
        foreach (string room in (string[])[ChatNames.World, ChatNames.Between(world.Players.Find(Name)!.Id, player)])
            Ask(Rpcs.SendMsg, new() { Msg = new() { RoomId = room, Content = """{"content":"hello"}""" } });
    }

    /// <summary>Lets the player lead the guild, or no longer, and asks to join it. The game learns of that when the player signs in again.</summary>
    public void TurnGuildOver()
    {
        Ask(Rpcs.QuitGuild, new());
        var call = Truth.Enter(world, world.Players.Find(player));
        if (call.Guilds.MineOrNone is not { } guild)
            return;

        var (me, wanted) = (call.Guilds.Me, call.Guilds.Me.Role == GuildRole.Leader ? GuildRole.Normal : GuildRole.Leader);
        if (guild.Members.Find(member => member.Role == wanted) is { } other)
            (me.Role, other.Role) = (other.Role, me.Role);
        guild.Entry = GuildApplyType.NOTIFY_JOIN;
        call.Save();
        Ask(Rpcs.UserGuildApply, new() { GuildId = guild.Id });
    }

    /// <summary>What is refused doesn't happen: some of it takes the player's consent, and some happens once a day.</summary>
    private void Ask<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request) where TRequest : IMessage<TRequest>, new() where TReply : IMessage<TReply>, new()
    {
        var call = Truth.Enter(world, world.Players.Find(Name));
        try
        {
            Answers[rpc.Name]!(call, Wire.Encode(request));
        }
        catch (RefusedException)
        {
            return;
        }

        call.Save();
        world.Players.Save(call.Player);
        call.Send(static () => { });
    }
}
