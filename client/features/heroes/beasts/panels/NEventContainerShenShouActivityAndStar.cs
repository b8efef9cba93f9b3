namespace Client.Features;

/// <summary>Shows the stars of a guardian beast; the newest comes last, with sparks.</summary>
public sealed class NEventContainerShenShouActivityAndStar : NEventContainerActivityAndStar
{
    protected override int Stars => NGlobal.MGame.ShenShouPackage.GetShenShouStar(m_treeRoot.Value<int>("_shenshouId"));
}
