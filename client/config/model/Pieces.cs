namespace Client.Config;

/// <summary>What becomes of the odd pieces of a list in a cell.</summary>
public enum Pieces
{
    /// <summary>Empty pieces are left out; any other must be readable.</summary>
    SkipEmpty,

    /// <summary>Every piece must be readable, so a doubled separator is a fault.</summary>
    Strict,

    /// <summary>The same, but one separator may follow the last piece.</summary>
    StrictWithEnd,

    /// <summary>Whatever can't be read is 0.</summary>
    BadIsZero,

    /// <summary>Whatever can't be read is left out.</summary>
    SkipBad,

    /// <summary>The same, and 0 is left out too.</summary>
    SkipZero,
}
