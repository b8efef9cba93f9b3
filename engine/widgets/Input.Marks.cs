/*
 * Shows the edited line on its label: the stretch of text that has room, the caret and the mark,
 * and turns a finger's place into a caret place. Start hangs both pictures below the label. Show
 * has to follow each change of text, caret or selection, and settles _hidden first, since the
 * label's text and the pictures' places depend on it.
 */
using System.Numerics;

namespace Engine;

public sealed partial class Input
{
    private const double BlinkSeconds = 0.5;
    private const float CaretWidth = 2;

    /// <summary>Nobody should take the placeholder for a text to be deleted.</summary>
    private const float Faint = 0.6f;

    private static readonly Color MarkColor = new(0x5A, 0x9B, 0xD8, 0x70);

    private Picture? _caret, _mark;
    private double _lastMove;

    /// <summary>So many characters at the front have no room.</summary>
    private int _hidden;

    protected internal override void Start()
    {
        Label ??= Node.GetBelow<Label>(alsoInactive: true);
        if (Label is not { } label)
            return;

        (label.Encoding, label.MaxLineCount, label.Overflow) = (false, 1, LabelOverflow.ClampContent);
        _mark = Add("mark", MarkColor);
        _caret = Add("caret", Color.White);
        Show();

        Picture Add(string name, Color color) => new Node(name, label.Node) { Layer = label.Node.Layer }
            .Add(new Picture { Texture = Texture.White, Color = color, Depth = label.Depth });
    }

    private void Show()
    {
        // The value can be set before Start has made the pictures; Start then shows it.
        if (Label is not { } label || _caret is null || _mark is null)
            return;

        bool selected = IsSelected;
        _lastMove = Time.Unscaled;
        // Hides at least enough for the caret to fit, at most what lets the end fill the line, and
        // never goes past the caret. With room for 10 even letters, 15 in all and the caret at 12,
        // 0 becomes 2; a caret at 1 then makes it 1.
        _hidden = selected ? Math.Min(Math.Clamp(_hidden, label.OffsetToFit(Value[.._line.Caret]), label.OffsetToFit(Value)), _line.Caret) : 0;
        // Most fields are selected as soon as they open, so it has to show then as well.
        bool isEmpty = Value.Length == 0;
        label.Text = isEmpty ? Placeholder : Value[_hidden..];
        label.Alpha = isEmpty ? Faint : 1;
        _caret.Enabled = selected;
        _mark.Enabled = selected && _line.Marked.Length > 0;
        if (selected)
            Lay(_caret, PlaceOf(_line.Caret), PlaceOf(_line.Caret));
        if (_mark.Enabled)
            Lay(_mark, PlaceOf(_line.MarkStart), PlaceOf(_line.MarkEnd));
    }

    /// <summary>
    /// Counts from the last Show, so a moved caret is visible at once: on at 0.3 seconds, off at
    /// 0.7, on again at 1.2.
    /// </summary>
    private void Blink() => _caret?.Enabled = (Time.Unscaled - _lastMove) % (2 * BlinkSeconds) < BlinkSeconds;

    private void Lay(Picture picture, Vector2 from, Vector2 to)
    {
        (picture.Width, picture.Height) = ((int)MathF.Max(CaretWidth, MathF.Abs(to.X - from.X)), Label!.FontSize);
        picture.Node.LocalPosition = new((from.X + to.X) / 2, from.Y, 0);
    }

    /// <summary>
    /// With 5 characters hidden, 8 is the label's 3, and a mark that starts at 3 begins at its
    /// front.
    /// </summary>
    private Vector2 PlaceOf(int character) => Label!.PlaceOf(Math.Max(0, character - _hidden));

    /// <summary>Takes the caret to the end of a character that is nearest to the finger.</summary>
    private void MoveToFinger(bool marks)
    {
        if (Label is not { } label || Pointer.Touch is not { } touch || Pointer.Camera is not { } camera)
            return;

        double finger = label.Node.ToLocal(camera.ScreenToWorld(new(touch.Position, 0))).X;
        int nearest = _hidden;
        for (int place = _hidden; place < Value.Length;)
        {
            place = _line.After(place);
            // A tie keeps the earlier place.
            if (Math.Abs(PlaceOf(place).X - finger) < Math.Abs(PlaceOf(nearest).X - finger))
                nearest = place;
        }

        _line.MoveTo(nearest, marks);
        Show();
    }
}
