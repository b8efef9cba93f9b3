using System.Numerics;

namespace Client.BattleView;

/// <summary>What was in a chest, on its way to the counter.</summary>
public sealed class NUITreasure : Component
{
    private const float Flight = 0.5f;

    private bool m_bRealDrop = true;

    /// <summary>Where it flies to, beside its own place.</summary>
    [Authored] public Vector3 m_vDest { get; set; }
    [Authored] public Picture m_pUITexture { get; set; } = null!;

    /// <summary>Stands for a thing that isn't known.</summary>
    [Authored] public Widget m_pDefaultUITexture { get; set; } = null!;
    [Authored] public Node m_pFrame { get; set; } = null!;

    public void SetTexture(string? sTexture)
    {
        bool known = !string.IsNullOrEmpty(sTexture);
        m_pDefaultUITexture.Node.SetActive(!known);
        m_pFrame.SetActive(known);
        m_pUITexture.Node.SetActive(known);
        if (known)
            NManagerGame.LoadStuffIcon(sTexture!, picture => m_pUITexture.Texture = picture);
    }

    /// <param name="bRealDrop">It counts when it arrives.</param>
    public void AfterShow(bool bRealDrop)
    {
        m_bRealDrop = bRealDrop;
        Move.To(Node, m_vDest, Flight, Ease.CubicInOut, local: true, done: AfterAbsorb);
    }

    public void AfterAbsorb()
    {
        if (m_bRealDrop)
            NContainerGame.Instance?.AddDrop(1, NContainerGame.Things);
        Node.SetActive(false);
    }
}
