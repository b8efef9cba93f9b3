using System.Numerics;

namespace Engine;

public partial class Label
{
    /// <summary>Where a caret can stand, in the node's space, and the character behind each place. Valid until the next question to any label.</summary>
    protected static List<Vector3> Places { get; } = [];

    /// <inheritdoc cref="Places"/>
    protected static List<int> Indices { get; } = [];

    /// <summary>How many characters of a text must go from its front so that its end fills the label's line.</summary>
    public int OffsetToFit(string text)
    {
        Settle();
        Prepare(PrintedFontSize);
        QuillRichText.encoding = false;
        QuillRichText.symbolStyle = SymbolStyle.None;
        QuillRichText.Update();
        return QuillRichText.CalculateOffsetToFit(text);
    }

    /// <summary>Where a caret before a character of a text without line breaks stands, in the node's space.</summary>
    public Vector2 PlaceOf(int character)
    {
        FindPlaces();
        if (Places.Count == 0)
            return Offset();

        // An empty text is measured as a space, whose first point counts.
        float left = Places[0].X, right = ProcessedText.Length == 0 ? left : Places[^1].X;
        QuillRichText.rectWidth = Unlimited;
        float way = QuillRichText.CalculatePrintedSize(ArabicLetters.Join(Text[..character])).X;
        return new(Math.Clamp(QuillRichText.StartsAtRight(Text) ? right - way : left + way, left, right), Places[0].Y);
    }

    /// <summary>The target of the link at a place in the node's space.</summary>
    public string? LinkAt(Vector2 place) => QuillRichText.FindLink(ProcessedText, CharacterAt(place));

    /// <summary>
    /// The character of <see cref="ProcessedText"/> whose picture lies at a place, or on its left in the nearest line; -1 in an
    /// empty text.
    /// </summary>
    protected int CharacterAt(Vector2 place)
    {
        if (ProcessedText.Length == 0)
            return -1;

        FindPlaces();
        var nearest = (float.MaxValue, true, float.MaxValue);
        int found = -1;
        for (int i = 0; i < Places.Count; i++)
        {
            var away = (MathF.Abs(place.Y - Places[i].Y), Places[i].X > place.X, MathF.Abs(place.X - Places[i].X));
            // Codes take no room, so of several places at one point the last belongs to the letter.
            if (away.CompareTo(nearest) <= 0)
                (nearest, found) = (away, Indices[i]);
        }

        return Math.Min(found, ProcessedText.Length - 1);
    }

    /// <summary>Fills <see cref="Places"/> and <see cref="Indices"/> for this label.</summary>
    protected void FindPlaces()
    {
        Settle();
        Prepare(PrintedFontSize);
        Places.Clear();
        Indices.Clear();
        QuillRichText.PrintCharacterPositions(ProcessedText, Places, Indices);
        MoveByOffset(Places, 0);
    }

    /// <summary>Adds a record for each symbol that is an object, with its place below the text's upper left corner. Answers where that corner is.</summary>
    protected Vector2 FindItems(List<RichTextItem> items)
    {
        Settle();
        Prepare(PrintedFontSize);
        Places.Clear();
        QuillRichText.Print(ProcessedText, Places, null, null, items);
        return Offset();
    }

    /// <summary>Takes places that the text engine has made, from an index on, into the node's space.</summary>
    protected void MoveByOffset(List<Vector3> places, int first)
    {
        var offset = new Vector3(Offset(), 0);
        for (int i = first; i < places.Count; i++)
            places[i] += offset;
    }
}
