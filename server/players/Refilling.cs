namespace Server;

/// <summary>Points that come back one by one until there are enough. More than enough stay as they are.</summary>
internal sealed class Refilling
{
    public int Points { get; set; }

    /// <summary>When the points were counted, in seconds; the next one is due a step later.</summary>
    public long Counted { get; set; }

    public void Refill(long now, int enough, int step)
    {
        // The clock may have been set back since.
        Counted = Math.Min(Counted, now);
        var due = (int)Math.Min((now - Counted) / step, Math.Max(0, enough - Points));
        Points += due;
        Counted = Points >= enough ? now : Counted + due * step;
    }

    /// <summary>When there will be enough, if they have just been refilled.</summary>
    public long Full(int enough, int step) => Counted + Math.Max(0, enough - Points) * step;
}
