namespace Client.Battle;

/// <summary>What a battle's flow can wait for besides a time.</summary>
public static class Flow
{
    /// <summary>Until nothing pending can change the battle any more.</summary>
    public static readonly object Quiet = new();

    /// <summary>Until a condition holds, asked once a step.</summary>
    public static Func<bool> Until(Func<bool> condition) => condition;
}
