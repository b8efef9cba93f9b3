namespace Client.Assets;

/// <summary>The first scene's work: it brings the game's data up to date and loads it.</summary>
public sealed class NUpdateResource : Component
{
    private DUpdateResourceDelegate? m_updateResourceDelegate;

    public static NUpdateResource? Instance { get; private set; }

    /// <summary>Something was downloaded in this run.</summary>
    public bool IsLoadLocalResource { get; private set; }

    /// <summary>There is one listener at a time.</summary>
    public void SetDelegate(DUpdateResourceDelegate? updateResourceDelegate) => m_updateResourceDelegate = updateResourceDelegate;

    public void SetState(EUpdateResourceState state, float value) => m_updateResourceDelegate?.Invoke(state, value);

    protected override void Awake() => Instance = this;

    protected override async void Start()
    {
        await NGlobal.MLanguage.Preload();
        try
        {
            await LoadLocalResource();
        }
        catch (InvalidDataException e)
        {
            Log.Error(e.Message);
            NViewContainerBase.Instance?.CreateError(e.Message, EMessageType.EMT_ONEBTN, TryAgain, TryAgain);
            return;
        }

        if (!this.Alive())
            return;

        m_updateResourceDelegate = null;
        GameStart.Next();
    }

    private static void TryAgain() => NGlobal.MScene.OpenUpdateScene();

    private async Task LoadLocalResource()
    {
        SetState(EUpdateResourceState.StartLoadLocalResource, 0);
        await NLoadResource.LoadAsync(percent => SetState(EUpdateResourceState.LoadLocalResource, percent / 100f));
    }
}
