namespace Protocol;

/// <summary>The modes in which heroes keep health and charge from battle to battle, by the place of each in a hero's list of what is left.</summary>
public static class KeptHealth
{
    public const int Tower = 0, Road = 1, Cloister = 2;

    /// <summary>How many such modes there are.</summary>
    public const int Modes = 3;
}
