using System.Numerics;

namespace Client.Features;

/// <summary>Lets the player aim while the guide holds the battle.</summary>
public sealed class NIntroGuesture : Component
{
    private Vector2 m_position;

    [Authored] public CallbackList m_dragStartEvent { get; set; } = new();

    /// <summary>The hero was launched.</summary>
    [Authored] public CallbackList m_dragEndEvent { get; set; } = new();

    /// <summary>The pull was too short.</summary>
    [Authored] public CallbackList m_dragCanelEvent { get; set; } = new();

    private static NContainerGame? Battle => NContainerGame.Instance;

    /// <summary>A tap launches nobody, and reaches no button either while the guide holds the battle.</summary>
    internal void OnClick() => Views.Tip("intro_pull_as_hand");

    public void OnDragStart()
    {
        m_dragStartEvent.Run();
        // The movement that began the drag is still to come.
        m_position = Pointer.Touch is { } touch ? touch.Position - touch.Delta : m_position;
        Battle?.FakeGuestureOnPress(Fixed(m_position));
    }

    public void OnDrag(Vector2 delta)
    {
        m_position += delta;
        Battle?.FakeGuestureOnDir(Fixed(m_position));
    }

    public void OnDragEnd()
    {
        if (Battle?.FakeGuestureOnRelease() ?? false)
            m_dragEndEvent.Run();
        else
            m_dragCanelEvent.Run();
    }

    private static TSVector2 Fixed(Vector2 place) => new(FP.FromFloat(place.X), FP.FromFloat(place.Y));
}
