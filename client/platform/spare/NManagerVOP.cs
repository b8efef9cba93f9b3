namespace Client.Platform;

/// <summary>The maker's own service, which the game doesn't use.</summary>
public sealed class NManagerVOP : Component
{
    public static NManagerVOP? Instance { get; private set; }

    public static void Initialize()
    {
        if (Instance is null)
            NGlobal.Persistent<NManagerVOP>("NVOP");
    }

    public void InitGame() { }

    protected override void Awake() => Instance = this;
}
