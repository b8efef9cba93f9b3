namespace Engine;

/// <summary>Awaits in engine time. They end with their owner: code after an await never runs for a destroyed node.</summary>
public static class Wait
{
    public static Task Real(double seconds, Node? owner = null)
    {
        var delay = new Delay(owner);
        Loop.Current.After(seconds, delay);
        return delay.Task;
    }

    public static Task Frame(Node? owner = null) => Real(0, owner);

    /// <summary>Asks every 50 ms until the answer is yes.</summary>
    public static async Task Until(Func<bool> condition, Node? owner = null)
    {
        while (!condition())
            await Real(0.05, owner);
    }
}
