using System.Numerics;

namespace Client.Ui;

/// <summary>The window that tells of a hero while its icon is held.</summary>
internal static class HeroInfoWindow
{
    private const string Template = "UI/Lobby/Widget/PlayerInfoGroup";
    private const int Depth = 80;

    private static readonly Vector3 Place = new(0, 88, 0);

    /// <summary>Makes one, hidden at first; null without its template.</summary>
    public static async Task<(Panel Panel, NPlayerInfoGroup? Info)?> Create(Node parent)
    {
        if ((await NManagerAssets.CreatObject(Template)).KeptIf(parent.Alive()) is not { } made)
            return null;

        made.SetParent(parent, keepWorld: false);
        (made.LocalPosition, made.LocalScale) = (Place, Vector3.One);
        var panel = made.GetOrAdd<Panel>();
        (panel.Alpha, panel.Depth) = (0, Depth);
        return (panel, made.Get<NPlayerInfoGroup>());
    }
}
