using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>
/// Tells which fights can be watched again. A record has little more than the launches; the rest is reckoned anew, so it only shows how
/// a fight went while battles go by the same tables and the same version of the game.
/// </summary>
internal static class Replays
{
    public const string Rules = "rules of battles";

    private static readonly string[] Tables =
    [
        "NParameterInfos", "NHeroInfos", "NShenShouInfos", "NMonsterInfos", "NSummonInfos", "NPropInfos", "NMoveInfos", "NSkillInfos", "NSkillRankInfos",
        "NFSkillInfos", "NASkillInfos", "NPSkillInfos", "NBoltInfos", "NRingInfos", "NBuffInfos",
    ];

    /// <summary>Since when they go by those of today, in seconds since 1970.</summary>
    public static long Since(ContentPack content, PlayerStore players, TimeProvider clock)
    {
        string texts = string.Concat(Tables.SelectMany(name => Table.Lines(content, name)));
        byte[] today = SHA256.HashData(Encoding.UTF8.GetBytes(GameVersion.Current + texts));
        if (players.Shared(Rules) is { } kept && kept.AsSpan(sizeof(long)).SequenceEqual(today))
            return BitConverter.ToInt64(kept);

        long now = clock.GetUtcNow().ToUnixTimeSeconds();
        players.Share(Rules, [.. BitConverter.GetBytes(now), .. today]);
        return now;
    }
}
