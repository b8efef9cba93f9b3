/*
 * Turns the JSON text of a chat message or player card into a ContentMsg. Read parses the text and
 * runs a reader over its values, and turns the expected errors into null, so the readers simply
 * throw when something is wrong. Heroes and beast are JSON texts inside the message; Part sends
 * them through Read again, which keeps their errors from reaching the message.
 */
using System.Globalization;
using System.Text.Json;

namespace Client.Features;

/// <summary>The values of a message's JSON text. Most are texts, but some servers write numbers as numbers.</summary>
internal sealed class ChatBody(string json)
{
    /// <summary>
    /// A text of just null gives an empty dictionary, and the first required key then fails.
    /// </summary>
    private readonly Dictionary<string, JsonElement> _values = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json) ?? [];

    /// <summary>Reads a message, or a player's card; null if it isn't one.</summary>
    public static ContentMsg? Read(string json) => Read(json, static body => body.Message());

    /// <summary>Null if the text lacks what is read, or holds something else in its place.</summary>
    public static T? Read<T>(string json, Func<ChatBody, T> read) where T : class
    {
        try
        {
            // Parsing happens in the constructor, so it must stay inside the try. The reader has
            // to finish its work before it returns: a lazy sequence would throw later, outside.
            return read(new(json));
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or FormatException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>
    /// Gives 12 for both "12" and 12, and an object as its JSON text, so Part can read it either
    /// way.
    /// </summary>
    public string Text(string key) => _values[key].ToString();

    private string Text(string key, string absent) => _values.TryGetValue(key, out var value) ? value.ToString() : absent;

    private int Number(string key) => int.Parse(Text(key), CultureInfo.InvariantCulture);

    /// <summary>
    /// The default stands in for a missing key alone; a key with an empty text still fails in
    /// Parse.
    /// </summary>
    private int Number(string key, int absent) => _values.ContainsKey(key) ? Number(key) : absent;

    /// <summary>
    /// Keys read without a default are required: no userId, no message. The room, its kind and the
    /// time aren't read here, and the msgType of the text goes to originMsgType.
    /// </summary>
    private ContentMsg Message() => new()
    {
        content = Text("content", ""),
        userId = long.Parse(Text("userId"), CultureInfo.InvariantCulture),
        userLevel = Number("userLevel"),
        userName = Text("userName"),
        vipLevel = Number("vipLevel"),
        allFightingNum = Number("allFightingNum"),
        guildId = Number("guildId", 0),
        guildName = Text("guildName", ""),
        zoneId = Number("zoneId"),
        icon = Text("icon"),
        iconkuang = Text("iconKuang"),
        lastLogoutTime = long.Parse(Text("lastLogoutTime", "0"), CultureInfo.InvariantCulture),
        originMsgType = Number("msgType", (int)JqChatType.JqChatType_WORLD),
        actorList = Part("max_fight_actor", Heroes),
        shenshouInfo = Part("max_fight_shenshou", Beast),
        relationship = Number("relationship", 0),
        isGiftHeart = bool.Parse(Text("isGiftHeart", bool.FalseString)),
        isReceiveHeart = bool.Parse(Text("isReceiveHeart", bool.TrueString)),
    };

    /// <summary>What is wrong with a part leaves only that part empty.</summary>
    private List<T> Part<T>(string key, Func<ChatBody, List<T>> read) =>
        Text(key, "") is { Length: > 0 } json ? Read(json, read) ?? [] : [];

    private static List<MaxFightShenshou> Beast(ChatBody beast) =>
        [new(beast.Number("shenshouId"), beast.Number("shenshouLevel"), beast.Number("shenshouStar"), beast.Number("shenshouQuality"))];

    /// <summary>
    /// Empty places are skipped, but one broken hero empties the whole list, since its error ends
    /// the reading in Part.
    /// </summary>
    private static List<MaxFightActor> Heroes(ChatBody heroes) =>
        [.. from place in (string[])["Actor1", "Actor2", "Actor3", "Actor4"]
            let json = heroes.Text(place, "")
            where json.Length > 0
            let hero = new ChatBody(json)
            select new MaxFightActor(hero.Number("actorId"), hero.Number("actorLevel"), hero.Number("actorStar"), hero.Number("actorQuality"))];
}
