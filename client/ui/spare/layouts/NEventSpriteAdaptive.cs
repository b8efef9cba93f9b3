namespace Client.Ui;

/// <summary>Makes the background of two columns as high as the value's number of things needs.</summary>
public sealed class NEventSpriteAdaptive : NTreeLeaf
{
    [Authored] public Sprite sprite { get; set; } = null!;

    /// <summary>For one row.</summary>
    [Authored] public float height1 { get; set; }

    /// <summary>For each further row.</summary>
    [Authored] public float heightIncrement { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } count)
            return;

        Log.Info($"SpriteAdaptivie : {count}");
        int rows = Math.Max(1, count / 2 + count % 2);
        sprite.Height = (int)(height1 + heightIncrement * (rows - 1));
    }
}
