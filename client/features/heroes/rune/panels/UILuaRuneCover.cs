namespace Client.Features;

/// <summary>A better rune has taken the place of another: both of them, and what has come back.</summary>
public sealed class UILuaRuneCover : NViewBase
{
    [Authored] public FoundRune before { get; set; } = null!;
    [Authored] public FoundRune now { get; set; } = null!;
    [Authored] public NCommonObject[] returned { get; set; } = [];
    [Authored] public Node nothing { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        before.Show(data!.Value<int>("oldItemId"));
        now.Show(data.Value<int>("newItemId"));
        List<NRewardItemData> things = [.. (data.Value<List<NRewardItemData>>("returnStuffList") ?? []).Where(thing => thing.AwardCount > 0)];
        NCommonObject.Show(returned, things);
        nothing.SetActive(things.Count == 0);
    }
}
