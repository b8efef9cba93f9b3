namespace Client.Presentation;

/// <summary>One part of an effect: particles, a mesh with clips, a mark on the ground, a trail.</summary>
public abstract class NEffect : Component
{
    private float _scale = 1;

    public virtual string ClassName => "Effect";

    public float Scale
    {
        get => _scale;
        set
        {
            _scale = value;
            SetScale();
        }
    }

    /// <summary>There is still something to see.</summary>
    public virtual bool Live { get; protected set; }

    public void Play() => PlayEffect();

    public void Stop(bool bImmediate) => StopEffect(bImmediate);

    protected virtual void PlayEffect() => Live = true;

    protected virtual void StopEffect(bool bImmediate) => Live = false;

    protected virtual void SetScale() { }
}
