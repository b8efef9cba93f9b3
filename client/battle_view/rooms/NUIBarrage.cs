namespace Client.BattleView;

/// <summary>Phrases that the players of a room call to one another fly across the field.</summary>
public sealed class NUIBarrage : Component
{
    private const float heightUp = 300, heightDown = -200;
    private const float From = 360, To = -800;

    /// <summary>Seconds across the field.</summary>
    private const float speed = 3;

    [Authored] public NBarrageItem[] listItems { get; set; } = [];
    [Authored] public Panel panel { get; set; } = null!;

    /// <summary>Shows a phrase in its player's colour; when all are under way, it is lost.</summary>
    public void AddText(int index, int key)
    {
        if (Array.Find(listItems, static item => !item.IsPlay) is not { } free)
            return;

        float y = heightDown + Random.Shared.NextSingle() * (heightUp - heightDown);
        free.item.Color = PlayerColors.Of(index);
        free.item.FontSize = NConstValue.gameFontSize[Random.Shared.Next(NConstValue.gameFontSize.Length)];
        free.SetText(key, speed, new(From, y, 0), new(To, y, 0));
    }

    /// <summary>Whoever doesn't want to read them doesn't see them; they fly all the same.</summary>
    public void SetBarrage(bool open) => panel.Alpha = open ? 1 : 0;
}
