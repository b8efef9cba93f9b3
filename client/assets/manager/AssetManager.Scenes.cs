namespace Client.Assets;

public static partial class AssetManager
{
    public delegate void OnSceneLoadBeginDelegate(SceneLoad load);

    public delegate void OnSceneLoadEndDelegate(SceneLoad load);

    public static event OnSceneLoadBeginDelegate? OnSceneLoadBegin;

    /// <summary>Told of scenes that can't be made, too.</summary>
    public static event OnSceneLoadEndDelegate? OnSceneLoadEnd;

    /// <summary>The scene on its way, the latest if there are several.</summary>
    public static SceneLoad? SceneOp
    {
        get => Loop.Current.Part<Handles>().Scene;
        private set => Loop.Current.Part<Handles>().Scene = value;
    }

    /// <param name="activateOnLoad">Otherwise the finished scene waits until it is no longer held.</param>
    /// <param name="priority">Other scenes wait while one with a higher number is made.</param>
    public static SceneLoad LoadSceneAsync(string key, SceneMode loadMode = SceneMode.Single, bool activateOnLoad = true, int priority = 0)
    {
        Log.Info($"AssetManager.LoadSceneAsync : {key}");
        var load = SceneOp = Scenes.Load(key, loadMode, priority);
        load.Hold = !activateOnLoad;
        OnSceneLoadBegin?.Invoke(load);
        load.Completed += EndScene;
        return load;
    }

    private static void EndScene(SceneLoad load)
    {
        try
        {
            OnSceneLoadEnd?.Invoke(load);
        }
        finally
        {
            // A scene that has just awoken may have asked for the next one already.
            if (SceneOp == load)
                SceneOp = null;
        }
    }
}
