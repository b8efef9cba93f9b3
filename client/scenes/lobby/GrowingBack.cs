using System.Collections;

namespace Client.Scene;

/// <summary>Lets points grow back by the clock, without asking the server.</summary>
internal static class GrowingBack
{
    private const float LookEvery = 1;
    private const float RestingLook = 5;

    /// <param name="read">The points as they were last stored, the most there can be, and how many the clock says there are.</param>
    public static IEnumerator Watch(Func<(int Points, int Most, int Now)> read, Action<int> store)
    {
        while (true)
        {
            var (points, most, now) = read();
            if (points >= most)
                yield return RestingLook;
            else if (points == now)
                yield return LookEvery;
            else
                store(now);
        }
    }
}
