using System.Globalization;

namespace Engine;

/// <summary>
/// A line that somebody writes. The caret steps over whole characters, such as a letter with its accents, and what lies between it
/// and the anchor is marked.
/// </summary>
internal sealed class EditedLine
{
    private int _anchor;

    /// <summary>Another text leaves the caret before what stood behind it, if that is still there.</summary>
    public string Text
    {
        get;
        set
        {
            (Caret, _anchor) = (PlaceIn(value, Caret), PlaceIn(value, _anchor));
            field = value;
        }
    } = "";

    public int Caret { get; private set; }
    public int MarkStart => Math.Min(Caret, _anchor);
    public int MarkEnd => Math.Max(Caret, _anchor);
    public string Marked => Text[MarkStart..MarkEnd];

    public void MarkAll() => (_anchor, Caret) = (0, Text.Length);

    /// <param name="marks">The anchor stays where it was.</param>
    public void MoveTo(int place, bool marks = false)
    {
        Caret = place;
        if (!marks)
            _anchor = place;
    }

    /// <summary>One character to the left or right. Without marking on, what is marked is left at that side.</summary>
    public void Step(bool right, bool marks) => MoveTo(
        marks || MarkStart == MarkEnd ? right ? After(Caret) : Before(Caret) : right ? MarkEnd : MarkStart, marks);

    /// <summary>Marks what Backspace or Delete takes away.</summary>
    public void MarkNext(bool right)
    {
        if (MarkStart == MarkEnd)
            Step(right, marks: true);
    }

    /// <summary>Puts a text in the place of what is marked, and the caret behind it.</summary>
    public void Replace(string text)
    {
        int start = MarkStart;
        string whole = string.Concat(Text.AsSpan(0, start), text, Text.AsSpan(MarkEnd));
        MoveTo(0);
        Text = whole;
        MoveTo(start + text.Length);
    }

    /// <summary>The end of the character that starts at a place.</summary>
    public int After(int place) => place + StringInfo.GetNextTextElementLength(Text.AsSpan(place));

    private int PlaceIn(string other, int place) =>
        other.AsSpan().EndsWith(Text.AsSpan(place)) ? other.Length - Text.Length + place : Math.Min(place, other.Length);

    private int Before(int place)
    {
        int start = 0;
        for (int next = 0; next < place; next = After(next))
            start = next;
        return start;
    }
}
