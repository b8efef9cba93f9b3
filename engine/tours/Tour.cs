using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Uses the program as a person would: looks for things on the screen, touches them and types. Steps, one a line:
/// <c>wait NODE SECONDS</c>, <c>gone NODE SECONDS</c>, <c>tap NODE</c>, <c>try NODE</c> for a tap
/// on what only chance brings, <c>drag X,Y X,Y SECONDS</c>,
/// <c>drag NODE DX,DY SECONDS</c>, <c>pull X,Y X,Y SECONDS</c> and <c>release</c> for a drag with something in between,
/// <c>type TEXT</c>, <c>key NAME</c>, <c>pause SECONDS</c>, <c>text NODE TEXT</c>, <c>shot NAME</c>.
/// What has spaces stands in quotes.
/// X counts from the left and Y from below, on a screen of 640 by 960. Taps, drags and pictures wait by themselves until nothing
/// moves any more; a pause is for what comes by itself, such as the next turn of a battle.
/// </summary>
/// <param name="shot">Saves a picture under a name and ends when that is done.</param>
/// <param name="rests">Nothing is on its way in or out.</param>
public sealed class Tour(string file, IEnumerable<string> lines, Func<string, Task> shot, Func<bool> rests)
{
    /// <summary>What a step looks for may still be on its way in.</summary>
    private const double Patience = 3;

    /// <summary>Some things never rest.</summary>
    private const double LongestMove = 3;

    /// <summary>A tip is to be seen before it goes.</summary>
    private const double LongestPose = 1;

    /// <summary>What a touch leads to may begin a little later.</summary>
    private const int QuietFrames = 3;

    private const double TapSeconds = 0.08;
    private const int MostTaps = 3;

    private readonly List<TourStep> _steps = TourStep.Read(file, lines);

    /// <summary>Ends with the last step, or throws a <see cref="TourFault"/> that names the one that failed.</summary>
    public async Task Play()
    {
        foreach (var step in _steps)
        {
            try
            {
                await Take(step.Words);
            }
            catch (Exception e) when (e is TourFault or FormatException or ArgumentException)
            {
                throw step.Fault(e.Message);
            }
        }
    }

    /// <summary>Looks for a node, and then where it has come to rest.</summary>
    private async Task<Vector2> Touch(string node)
    {
        await Reach(node);
        await Settle();
        return await Reach(node);
    }

    private static async Task<Vector2> Reach(string node, double seconds = Patience)
    {
        Sight seen = default;
        await Until(() => (seen = Sight.Of(node)).Place != null, seconds, () => seen.Hindrance!);
        return seen.Place!.Value;
    }

    private static async Task Until(Func<bool> condition, double seconds, Func<string> fault)
    {
        double end = Time.Unscaled + seconds;
        while (!condition())
        {
            if (Time.Unscaled >= end)
                throw new TourFault(fault());
            await Wait.Frame();
        }
    }

    private static async Task Drag(Vector2 from, Vector2 to, double seconds)
    {
        await Pull(from, to, seconds);
        await Release();
    }

    private static async Task Pull(Vector2 from, Vector2 to, double seconds)
    {
        Touches.Press(0, from);
        await Wait.Frame();
        double start = Time.Unscaled;
        for (double part = 0; part < 1;)
        {
            await Wait.Frame();
            part = seconds <= 0 ? 1 : Math.Min(1, (Time.Unscaled - start) / seconds);
            Touches.Move(0, Vector2.Lerp(from, to, (float)part));
        }

        await Wait.Frame();
    }

    private static async Task Release()
    {
        Touches.Release(0);
        await Wait.Frame();
    }

    private static async Task Press(Key key)
    {
        Keys.Press(key);
        await Wait.Frame();
        Keys.Release(key);
        await Wait.Frame();
    }

    private static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);

    private static bool IsPlace(string word, out Vector2 place)
    {
        place = default;
        var parts = word.Split(',');
        if (parts.Length != 2 || !float.TryParse(parts[0], CultureInfo.InvariantCulture, out float x) || !float.TryParse(parts[1], CultureInfo.InvariantCulture, out float y))
            return false;

        place = new(x, y);
        return true;
    }

    private static Vector2 Place(string word) =>
        IsPlace(word, out var place) ? place : throw new FormatException($"'{word}' isn't a place like 100,200");

    private Task Take(string[] words) => words switch
    {
        ["wait", var node, var seconds] => Reach(node, Number(seconds)),
        ["gone", var node, var seconds] => Until(() => !Sight.IsShown(node), Number(seconds), () => "it is still there"),
        ["tap", var node] => Tap(node),
        ["try", var node] => TapIfThere(node),
        ["drag", var from, var to, var seconds] => Drag(from, to, Number(seconds)),
        ["pull", var from, var to, var seconds] => Pull(Place(from), Place(to), Number(seconds)),
        ["release"] => Release(),
        ["type", var text] => Type(text),
        ["key", var name] => Press(Enum.Parse<Key>(name, ignoreCase: true)),
        ["pause", var seconds] => Wait.Real(Number(seconds)),
        ["text", var node, var text] => Until(() => Sight.Text(node) == text, Patience, () => Sight.Text(node) is { } other ? $"it says \"{other}\"" : "no such text shows"),
        ["shot", var name] => Shoot(name),
        _ => throw new TourFault("there is no such step"),
    };

    private async Task Settle(double seconds = LongestMove)
    {
        double end = Time.Unscaled + seconds;
        for (int quiet = 0; quiet < QuietFrames && Time.Unscaled < end; quiet = rests() ? quiet + 1 : 0)
            await Wait.Frame();
    }

    private async Task Shoot(string name)
    {
        await Settle(LongestPose);
        await shot(name);
    }

    /// <summary>Tries again when something came over the node just then, as the game does while it waits for its server.</summary>
    private async Task Tap(string node)
    {
        for (int tries = 0; tries < MostTaps; tries++)
        {
            var place = await Touch(node);
            await Until(() => Pointer.Allows(place), Patience, () => "what it says keeps changing");
            var wanted = Pointer.At(place);
            Touches.Press(0, place);
            await Wait.Real(TapSeconds);
            bool felt = Pointer.Pressed == wanted && Pointer.At(place) == wanted;
            Touches.Release(0);
            await Wait.Frame();
            if (felt || !Sight.IsShown(node))
                return;
        }
    }

    private async Task TapIfThere(string node)
    {
        await Settle();
        if (Sight.IsShown(node))
            await Tap(node);
    }

    private async Task Drag(string from, string to, double seconds)
    {
        var end = Place(to);
        if (IsPlace(from, out var start))
        {
            await Settle();
            await Drag(start, end, seconds);
            return;
        }

        start = await Touch(from);
        await Drag(start, start + end, seconds);
    }

    private static async Task Type(string text)
    {
        Keys.Type(text);
        await Wait.Frame();
        await Wait.Frame();
    }
}
