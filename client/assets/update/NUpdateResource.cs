namespace Client.Assets;

/// <summary>The first scene's work: it brings the game's data up to date, loads it and goes on to the login.</summary>
public sealed class NUpdateResource : Component
{
    private DUpdateResourceDelegate? m_updateResourceDelegate;

    public static NUpdateResource? Instance { get; private set; }

    /// <summary>Something was downloaded in this run.</summary>
    public bool IsLoadLocalResource { get; private set; }

    /// <summary>Hears of a fault that ends the update, such as a broken table.</summary>
    public Action<string>? Failed { get; set; }

    /// <summary>There is one listener at a time.</summary>
    public void SetDelegate(DUpdateResourceDelegate? updateResourceDelegate) => m_updateResourceDelegate = updateResourceDelegate;

    public void SetState(EUpdateResourceState state, float value) => m_updateResourceDelegate?.Invoke(state, value);

    protected override void Awake() => Instance = this;

    protected override async void Start()
    {
        try
        {
            await LoadLocalResource();
            m_updateResourceDelegate = null;
            NGlobal.MScene.OpenLoginScene();
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error(e.Message);
            Failed?.Invoke(e.Message);
        }
    }

    private async Task LoadLocalResource()
    {
        SetState(EUpdateResourceState.StartLoadLocalResource, 0);
        await NLoadResource.LoadAsync(percent => SetState(EUpdateResourceState.LoadLocalResource, percent / 100f));
    }
}
