namespace Client.Battle;

/// <summary>How a bolt, a ring or a buff is seen and heard. The base shows nothing.</summary>
public class ActionLooks
{
    public static readonly ActionLooks None = new();

    protected ActionLooks() { }

    public virtual void Play(string key) { }
    public virtual void PlayAt(string key, TSVector2 place) { }
    public virtual void Stop(string key) { }
    public virtual void Face(TSVector2 direction) { }

    /// <summary>Everything stops and the object is free for the next action.</summary>
    public virtual void Remove() { }
}
