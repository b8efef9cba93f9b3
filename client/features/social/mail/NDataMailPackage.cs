namespace Client.Features;

public sealed class NDataMailPackage : NDataPackage
{
    /// <summary>There are letters that weren't opened yet.</summary>
    public bool sync_isNewMail
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_mailPoint", value);
        }
    }
}
