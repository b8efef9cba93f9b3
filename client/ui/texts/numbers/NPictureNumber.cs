namespace Client.Ui;

/// <summary>Shows the value in pictures of digits.</summary>
public sealed class NPictureNumber : NTreeLeaf
{
    [Authored] public List<Sprite> m_numObjs { get; set; } = [];

    /// <summary>What the names of the digits' sprites begin with.</summary>
    [Authored] public string path { get; set; } = "c2phb0";

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is { } number && !DigitSprites.Show(m_numObjs, number, path))
            Log.Error($"NPictureNumber Number Max : {Node.Parent?.Name}");
    }
}
