/*
 * Lets a guild member send a red packet and others open shares of it for diamonds. Send pays with
 * an item or with diamonds and calls Put, which stores the packet in the guild's list. Open looks
 * it up through Packets, checks it and calls Take, which draws a share and books it on the packet
 * and on the member. Put and Take neither charge nor pay a player, so whoever calls them must see
 * to that.
 */
namespace Server;

/// <summary>Red packets: diamonds of one member for the first who open them.</summary>
internal static class GuildPacketRequests
{
    private const int Kept = 20;
    /// <summary>
    /// These go to the client as FailCode, so the numbers can't be changed on the server alone.
    /// </summary>
    private const int AlreadyTaken = 1, Empty = 2;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetOneGuildAllRedPacket, (call, _) => new GetOneGuildAllRedPacketResponse
        {
            Info = { Packets(call).Select(Record) },
            TotalGainRedPacketDiamondInTheGuild = call.Guilds.Me.PacketDiamonds,
        });
        table.Add(Rpcs.SendGuildRedPacket, Send);
        table.Add(Rpcs.GainGuildRedPacket, Open);
        // The place counts from 0, so 1 is added. Equal sums still get places of their own, in the
        // order of the member list: 30, 30 and 10 become 1, 2 and 3.
        table.Add(Rpcs.ShowGuildRedPackageRanking, (call, _) => new ShowGuildRedPackageRankingResponse
        {
            RedPackageMemberInfo =
            {
                call.Guilds.Mine.Members.Where(member => member.PacketDiamonds > 0).OrderByDescending(member => member.PacketDiamonds)
                    .Select((member, place) => (member, place, face: call.FaceOf(member)))
                    .Select(row => new RedPackageMemberInfo { Ranking = row.place + 1, Diamond = row.member.PacketDiamonds, PlayerName = row.face.Name, Lv = row.face.Level }),
            },
        });
    }

    public static void Put(Guild guild, Row kind, long sender, string name, long now)
    {
        // The newest packet stands first, and the trimming below relies on that. LastPacket is
        // raised before it is used, so it holds the number of the newest packet, which Admit
        // copies for a new member: one who joins at 7 sees players' packets from 8 on.
        guild.Packets.Insert(0, new RedPacket
        {
            Id = ++guild.LastPacket,
            Sender = sender,
            Name = name,
            Item = kind.Number("ITEM_ID"),
            Type = kind.Number("TYPE"),
            Sent = now,
            Diamonds = kind.Number("TOTAL_DIAMOND"),
            Shares = kind.Number("TOTAL_COUNT"),
        });
        // The 21st packet pushes the oldest to index 20, where it is dropped. One call adds one
        // packet, so one removal is enough.
        if (guild.Packets.Count > Kept)
            guild.Packets.RemoveAt(Kept);
        guild.Tell(now, GuildLogType.SendRedBox, name);
    }

    public static int Take(RedPacket packet, Member member, string name, int level, Random dice)
    {
        // The draw happens before the new share is in Taken. Nothing here checks that a share is
        // left or that the member has had none yet; Open does both before it calls.
        var diamonds = packet.Draw(dice);
        packet.Taken.Add(new PacketShare(member.Id, name, level, diamonds));
        member.PacketDiamonds += diamonds;
        return diamonds;
    }

    /// <summary>A packet takes its thing from the bag; whoever has none pays for it.</summary>
    private static SendGuildRedPacketResponse Send(Call call, SendGuildRedPacketRequest request)
    {
        // An unknown item is refused before anything is taken or paid.
        var kind = call.Rules.RedPackets.FirstOrDefault(row => row.Number("ITEM_ID") == request.ItemId) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);
        if (call.Player.Count(request.ItemId) > 0)
            call.Player.Take(request.ItemId, 1);
        else
            call.Player.PayDiamonds(kind.Number("BUY_RMB"));

        Put(call.Guilds.Mine, kind, call.Player.Id, call.Player.Name, call.Now);
        // This must come before MyActivity is read for the response, or the client would see the
        // old score.
        call.Guilds.Me.Today.Donations += kind.Number("GAIN_GUILD_ACTIVE");
        // Made into a list because it is used twice, once to give and once to show.
        var thanks = Awards.Of(kind.Numbers("SENDER_GAIN_REWARDS")).ToList();
        call.Give(thanks);
        return new SendGuildRedPacketResponse { CommonRes = call.Gains(), MyActive = call.MyActivity(), ShowRewards = thanks.Shown() };
    }

    private static GainGuildRedPacketResponse Open(Call call, GainGuildRedPacketRequest request)
    {
        var me = call.Guilds.Me;
        var packet = Packets(call).FirstOrDefault(packet => packet.Id == request.Id);
        // A packet that Packets hides from this member gets the same answer as one that is used
        // up. This check comes first, so a member who has already opened a packet hears Empty, not
        // AlreadyTaken, once its last share is gone.
        if (packet == null || packet.Taken.Count >= packet.Shares)
            return new GainGuildRedPacketResponse { IsSuccess = false, FailCode = Empty };
        if (packet.Taken.Exists(share => share.Member == me.Id))
            return new GainGuildRedPacketResponse { IsSuccess = false, FailCode = AlreadyTaken };

        // Take has already booked the share when the award is built, so Takers below lists this
        // member too, and the total includes the new diamonds.
        var award = new Award(CommonAwardType.RMB, 0, Take(packet, me, call.Player.Name, call.Player.Level, call.World.Dice));
        call.Give([award]);
        return new GainGuildRedPacketResponse
        {
            IsSuccess = true,
            CommonRes = call.Gains(),
            ShowRewards = Awards.Shown([award]),
            Log = Takers(packet),
            TotalGainRedPacketDiamondInTheGuild = me.PacketDiamonds,
        };
    }

    /// <summary>What players give is for those who were in the guild by then, or passers-by would take it all.</summary>
    private static IEnumerable<RedPacket> Packets(Call call) =>
        call.Guilds.Mine.Packets.Where(packet => packet.Id > call.Guilds.Me.PacketBefore || Townsfolk.Has(packet.Sender));

    private static RedPacketInfo Record(RedPacket packet) => new()
    {
        Id = packet.Id,
        SenderUserId = packet.Sender,
        SenderNickName = packet.Name,
        Type = packet.Type,
        TotalDiamond = packet.Diamonds,
        TotalPacketCount = packet.Shares,
        UsedCount = packet.Taken.Count,
        SendTime = (int)packet.Sent,
        GainLog = Takers(packet),
        ItemId = packet.Item,
    };

    /// <summary>
    /// Name and level come from the share, as they were when the packet was opened, not as they are
    /// now.
    /// </summary>
    private static RedPackageGainLog Takers(RedPacket packet) => new()
    {
        OneLog =
        {
            packet.Taken.Select(share => new RedPackageOneGainLog
            {
                UserId = share.Member, NickName = share.Name, PlayerLv = share.Level, GainDiamondCount = share.Diamonds,
            }),
        },
    };
}
