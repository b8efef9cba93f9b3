namespace Server;

/// <summary>The weeks in which a player has goals of his own, as the table of their goals numbers them.</summary>
internal enum GoalWeekKind
{
    None,
    First,
    Second,
    Comeback,
}
