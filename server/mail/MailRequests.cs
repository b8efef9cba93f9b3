/*
 * Keeps the players' mailboxes: it lists letters, marks them read, hands out their gifts and lets
 * the rest of the server write new ones. A letter with a title carries its own text, while one
 * without points to a row of the mail table. The Write overloads and TellOfGoingBack end in the
 * Write that takes a player and a letter, which numbers, dates and stores it. Listing, accepting
 * and clearing out ask Gifts what a letter holds.
 */
namespace Server;

/// <summary>The texts and gifts of most mails lie in the game data; the mailbox only says which have come.</summary>
internal static class MailRequests
{
    /// <summary>The letter to everybody after a damaged file of players was replaced by its copy.</summary>
    public const int GoneBack = 44;

    /// <summary>Letters without gifts are only read, never taken out.</summary>
    private const int MostWithoutGifts = 50;

    /// <summary>As many as a letter shows: amounts in one row, things in another.</summary>
    private const int MostAmounts = 4, MostThings = 5;

    public static void Add(RequestTable table)
    {
        // The title decides which of the two lists a letter goes to. Gifts that Rules.Lack objects
        // to are hidden here by the same test that makes Accept hold them back.
        table.Add(Rpcs.ShowMail, (call, _) => new ShowMailResponse
        {
            MailContent =
            {
                call.Player.Letters.Where(letter => letter.Title != null).Select(letter => new MailContent
                {
                    Id = letter.Id,
                    Title = letter.Title,
                    Content = letter.Content,
                    SenderName = letter.Sender,
                    CreateTimeSecond = (int)letter.Written,
                    IsRead = letter.Read ? 1 : 0,
                }),
            },
            StaticMailContent =
            {
                call.Player.Letters.Where(letter => letter.Title == null).Select(letter => new StaticMailContent
                {
                    Id = letter.Id,
                    MailId = letter.Text,
                    MailAttachment = Attachment(Gifts(call, letter).Where(gift => call.Rules.Lack(gift) == null)),
                    CreateTimeSecond = (int)letter.Written,
                    IsRead = letter.Read ? 1 : 0,
                }),
            },
        });
        table.Add(Rpcs.LookMail, (call, request) =>
        {
            // An id that isn't in the mailbox marks nothing, and the answer is the same.
            foreach (var letter in call.Player.Letters.Where(letter => letter.Id == request.Id))
                letter.Read = true;
            return new LookMailResponse();
        });
        table.Add(Rpcs.AcceptMail, Accept);
    }

    /// <summary>
    /// Gifts stays null in such a letter, so they are looked up in the mail table whenever they are
    /// needed.
    /// </summary>
    public static void Write(this Call call, int text) => call.Write(call.Player, new Letter { Text = text });

    /// <summary>Sends gifts in as many letters as it takes, or none.</summary>
    public static void Write(this Call call, int text, IEnumerable<Award> gifts)
    {
        // Gifts of the same type and id are added up first, so 2 and 3 of one item take a single
        // place as 5.
        var sums = gifts.GroupBy(
            static gift => (gift.Type, gift.Id), static (kind, some) => new Award(kind.Type, kind.Id, some.Sum(static gift => gift.Count))).ToLookup(IsThing);
        var (amounts, things) = (sums[false].Chunk(MostAmounts).ToArray(), sums[true].Chunk(MostThings).ToArray());
        // Nine amounts and six things make rows of 4, 4, 1 and 5, 1, hence three letters: 4 with
        // 5, 4 with 1, and 1 alone. Without gifts there are no rows and no letter.
        for (int i = 0; i < Math.Max(amounts.Length, things.Length); i++)
            call.Write(call.Player, new Letter { Text = text, Gifts = [.. amounts.ElementAtOrDefault(i) ?? [], .. things.ElementAtOrDefault(i) ?? []] });
    }

    /// <summary>Everybody learns why the last things that they did are gone.</summary>
    public static void TellOfGoingBack(Call call)
    {
        foreach (var player in call.World.Players.Search("", int.MaxValue))
            call.Write(player, new Letter { Text = GoneBack });
    }

    public static void Write(this Call call, Player player, Letter letter)
    {
        // The number only goes up, so the id of a removed letter isn't used again for this player.
        letter.Id = ++player.LastLetter;
        letter.Written = call.Now;
        player.Letters.Add(letter);
        // Only letters without gifts count towards the limit, so unclaimed gifts are never pushed
        // out. Letters are added at the end, which makes plain[0] the oldest: the 51st plain
        // letter drives out the first.
        if (player.Letters.Count > MostWithoutGifts && player.Letters.Where(one => !Gifts(call, one).Any()).ToArray() is { Length: > MostWithoutGifts } plain)
            player.Letters.Remove(plain[0]);
        player.HasNewMail = true;
        if (call.IsLoggedIn && player == call.Player)
            return;

        // Whoever asks for nothing just now wouldn't hear of it.
        call.World.Players.Save(player);
        call.Tell(Pushes.SocketSyncPointPush, new() { SyncPoint = player.News() }, player.Id);
    }

    private static AcceptMailResponse Accept(Call call, AcceptMailRequest request)
    {
        // The array is needed because the loop removes letters from the list that this query
        // reads.
        var accepted = call.Player.Letters.Where(letter => request.Id.Contains(letter.Id)).ToArray();
        foreach (var letter in accepted)
        {
            // The lookup is filled at once, before letter.Gifts is replaced below. From then on
            // the letter has a list of its own and the table isn't asked again, so what was given
            // can't be taken twice.
            var gifts = Gifts(call, letter).ToLookup(gift => call.Rules.Lack(gift) == null);
            call.Give(gifts[true]);
            // What the tables don't know now stays in the letter.
            letter.Gifts = [.. gifts[false]];
            if (letter.Gifts.Count == 0)
                call.Player.Letters.Remove(letter);
        }

        var gains = call.Gains();
        return new AcceptMailResponse
        {
            PlayerInfo = gains.PlayerInfo, OwnedStuffInfo = { gains.OwnedStuffInfo }, OwnedCardInfo = { gains.OwnedCardInfo }, ShowNewCard = { gains.ShowNewCard },
            SyncHeart = call.Hearts(),
        };
    }

    /// <summary>
    /// A list of its own wins, even an empty one. Only a letter with neither list nor title falls
    /// back on its row in the table.
    /// </summary>
    private static IEnumerable<Award> Gifts(Call call, Letter letter) =>
        letter.Gifts ?? (letter.Title == null ? GiftsOf(call.Rules.Mails[letter.Text]) : []);

    private static IEnumerable<Award> GiftsOf(Row mail) => Awards.Of(mail).Concat(Awards.Of(mail.Numbers("CURRENCY")));

    private static bool IsThing(Award gift) => gift.Type is CommonAwardType.ITEM or CommonAwardType.ACTOR;

    private static MailAttachment Attachment(IEnumerable<Award> gifts)
    {
        // Amounts become text such as "2,500;" for 500 of type 2, without their id. Things keep
        // type, id and count.
        var things = gifts.ToLookup(IsThing);
        return new MailAttachment
        {
            Currency = string.Concat(things[false].Select(gift => $"{(int)gift.Type},{gift.Count};")),
            MailAttachmentItem = { things[true].Select(gift => new MailAttachmentItem { ItemType = (int)gift.Type, ItemId = gift.Id, ItemCount = gift.Count }) },
        };
    }
}
