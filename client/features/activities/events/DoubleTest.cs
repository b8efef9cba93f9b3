namespace Client.Features;

/// <summary>Shows which kinds of levels are worth more at present.</summary>
public sealed class DoubleTest : NTreeLeaf
{
    /// <summary>One for each kind of levels, from the first <see cref="MultiplyingPowerType"/> on.</summary>
    [Authored] public Sprite[] icon { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        for (int i = 0; i < icon.Length; i++)
        {
            int times = NGlobal.MGame.ActivityPackage.GetDoubleValueByLevelType(i + 1);
            icon[i].Node.SetActive(times >= 1);
            icon[i].SpriteName = times switch { 2 => "c3bg143", 3 => "c3bg144", _ => "c3bg145" };
        }
    }
}
