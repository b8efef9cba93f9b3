using System.Globalization;

namespace Server;

/// <summary>Gives more diamonds than it takes. Each draw costs more than the one before, and each can be had once.</summary>
internal static class LuckyCatGame
{
    private const int WinnersTold = 8;

    public static SyncEventItem State(Call call, CalendarEvent e)
    {
        var state = EventMessages.OfThings(call, e);
        state.Messages = new() { NameAndCount = { Winners(call, e) } };
        return state;
    }

    /// <summary>High gains are rarer than low ones.</summary>
    public static void Draw(Call call, CalendarEvent e, EventStep step)
    {
        if (e.Steps.TakeWhile(earlier => earlier != step).Any(earlier => !call.RunOf(e).Taken.ContainsKey(earlier.Id)))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"draw {step.Id} before its turn");

        call.Pay(step.Price);
        call.Player.Diamonds += Gain(step, call.World.Dice);
    }

    /// <summary>The server's people play as well. Others have won in each hour.</summary>
    private static IEnumerable<string> Winners(Call call, CalendarEvent e)
    {
        var dice = new Random((int)(call.Now / 3600));
        return call.People.OrderBy(_ => dice.Next()).Take(WinnersTold).ToArray()
            .Select(name => string.Create(CultureInfo.InvariantCulture, $"{name},{Gain(e.Steps[dice.Next(e.Steps.Length)], dice)}"));
    }

    private static int Gain(EventStep step, Random dice)
    {
        int price = step.Price.First().Count, most = step.Gain.First().Count;
        double luck = dice.NextDouble();
        return price + 1 + (int)((most - price) * luck * luck);
    }
}
