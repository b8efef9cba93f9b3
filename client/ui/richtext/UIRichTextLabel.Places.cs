using System.Numerics;

namespace Client.Ui;

/// <summary>What lies where in the text. Indices are those of the text with its codes.</summary>
public partial class UIRichTextLabel
{
    /// <summary>Farther than any line is long.</summary>
    private const float LineEnd = 1000;

    private static readonly char[] WordEnds = [' ', '\n'];

    /// <summary>The place for a caret that is nearest to a point, as the character behind it.</summary>
    public int GetCharacterIndexAtPosition(Vector2 localPos)
    {
        if (ProcessedText.Length == 0)
            return 0;

        FindPlaces();
        return Places.Count == 0 ? 0 : Indices[QuillRichText.GetClosestCharacter(Places, localPos)];
    }

    public int GetCharacterIndexAtPosition(Double3 worldPos) => GetCharacterIndexAtPosition(Local(worldPos));

    /// <inheritdoc cref="GetCharacterIndexAtPosition(Vector2)"/>
    public int GetCharacterIndex(Vector2 localPos) => GetCharacterIndexAtPosition(localPos);

    /// <inheritdoc cref="GetCharacterIndexAtPosition(Vector2)"/>
    public int GetCharacterIndex(Double3 worldPos) => GetCharacterIndexAtPosition(worldPos);

    /// <summary>Where an arrow key, Home or End leads from a character.</summary>
    public int GetCharacterIndex(int currentIndex, Engine.Key key)
    {
        if (ProcessedText.Length == 0)
            return 0;

        float line = defaultFontSize + SpacingY;
        var (move, edge) = key switch
        {
            Engine.Key.Up => (new Vector2(0, line), 0),
            Engine.Key.Down => (new Vector2(0, -line), ProcessedText.Length),
            Engine.Key.Home => (new Vector2(-LineEnd, 0), 0),
            Engine.Key.End => (new Vector2(LineEnd, 0), ProcessedText.Length),
            _ => (Vector2.Zero, currentIndex),
        };
        FindPlaces();
        int at = Indices.IndexOf(currentIndex);
        if (at < 0)
            return edge;

        int reached = Indices[QuillRichText.GetClosestCharacter(Places, new Vector2(Places[at].X, Places[at].Y) + move)];
        return reached == currentIndex ? edge : reached;
    }

    public string? GetWordAtPosition(Vector2 localPos) => GetWordAtCharacterIndex(CharacterAt(localPos));

    public string? GetWordAtPosition(Double3 worldPos) => GetWordAtPosition(Local(worldPos));

    /// <summary>The characters up to the next spaces, without codes.</summary>
    public string? GetWordAtCharacterIndex(int characterIndex)
    {
        string text = ProcessedText;
        if (characterIndex < 0 || characterIndex >= text.Length)
            return null;

        int start = text.LastIndexOfAny(WordEnds, characterIndex) + 1, end = text.IndexOfAny(WordEnds, characterIndex);
        if (end < 0)
            end = text.Length;
        return start < end ? QuillRichText.StripSymbols(text[start..end]) : null;
    }

    /// <summary>The target of the link that a character belongs to.</summary>
    public string? GetUrlAtCharacterIndex(int characterIndex) => QuillRichText.FindLink(ProcessedText, characterIndex);

    public string? GetUrlAtPosition(Vector2 localPos) => LinkAt(localPos);

    public string? GetUrlAtPosition(Double3 worldPos) => LinkAt(Local(worldPos));

    /// <summary>The target of the text's first link.</summary>
    public string? GetTextUrl() => QuillRichText.FirstLink(Text);

    /// <summary>Makes the quads of a caret before a character, and of what is selected from another one up to there.</summary>
    public void PrintOverlay(int start, int end, LabelMesh caret, LabelMesh? highlight, Color caretColor, Color highlightColor)
    {
        caret.Clear();
        highlight?.Clear();
        Settle();
        Prepare(PrintedFontSize);
        QuillRichText.PrintCaretAndSelection(ProcessedText, start, end, caret.Places, start == end ? null : highlight?.Places);
        Finish(caret, caretColor);
        if (highlight != null)
            Finish(highlight, highlightColor);
    }

    private void Finish(LabelMesh mesh, Color color)
    {
        MoveByOffset(mesh.Places, 0);
        color = color.WithAlpha(color.A / 255f * FinalAlpha);
        foreach (var _ in mesh.Places)
        {
            mesh.Uvs.Add(new(0.5f));
            mesh.Colors.Add(color);
        }
    }

    private Vector2 Local(Double3 worldPos)
    {
        var place = Node.ToLocal(worldPos);
        return new((float)place.X, (float)place.Y);
    }
}
