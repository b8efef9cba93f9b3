namespace Client.Features;

/// <summary>A hero who rests. A tap calls the hero back.</summary>
public sealed class RestingCell : NTableCell
{
    [Authored] public NActorIcon hero { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        int card = (int)data!;
        hero.SetActorInfoById(card);
        hero.SetClickDelegate(() => Node.GetAbove<UILuaCloister>()?.CallBack(card));
    }
}
