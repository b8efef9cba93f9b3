namespace Client.Features;

/// <summary>A hero's stars in a row. After seven they begin anew, in another colour.</summary>
public sealed class NActorStarGroup : Component
{
    private const int Colours = 8;

    [Authored] public Sprite[] stars { get; set; } = [];
    [Authored(Optional = true)] public Layout? grid { get; set; }

    public void SetStarCount(int count)
    {
        int shown = count % Colours;
        if (shown > stars.Length)
        {
            Log.Error("SetStarCount count > stars.Length");
            return;
        }

        for (int i = 0; i < stars.Length; i++)
            stars[i].Node.SetActive(i < shown);
        grid ??= Node.GetBelow<Layout>();
        grid?.Reposition();
    }
}
