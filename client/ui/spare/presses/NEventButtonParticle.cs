/*
 * Plays the particle systems found below m_particle when the node is pressed; letting go is
 * ignored and stops nothing.
 */
namespace Client.Ui;

/// <summary>Plays an effect with each press.</summary>
public sealed class NEventButtonParticle : Component
{
    [Authored] public Node m_particle { get; set; } = null!;

    internal void OnPress(bool pressed)
    {
        if (!pressed)
            return;

        foreach (var system in m_particle.GetAllBelow<ParticleSystem>())
            system.Play();
    }
}
