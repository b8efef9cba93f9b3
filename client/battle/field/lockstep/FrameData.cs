namespace Client.Battle;

/// <summary>
/// Numbered frames between their arrival and their play. They may come early, late, twice or not at all; they are handed
/// out in order, each once.
/// </summary>
/// <param name="resend">Asks for all frames from a number on; called whenever a frame arrives and an earlier one is missing.</param>
public sealed class FrameData<T>(Action<int> resend)
{
    private readonly Lock _lock = new();
    private readonly Dictionary<int, T> mFrameCatchDic = [];

    /// <summary>The number of the frame that is played next.</summary>
    public int PlayFrameIndex { get; private set; } = 1;

    public int FrameCatchCount => mFrameCatchDic.Count;

    public void AddOneFrame(int frameindex, T t)
    {
        lock (_lock)
        {
            if (frameindex < PlayFrameIndex)
                return;

            mFrameCatchDic[frameindex] = t;
            if (!mFrameCatchDic.ContainsKey(PlayFrameIndex))
                resend(PlayFrameIndex);
        }
    }

    public bool LockFrameTurn([System.Diagnostics.CodeAnalysis.MaybeNullWhen(false)] out T t)
    {
        lock (_lock)
        {
            if (!mFrameCatchDic.Remove(PlayFrameIndex, out t))
                return false;

            PlayFrameIndex++;
            return true;
        }
    }
}
