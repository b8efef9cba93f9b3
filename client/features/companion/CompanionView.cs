namespace Client.Features;

/// <summary>A battle that nobody watches.</summary>
internal sealed class CompanionView(Action ended) : IBattleView
{
    public void ShowResult(LevelEndData? result) => ended();
}
