namespace Client.Features;

/// <summary>As <see cref="NEventCardIcon"/>, with the frame that the hero had before the last step.</summary>
public sealed class NEventCardIcon1 : NEventCardIcon
{
    protected override int FrameOf(OwnedCardInfo card) => NManagerGame.QualityLastId(card.Quality);
}
