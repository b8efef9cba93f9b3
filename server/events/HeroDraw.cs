namespace Server;

/// <summary>A draw for one hero. Each draw scores, and whoever scores most gets most in the end.</summary>
/// <param name="Score">What a single draw scores.</param>
/// <param name="Ranks">What each rank is given, the first one first.</param>
internal sealed record HeroDraw(int Hero, int Single, int Ten, int Score, Prize[] Prizes, HeroDrawRank[] Ranks);

/// <param name="To">The last place that it is for.</param>
internal sealed record HeroDrawRank(int To, Award[] Gain);
