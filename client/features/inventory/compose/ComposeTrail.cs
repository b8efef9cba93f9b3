namespace Client.Features;

/// <summary>The way from a thing down to the part that the player looks at: each step is a part of the one before it.</summary>
public static class ComposeTrail
{
    /// <summary>The parts of the panel that show a step: its recipe, or where it is found.</summary>
    private const int Recipe = 2, Places = 3;

    public static List<int> Trail(this NTreeRoot panel) => panel.Value<List<int>>("_saveItemIdList") ?? [];

    /// <summary>Shows the end of a trail: how it is made, or where it is found.</summary>
    public static void Follow(this NTreeRoot panel, List<int> trail)
    {
        int item = trail[^1];
        panel.Push("_fillMainStuffData", item);
        panel.Push("_infoData", item);
        panel.Push("_switchPart", trail.ConvertAll(static step => NGlobal.SysItemConfigList[step] is null ? Places : Recipe));
        panel.Push("_itemName", NGlobal.SysItemInfoList[item]?.Name);
        panel.Push("_saveItemIdList", trail);
        panel.Push("_itemIdList", trail);
        panel.Push("_composeIdList", item);
    }
}
