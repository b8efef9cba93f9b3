namespace Client.BattleView;

/// <summary>The opposing team in battles between players.</summary>
public sealed class NUIPVPBlood : TeamPanel;
