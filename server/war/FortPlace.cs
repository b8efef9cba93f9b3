namespace Server;

/// <param name="Defence">How much stronger armies are behind its walls.</param>
/// <param name="Worth">Score for taking it.</param>
/// <param name="Gain">Score for each while that it is held.</param>
/// <param name="Room">How many armies fit in.</param>
internal sealed record FortPlace(int Id, FortKind Kind, double Defence, int Worth, int Gain, int Room);

/// <summary>The kinds of places on a map of the guild war, by their numbers in the table.</summary>
internal enum FortKind
{
    /// <summary>Where a side comes from; nobody can take it.</summary>
    Home = 1,
    Camp = 2,
    Tower = 3,
    Castle = 9,
}
