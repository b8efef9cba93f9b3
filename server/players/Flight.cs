namespace Server;

/// <summary>A game of tapping that a level has led to: what names it, until when it is open, and the most that it pays.</summary>
internal sealed record Flight(int Value, long End, int Gold, int Diamonds);
