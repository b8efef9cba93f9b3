/*
 * Checks how the net cache gathers small requests into fewer ones. Push hands it a request
 * together with a callback that notes in _sent, as short text, what finally goes out. The
 * constructor sets up the global game, item table and stacks anew for each test, and the tests
 * then push, flush or reset the cache and compare the texts.
 */
using Google.Protobuf;

namespace Client.Tests.Net;

public class CacheTests
{
    private const int Potions = 1;
    private const int BigPotions = 2;
    private const int Equipment = 3;

    private readonly Loop _loop = new();
    private readonly NManagerNetCache _cache = NGlobal.MNetCache = new();
    private readonly List<string> _sent = [];

    public CacheTests()
    {
        NGlobal.MGame = new();
        // Items 10 and 11 have the same type and differ in their id alone, while 12 is of another
        // type.
        NGlobal.SysItemInfoList = GameData.Table<NSysItemInfoList>("ID@TYPE@COMSUME_TYPE\n10@5@1\n11@5@1\n12@1@0\n");
        NGlobal.MGame.StuffInfoPackage.SetData(new List<StuffInfo>
        {
            new() { Id = Potions, ItemId = 10 }, new() { Id = BigPotions, ItemId = 11 }, new() { Id = Equipment, ItemId = 12 },
        });
    }

    /// <summary>
    /// The taps go to heroes 7, 8 and 7. On one stack they add up to 7x2 8x1; another stack in
    /// between, even of the same type, splits them into three requests in the order of the taps.
    /// </summary>
    [Theory]
    [InlineData(new[] { Potions, Potions, Potions }, "1: 7x2 8x1")]
    [InlineData(new[] { Potions, BigPotions, Potions }, "1: 7x1 | 2: 8x1 | 1: 7x1")]
    [InlineData(new[] { Potions, Equipment, Potions }, "1: 7x1 | 3: 8x1 | 1: 7x1")]
    public void Taps_on_the_same_potion_become_one_request(int[] stacks, string sent)
    {
        foreach (var (stack, hero) in stacks.Zip([7, 8, 7]))
            Push(Rpcs.UseConsumeItem.Name, new UseConsumeItemRequest { PlayerItemId = stack, ConsumeItemCounts = { new ConsumeItemCount { PlayerActorId = hero, Count = 1 } } });
        _cache.SendCache();
        // The second call must find nothing left, or requests would show up twice.
        _cache.SendCache();
        Assert.Equal(sent, string.Join(" | ", _sent));
    }

    [Fact]
    public void Raised_skills_wait_until_no_points_are_left()
    {
        NGlobal.MGame.syncSkill = new() { SkillPoint = 2 };
        Push(Rpcs.SkillUp.Name, new SkillUpRequest { PlayerActorId = 7, SkillIndex = { 1, 2 }, Count = { 1, 1 } });
        Assert.Empty(_sent);
        NGlobal.MGame.syncSkill = new() { SkillPoint = 0 };
        // No flush is needed: with no points left, this push sends everything. Skill 2 was raised
        // by 1 and then by 3, hence 2x4.
        Push(Rpcs.SkillUp.Name, new SkillUpRequest { PlayerActorId = 7, SkillIndex = { 2 }, Count = { 3 } });
        Assert.Equal(["7: 1x1 2x4"], _sent);
    }

    [Fact]
    public void Nothing_is_sent_for_a_player_who_has_left()
    {
        Push(Rpcs.UseConsumeItem.Name, new UseConsumeItemRequest { PlayerItemId = Potions });
        // Forgets what is still waiting, so the flush after it has nothing to send.
        _cache.ReInit();
        _cache.SendCache();
        Assert.Empty(_sent);
    }

    /// <summary>
    /// The text is made when the cache sends, not when it is filled, so it shows the merged counts.
    /// </summary>
    private void Push(string name, IMessage message) => _cache.PushCache(name, message, (request, _) => _sent.Add(request switch
    {
        UseConsumeItemRequest use => $"{use.PlayerItemId}: {string.Join(' ', use.ConsumeItemCounts.Select(c => $"{c.PlayerActorId}x{c.Count}"))}",
        SkillUpRequest raise => $"{raise.PlayerActorId}: {string.Join(' ', raise.SkillIndex.Zip(raise.Count, (index, count) => $"{index}x{count}"))}",
        _ => name,
    }));
}
