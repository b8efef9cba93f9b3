namespace Server;

/// <summary>For how many looks of <see cref="Company"/> somebody has been alone.</summary>
internal sealed class WaitAlone
{
    private int _looks;
    private bool _companionIsAsked;

    /// <summary>Somebody has come, or nobody waits any more.</summary>
    public void End() => (_looks, _companionIsAsked) = (0, false);

    /// <summary>Counts another look, and says whether to ask a companion in. Should that one not come, another is asked later.</summary>
    /// <param name="way">How much more time a companion gets who was asked already.</param>
    public bool IsTooLong(int patience, int way)
    {
        if (++_looks <= patience + (_companionIsAsked ? way : 0))
            return false;

        (_looks, _companionIsAsked) = (0, true);
        return true;
    }
}
