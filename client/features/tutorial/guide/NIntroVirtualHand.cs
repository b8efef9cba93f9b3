using System.Numerics;

namespace Client.Features;

/// <summary>Shows in a battle how to pull, until the player does it.</summary>
public sealed class NIntroVirtualHand : NIntroBase
{
    private const float Pull = 200;

    private int m_introId;

    [Authored] public NEventHandAnimal m_handAnimation { get; set; } = null!;
    [Authored] public NIntroTip m_introTip { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        m_introId = introId;
        PlayHandAnimal();
    }

    public override void Close(int introId)
    {
        CloseHandAnimal();
        base.Close(introId);
    }

    /// <summary>Heroes fly away from where they are pulled to.</summary>
    public void PlayHandAnimal()
    {
        var way = IntroTargets.Place(NGlobal.MPhase.GetActiveActorPosition()) - IntroTargets.Find(Step(m_introId).IntroShowTypeParam);
        if (way != Vector3.Zero)
            way = Vector3.Normalize(way);
        m_handAnimation.Play(new Vector3(way.X, way.Z, 0) * Pull);
        m_introTip.Open(m_introId);
    }

    /// <summary>Whoever aims needs to see the whole field, so the words go as well.</summary>
    public void CloseHandAnimal()
    {
        m_handAnimation.Stop();
        m_introTip.Close();
    }
}
