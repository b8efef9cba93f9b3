namespace Engine;

/// <summary>Changes the scene. A scene is a template; what <see cref="Node.Keep"/> keeps survives the change.</summary>
public static class Scenes
{
    private const string Folder = "Scenes/";

    /// <summary>The game's scenes, for those who load them by number.</summary>
    public static IReadOnlyList<string> Names { get; set; } = [];

    public static string Active => Loop.Current.Scenes.Current.Name;

    /// <summary>Makes a scene while the present one goes on, and puts it in its place when it is ready.</summary>
    /// <param name="priority">Others wait while one with a higher number is made.</param>
    public static SceneLoad Load(string name, SceneMode mode = SceneMode.Single, int priority = 0)
    {
        var load = new SceneLoad(name, Folder + name, mode, priority);
        Loop.Current.Part<SceneLoads>().Add(load);
        return load;
    }

    public static SceneLoad Load(int index) => Load(Names[index]);
}
