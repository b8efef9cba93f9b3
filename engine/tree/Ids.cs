namespace Engine;

/// <summary>Numbers that tell living nodes and components apart.</summary>
internal static class Ids
{
    private static int _last;

    public static int Next() => Interlocked.Increment(ref _last);
}
