using System.Globalization;

namespace Client.Features;

/// <summary>Tells how fast the hero of a record runs, by his speed and by how soon he comes to rest.</summary>
public sealed class NEventLabelSpeed : NTreeLeaf
{
    private const int Scale = 3;

    [Authored] public Label m_label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not OwnedCardInfo card || NGlobal.MoveInfoList[NGlobal.HeroInfoList[card.ActorId]?.MoveID ?? 0] is not { } move)
            return;

        float speed = (FP.FromFloat((card.Speed + card.SpeedOffset) * Scale) / move.Friction).AsFloat();
        m_label.Text = $"[93ff9d]{speed.ToString("0.0", CultureInfo.InvariantCulture)}[ffffff] km/h";
    }
}
