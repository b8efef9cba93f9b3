using System.Numerics;

namespace Engine;

/// <summary>
/// Taps that follow each other quickly in one place. All of them mean what was there at the first: whatever comes under the
/// finger meanwhile, or a button that says something else by then, may cost something and hasn't been read yet.
/// </summary>
internal sealed class TapSeries
{
    /// <summary>Seconds without a tap that end a series.</summary>
    private const double Pause = 0.35;

    /// <summary>Whoever goes on tapping for so many seconds has seen what is there now.</summary>
    private const double LongestSeries = 1;

    /// <summary>A frame that took longer showed nothing new meanwhile, so no more of it counts as a pause.</summary>
    private const double LongestFrame = 0.1;

    /// <summary>A tap farther away begins a new series.</summary>
    private const float Reach = 25;

    private readonly List<Label> _labels = [];
    private double _rested = Pause;
    private double _lasted;
    private Vector2 _place;
    private string? _meant = "";

    public void Rest()
    {
        double passed = Math.Min(Time.UnscaledDelta, LongestFrame);
        _rested += passed;
        _lasted += passed;
    }

    public void Begin(Node? node, Vector2 place)
    {
        string meaning = Meaning(node);
        if (!Continues(place) || meaning == _meant)
            (_meant, _lasted) = (meaning, 0);
        (_place, _rested) = (place, 0);
    }

    /// <summary>Only now can something else come under the finger, however long ago the last tap was.</summary>
    public void Renew() => (_rested, _lasted) = (0, 0);

    /// <summary>What the last tap has done must be seen first: further ones of its series mean nothing, not even the same again.</summary>
    public void End() => _meant = null;

    /// <summary>A tap now would click the node.</summary>
    public bool Allows(Node node, Vector2 place) => !Continues(place) || Means(node);

    public bool Means(Node node) => Meaning(node) == _meant;

    private bool Continues(Vector2 place) => _rested < Pause && _lasted < LongestSeries && Vector2.Distance(place, _place) < Reach;

    /// <summary>The same for every "Back" and "OK", so that nobody has to wait on the way through several pages, and whatever numbers a button shows.</summary>
    private string Meaning(Node? node)
    {
        if (node is null)
            return "";

        _labels.Clear();
        if (node.Get<Button>() != null)
            node.CollectBelow(_labels);
        return string.Concat(_labels.Select(static label => label.Text).Prepend(node.Name).SelectMany(static text => text).Where(char.IsLetter));
    }
}
