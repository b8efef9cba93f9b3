namespace Client.Scene;

/// <summary>Shows the player's hearts, and lets the heart sparkle when several come at once.</summary>
public sealed class NEventHeart : NTreeLeaf
{
    [Authored] public Label labelHeart { get; set; } = null!;
    [Authored(Optional = true)] public ParticleSystem? system { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        var hearts = NGlobal.MGame.syncHeart;
        int.TryParse(labelHeart.Text.Split('/')[0], out int before);
        labelHeart.Text = $"{hearts.Heart} / {hearts.MaxHeart}";
        if (before != 0 && hearts.Heart >= before + 2)
            system?.Play();
    }
}
