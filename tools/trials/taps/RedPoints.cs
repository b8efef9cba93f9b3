using Client.Features;
using Client.Lua;
using Client.Ui;
using Engine;

namespace Trials;

/// <summary>The red points of the lobby, each by the place of its node.</summary>
internal static class RedPoints
{
    private const string Home = "PHomePage";

    /// <summary>Those that find out by themselves whether something waits; the others are told.</summary>
    private static readonly Type[] Lookouts =
    [
        typeof(NEventPointActivity), typeof(NEventPointWell), typeof(NEventPointTask), typeof(NEventPointDailyTask), typeof(NEventPointCard), typeof(NEventPointTalent),
        typeof(GrowthPoint), typeof(NEventPointFriends), typeof(NEventLottoPoint), typeof(NEventDailyCheckPoint), typeof(ModePoint), typeof(ExpeditionPoint),
    ];

    private static IEnumerable<Sprite> Points => NViewContainerBase.Instance is { } lobby && lobby.TopViewName() == Home
        ? lobby.Node.GetAllBelow<Sprite>(alsoInactive: true).Where(static sprite => sprite.SpriteName == "dot_red") : [];

    public static Dictionary<string, bool> Shown() =>
        Points.GroupBy(static point => point.Node.FullPath).ToDictionary(static place => place.Key, static place => IsShown(place.First()));

    /// <summary>As they would be if all of them looked again. They are left as they were.</summary>
    public static Dictionary<string, bool> Due()
    {
        var before = Points.Select(static point => (point, point.Node.ActiveSelf, point.Enabled)).ToArray();
        if (before.Length == 0)
            return [];

        var lobby = NViewContainerBase.Instance!.Node;
        lobby.GetAllBelow<NTreeLeaf>().FindAll(static leaf => Lookouts.Contains(leaf.GetType())).ForEach(static leaf => leaf.Event());
        lobby.GetAllBelow<NLuaLeafWidgetBase>().FindAll(static leaf => leaf.LuaClassName == "LobbySides").ForEach(static leaf => leaf.Event(""));
        var due = Shown();
        foreach (var (point, isActive, isEnabled) in before)
        {
            point.Node.SetActive(isActive);
            point.Enabled = isEnabled;
        }

        return due;
    }

    private static bool IsShown(Sprite point) => point.Enabled && point.Node.ActiveSelf;
}
