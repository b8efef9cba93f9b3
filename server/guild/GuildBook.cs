/*
 * Reads guilds from their stored JSON when a request asks for them and holds them until it ends.
 * Lookups hand out the object that is already in _read, so whatever one request does to a guild
 * happens to the same instance. Save serializes each of them again and writes those whose text
 * differs from what was read, so nothing has to be marked as changed.
 */
using System.Text.Json;

namespace Server;

/// <summary>The guilds that a request needs. Those that it has changed are kept when it succeeds.</summary>
internal sealed class GuildBook(Call call)
{
    private readonly Dictionary<int, (Guild Guild, string Text)> _read = [];

    /// <summary>The asking player's guild, or a refusal.</summary>
    public Guild Mine => MineOrNone ?? throw new RefusedException(ErrorCode.GUILD_MEMBER_NOT_EXIST);

    public Guild? MineOrNone => Of(call.Player);

    /// <summary>The asking player as a member.</summary>
    public Member Me => Mine.Member(call.Player.Id)!;

    public Guild? Of(Player player) => player.Guild == 0 ? null : Find(player.Guild);

    public Guild? Find(int id) => _read.TryGetValue(id, out var known) ? known.Guild
        : call.World.Players.GuildText(id) is { } text ? Read(id, text) : null;

    public List<Guild> All() =>
        [.. call.World.Players.GuildTexts().Select(row => _read.TryGetValue(row.Id, out var known) ? known.Guild : Read(row.Id, row.Text)).OfType<Guild>()];

    public void Add(Guild guild)
    {
        guild.Id = call.World.Players.AddGuild(guild.Name);
        _read[guild.Id] = (guild, "");
    }

    public void Remove(Guild guild)
    {
        // Taken out here too, or a later Save could write the removed guild again.
        _read.Remove(guild.Id);
        call.Wars.Forget(guild.Id);
        call.World.Players.RemoveGuild(guild.Id);
        call.World.Players.ForgetLines(ChatNames.Guild(guild.Id));
    }

    public void Save()
    {
        foreach (var (id, (guild, text)) in _read)
        {
            if (JsonSerializer.Serialize(guild) is var now && now != text)
                call.World.Players.Save(id, guild.Name, now);
        }
    }

    private Guild? Read(int id, string text)
    {
        if (call.World.Players.Open($"guild {id}", () => JsonSerializer.Deserialize<Guild>(text)) is not { } guild)
            return null;

        guild.Id = id;
        GuildLife.Translate(call, guild);
        // The text kept is the one from before Translate, so whatever that changes is saved as
        // well.
        _read[id] = (guild, text);
        return guild;
    }
}
