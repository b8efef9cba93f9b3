using System.Numerics;

namespace Engine;

/// <summary>
/// The finger on the interface, or the mouse. The touched node gets OnPress(bool), OnSelect(bool), OnDragStart,
/// OnDrag(Vector2), OnDragEnd and OnClick; what it is dragged over gets OnDragOver(Node) and OnDragOut(Node), and what is
/// below the mouse OnHover(bool) and OnScroll(float).
/// Further fingers don't count, nor do quick taps on what has only just come under the finger.
/// </summary>
public static class Pointer
{
    private static PointerState State => Loop.Current.Part<PointerState>();

    /// <summary>The finger that is down, or was lifted in this frame.</summary>
    public static Touch? Touch => State.Touch;

    /// <summary>What that finger went down on.</summary>
    public static Node? Pressed => State.Pressed.Alive() ? State.Pressed : null;

    /// <summary>
    /// The finger rests on a node, and a tap there would count now. For what repeats itself while it is held: it mustn't go on below what has come
    /// to lie over it, such as the wait for an answer.
    /// </summary>
    public static bool Holds(Node node) => TouchEnabled && Touch is { IsDown: true } finger && Pressed == node && At(finger.Position) == node;

    /// <summary>What was pressed last; a press beside everything ends it.</summary>
    public static Node? Selected
    {
        get => State.Selected.Alive() ? State.Selected : null;
        set => State.Select(value);
    }

    public static bool SelectedIsPressed => Selected != null && Selected == Pressed;

    /// <summary>Sees what was pressed.</summary>
    public static Camera? Camera => State.Camera;

    /// <summary>False lets the interface ignore new touches until the scene changes.</summary>
    public static bool TouchEnabled
    {
        get => State.OffIn != Loop.Current.Scenes.Current;
        set
        {
            if (value && !TouchEnabled)
                RenewSeries();
            State.OffIn = value ? null : Loop.Current.Scenes.Current;
        }
    }

    /// <summary>Quick taps that go on in the same place count for nothing. For what nobody should do twice without having seen the first.</summary>
    public static void IgnoreHurriedTaps() => State.Series.End();

    /// <summary>
    /// Whoever has waited since the last tap, with touches kept off, has only just seen what came of it: a further tap in that place counts as if
    /// it had followed at once.
    /// </summary>
    public static void RenewSeries() => State.Series.Renew();

    /// <summary>What a finger would touch at a place of the screen.</summary>
    public static Node? At(Vector2 place) => Loop.Current.Part<Hitboxes>().Find(place, out _)?.Node;

    /// <summary>A tap there would count now, and not pass for one too many on what was there before.</summary>
    internal static bool Allows(Vector2 place) => At(place) is not { } node || State.Series.Allows(node, place);
}
