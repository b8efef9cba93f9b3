namespace Client.Features;

/// <summary>Shows the title of the level that a bag names.</summary>
public sealed class NEventLevelName : NTreeLeafData
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (int.TryParse(data?.Value<string>("LevelInfoId"), out int id))
            label.Text = NGlobal.MGame.GetLevelTitle(id);
    }
}
