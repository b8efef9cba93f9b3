namespace Engine;

/// <summary>A component that draws something: models, effects, widgets.</summary>
public abstract class Drawable : Component
{
    /// <summary>From this queue on things are see-through and drawn from back to front.</summary>
    private const int FirstSeeThroughQueue = 2500;

    /// <summary>Drawn just after (side 1) or before (side -1) another one, wherever that stands.</summary>
    public (Drawable Other, int Side)? Beside { get; set; }

    /// <summary>The queue when no widget decides: the first material's.</summary>
    public virtual int RenderQueue => 3000;

    /// <summary>Nothing to draw in this frame.</summary>
    public virtual bool IsBlank => false;

    public abstract void Draw(ICanvas canvas);

    /// <summary>The place in the order of drawing; the tree's order is filled in later.</summary>
    public virtual DrawKey Key(Camera camera)
    {
        if (Beside is { } beside && beside.Other.Alive())
            return beside.Other.Key(camera) with { Side = beside.Side };

        // Whatever a queue holds besides widgets comes after them.
        int queue = RenderQueue;
        int distance = (int)(Math.Clamp(camera.Distance(Node.Position), -1e6, 1e6) * 1000);
        return new(queue, int.MaxValue, queue < FirstSeeThroughQueue ? distance : -distance, 0, 0);
    }
}
