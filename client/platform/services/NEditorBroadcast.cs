namespace Client.Platform;

/// <summary>A computer has no such service of its own.</summary>
public sealed class NEditorBroadcast : NBroadcast
{
    public bool IsSupportRPBroadcast() => false;

    public bool IsBroadcasting() => false;

    public void ShowBrodacastView(float x, float y)
    {
    }

    public void StartBroadcast()
    {
    }

    public void PauseBroadcast()
    {
    }

    public void ResumeBroadcast()
    {
    }

    public void FinishBroadcast()
    {
    }
}
