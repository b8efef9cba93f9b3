/*
 * Runs particle systems on delays that it counts itself. OnEnable moves the delays out of the
 * systems into _startDelays, so it must have run before PlayEffect, which starts each system at
 * once or through the After routine.
 */
using System.Collections;

namespace Client.Presentation;

/// <summary>Particle systems that start together, each after its own delay.</summary>
public sealed class NEffectParticle : NEffect
{
    private float[]? _startDelays;

    [Authored(Gathers = true, Optional = true)] public ParticleSystem[] Systems { get; set; } = [];

    public override string ClassName => "EffectParticle";

    public override bool Live => Array.Exists(Systems, static s => s.IsAlive());

    protected override void OnEnable()
    {
        // Taken only once: a second pass would read back the zeros written below and lose the
        // delays.
        if (_startDelays != null)
            return;

        // The part waits itself, so that a part that is stopped before its time shows nothing.
        _startDelays = Array.ConvertAll(Systems, static s => s.StartDelayMultiplier);
        foreach (var system in Systems)
            system.StartDelayMultiplier = 0;
    }

    protected override void PlayEffect()
    {
        for (int i = 0; i < Systems.Length; i++)
        {
            // Cleared even on an inactive node, so that nothing of the last run is left over.
            Systems[i].Stop();
            Systems[i].Clear();
            if (!Node.ActiveInHierarchy)
                continue;

            if (_startDelays![i] > 0)
                StartRoutine(After(_startDelays[i], Systems[i]));
            else
                Systems[i].Play();
        }
    }

    protected override void StopEffect(bool bImmediate)
    {
        foreach (var system in Systems)
        {
            system.Stop();
            if (bImmediate)
                system.Clear();
        }
    }

    private static IEnumerator After(float delay, ParticleSystem system)
    {
        yield return delay;
        // The node may have been switched off during the wait.
        if (system.Node.ActiveInHierarchy)
            system.Play();
    }
}
