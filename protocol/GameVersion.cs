namespace Protocol;

/// <summary>
/// The version of game and server. They go together if its first two numbers are the same: the server's scripts and templates need a
/// game that has what they use, and a game its answers. A test tells when the second one has to rise. The third one rises
/// when battles go another way, since what was recorded before then can't be watched any more.
/// </summary>
public static class GameVersion
{
    public const string Current = "1.5.0";

    /// <summary>What two versions are compared by. The first games and servers don't tell theirs.</summary>
    public static Version Of(string? version) => Version.TryParse(version, out var its) ? new(its.Major, its.Minor) : new(1, 1);
}
