/*
 * Pins down how protocol messages look as bytes and what the decoder puts up with. Tables of hex
 * strings and messages drive the tests in both directions through Wire.Encode and Wire.Decode,
 * with Bytes and Hex converting the strings. A last test finds the message types by reflection,
 * fills each by means of its descriptor and sends it there and back, so new types are covered
 * without being listed.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Protocol.Tests;

public class WireTests
{
    /// <summary>
    /// A field that was set is written even when it holds 0 or empty text, while an unset one
    /// leaves no bytes. A negative int takes ten bytes. Lists repeat the tag for each number: 08
    /// 01, then 08 AC 02, where 44 + 2 * 128 = 300. Fields go out by number, whatever order they
    /// were set in.
    /// </summary>
    public static TheoryData<string, IMessage> Examples => new()
    {
        { "", new MessageHeaderResponse() },
        { "12 00", new MessageHeaderRequest { UserInfo = new() } },
        { "0A 00", new MessageHeaderRequest { Name = "" } },
        { "08 00", new MessageHeaderResponse { Error = 0 } },
        { "30 FF FF FF FF FF FF FF FF FF 01", new MessageHeaderInfo { ZoneId = -1 } },
        { "10 07", new MessageHeaderInfo { UserDevice = (EDeviceType)7 } },
        { "30 05 48 03 CA 05 01 63 D2 05 00 DA 05 00", new MessageHeaderInfo { Ext = "", Sign = "", ChannelId = "c", HotUpdateVersion = 3, ZoneId = 5 } },
        { "08 01 08 AC 02", new EquipedItemSeq { Seq = { 1, 300 } } },
        { "15 00 00 80 3F 1D 00 00 00 BF", new OwnedCardInfoHpMp { Hp = 1, Mp = -0.5f } },
        { "C8 03 00", new OwnedCardInfo { CanJoinGuildBoss = false } },
        { "08 05 10 8A DB 35 18 03 20 05", new StuffInfo { Id = 5, ItemId = 880010, Count = 3, Type = 5 } },
    };

    [Theory, MemberData(nameof(Examples))]
    public void A_message_has_one_form_on_the_wire(string bytes, IMessage message)
    {
        Assert.Equal(bytes, Hex(Wire.Encode(message)));
        // The table holds plain IMessage values, so the descriptor tells Decode which type to
        // build.
        Assert.Equal(message, Wire.Decode(message.Descriptor, Bytes(bytes)));
    }

    /// <summary>
    /// Forms that Encode does not produce but Decode must take. Pieces of one message are merged:
    /// ZoneId 3 from the second replaces 1, while UserId 2 from the first stays. Of a number sent
    /// twice the last counts. Fields that are unknown or of the wrong wire type are passed over.
    /// </summary>
    public static TheoryData<string, string, IMessage> Tolerated => new()
    {
        { "a packed list", "0A 03 01 AC 02", new EquipedItemSeq { Seq = { 1, 300 } } },
        { "another wire type", "0A 01 35 1A 01 74", new MessageHeaderResponse { RequestToken = "t" } },
        { "a message in two pieces", "12 04 30 01 38 02 12 02 30 03", new MessageHeaderRequest { UserInfo = new() { ZoneId = 3, UserId = 2 } } },
        { "a number sent twice", "08 01 08 02", new MessageHeaderResponse { Error = 2 } },
        { "an unknown field, inside too", "A0 06 01 12 05 30 01 A0 06 01", new MessageHeaderRequest { UserInfo = new() { ZoneId = 1 } } },
    };

    [Theory, MemberData(nameof(Tolerated))]
    public void Decoding_accepts_what_an_older_or_newer_peer_may_send(string what, string bytes, IMessage expected)
    {
        var message = Wire.Decode(expected.Descriptor, Bytes(bytes));
        Assert.True(expected.Equals(message), what);
        // Encoding again shows that nothing of the unusual form is carried along, such as bytes of
        // unknown fields.
        Assert.Equal(Hex(Wire.Encode(expected)), Hex(Wire.Encode(message)));
    }

    [Fact]
    public void A_field_that_was_never_set_reads_as_its_default()
    {
        Assert.Equal(UpdateNickNameErrorCode.UpdateNickName_NONE, new UpdateNickNameResponse().ErrorCode);
        Assert.Equal(QueryType.Buy, new BuyProductResult().QueryType);
        // The default is true, not the usual false, so a false has to be sent explicitly.
        Assert.True(new OwnedCardInfo().CanJoinGuildBoss);
        Assert.True(new OwnedCardInfoAfter().CanJoinGuildBoss);
        Assert.True(new OwnedShenShouInfo().CanJoinGuildBoss);
        Assert.Equal("", new PlayerInfo().NickName);
    }

    /// <summary>
    /// In turn: a length of 5 with one byte left, a length near the int limit, a length of -1, a
    /// number running past ten bytes, a tag of field 0, and the end of a group that was never
    /// begun.
    /// </summary>
    [Theory]
    [InlineData("0A 05 61")]
    [InlineData("12 FF FF FF FF 07 01")]
    [InlineData("12 FF FF FF FF FF FF FF FF FF 01")]
    [InlineData("0A FF FF FF FF FF FF FF FF FF FF FF 01")]
    [InlineData("00")]
    [InlineData("0C")]
    public void Bad_bytes_are_refused_by_the_name_of_the_message(string bytes)
    {
        var error = Assert.Throws<MalformedMessageException>(() => Wire.Decode<MessageHeaderRequest>(Bytes(bytes)));
        Assert.StartsWith("MessageHeaderRequest: ", error.Message);
    }

    [Fact]
    public void A_required_field_must_be_there_both_ways_however_deep()
    {
        const string missing = "FairBattleLevelEndRequest: Message missing required fields: levelEndRequest";
        Assert.Equal(missing, Assert.Throws<MalformedMessageException>(() => Wire.Encode(new FairBattleLevelEndRequest())).Message);
        Assert.Equal(missing, Assert.Throws<MalformedMessageException>(() => Wire.Decode<FairBattleLevelEndRequest>([])).Message);

        var deep = new ClientLogRequest { LogName = "start", ClientLogItems = { new ClientLogItem { Key = "k" } } };
        Assert.EndsWith("clientLogItems.value", Assert.Throws<MalformedMessageException>(() => Wire.Encode(deep)).Message);
        // ToByteArray goes past the check in Wire.Encode, which would refuse this message, and so
        // provides the incomplete bytes for Decode.
        Assert.Throws<MalformedMessageException>(() => Wire.Decode<ClientLogRequest>(deep.ToByteArray()));
    }

    [Fact]
    public void Every_message_comes_back_whole()
    {
        var types = typeof(Wire).Assembly.GetTypes().Where(type => typeof(IMessage).IsAssignableFrom(type)).ToList();
        // Without this the loop would pass even if the search found no types.
        Assert.NotEmpty(types);
        foreach (var type in types)
        {
            var message = Full(((IMessage)Activator.CreateInstance(type)!).Descriptor, []);
            Assert.Equal(message, Wire.Decode(message.Descriptor, Wire.Encode(message)));
        }
    }

    /// <summary>
    /// Builds a message with each field set, going down into nested ones. The set holds the types
    /// further up, and a field of such a type is left out, or a type that contains itself would
    /// never end. A type A with a field of type A gets one A inside, whose own field stays unset.
    /// </summary>
    private static IMessage Full(MessageDescriptor type, HashSet<MessageDescriptor> within)
    {
        var message = type.Parser.ParseFrom(ByteString.Empty);
        foreach (var field in type.Fields.InFieldNumberOrder())
        {
            if (field.FieldType == FieldType.Message && within.Contains(field.MessageType))
                continue;

            // A new set for each field, so what one branch adds does not keep its neighbours from
            // being filled.
            var value = Value(field, [.. within, type]);
            if (field.IsRepeated)
                ((IList)field.Accessor.GetValue(message)).Add(value);
            else
                field.Accessor.SetValue(message, value);
        }

        return message;
    }

    /// <summary>
    /// Values come from the field's number or name, so two fields that were mixed up would show:
    /// field 3 gives -3 as an int and 3.5 as a float. Negative and very large numbers need the
    /// longest forms, and the halves and quarters are exact in binary, so they compare equal
    /// afterwards.
    /// </summary>
    private static object Value(FieldDescriptor field, HashSet<MessageDescriptor> within) => field.FieldType switch
    {
        FieldType.Int32 => -field.FieldNumber,
        FieldType.Int64 => long.MaxValue - field.FieldNumber,
        FieldType.UInt64 => ulong.MaxValue - (ulong)field.FieldNumber,
        FieldType.Bool => true,
        FieldType.Float => field.FieldNumber + 0.5f,
        FieldType.Double => field.FieldNumber + 0.25,
        FieldType.String => field.Name,
        FieldType.Bytes => ByteString.CopyFromUtf8(field.Name),
        FieldType.Enum => Enum.ToObject(field.EnumType.ClrType, field.EnumType.Values[^1].Number),
        _ => Full(field.MessageType, within),
    };

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
    private static string Hex(byte[] bytes) => BitConverter.ToString(bytes).Replace('-', ' ');
}
