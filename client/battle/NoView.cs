namespace Client.Battle;

/// <summary>Nobody watches: every question is answered at once.</summary>
public sealed class NoView : IBattleView;
