/*
 * Runs the show fight as three routines that share createNum, HeroType and the controllers with
 * TreeData and Place. Begin starts Announce, which hides the start panel after 3.67 seconds and
 * starts Fight, an endless round in which each hero throws and the monster answers. Finish starts
 * Win, which stops the other two, lets the heroes cheer and pushes the ids. Models load meanwhile,
 * so createNum counts the figures still to come.
 */
using System.Collections;
using System.Numerics;

namespace Client.Ui;

/// <summary>The course of the fight.</summary>
public partial class NEventMarketSetFight3DActor
{
    private const float StartTime = 3.67f;
    private const float FlightTime = 0.5f;
    private const float CheerTime = 3;

    private static readonly Vector3[] HerosPosition = [default, default, default];
    private static readonly Vector3[] MonsterPosition = [new(190, 0, 3340), new(0, 0, 3170), new(-160, 0, 3440)];
    private static readonly Vector3[] HerosPosition1 = [new(50000, 800, -860), new(50860, 800, -700), new(51900, 800, -750)];
    private static readonly Vector3[] MonsterPosition1 = [new(50000, 800, 1700), new(50860, 800, 1700), new(51900, 800, 1700)];

    private Routine? _start;
    private Routine? _fight;
    private Routine? _win;

    /// <summary>What the heroes throw, by their class.</summary>
    [Authored] public Node[] HeroFireball { get; set; } = [];
    [Authored] public Node[] Herosheshou { get; set; } = [];
    [Authored] public Node[] Herolight { get; set; } = [];

    /// <summary>What shows on those who are hit, and the monster's fire.</summary>
    [Authored] public ParticleSystem[] HeroHit { get; set; } = [];
    [Authored] public ParticleSystem effectdrahit { get; set; } = null!;
    [Authored] public Node effectgamefire { get; set; } = null!;

    private static void Play(string sound) => NManagerSoundEffect.Instance?.PlayGameSound(sound);

    private void Begin()
    {
        StopFight();
        // Tells TreeData and Win that a fight has begun; Hide clears it.
        created = true;
        _start = StartRoutine(Announce());
    }

    /// <summary>
    /// Replaces an end already under way, so its push isn't made twice. The fight itself runs on
    /// until Win stops it.
    /// </summary>
    private void Finish()
    {
        _win?.Stop();
        _win = StartRoutine(Win());
    }

    private void StopFight()
    {
        _start?.Stop();
        _fight?.Stop();
        _win?.Stop();
    }

    private IEnumerator Announce()
    {
        yield return StartTime;
        m_startPanel.SetActive(false);
        _fight = StartRoutine(Fight());
    }

    /// <summary>
    /// A hero's turn takes 4.05 seconds plus the length of the monster's hit animation.
    /// </summary>
    private IEnumerator Fight()
    {
        while (true)
        {
            for (int hero = 0; hero < Heroes; hero++)
            {
                while (createNum != 0)
                    yield return 0.5f;
                // Checked after the wait, because a hero whose model can't be had becomes NoHero
                // only once it has been counted.
                if (HeroType[hero] == NoHero)
                    continue;

                HeroController[hero]?.SetState(EAnimState.EAS_Skill01, true);
                yield return 0.5f;
                Throw(hero);
                // A little longer than FlightTime, so the missile arrives before it is hidden.
                yield return 0.55f;

                PutBack(hero);
                MonsterController?.SetState(EAnimState.EAS_Hit, true);
                effectdrahit.Play();
                Play("xiaoshitouren_die");
                yield return MonsterController?.Length(EAnimState.EAS_Hit) ?? 0;

                MonsterController?.SetState(EAnimState.EAS_Skill05, true);
                yield return 1f;
                // It stays active after a turn, so it is switched off first to start anew.
                effectgamefire.SetActive(false);
                effectgamefire.SetActive(true);
                Play("znmo_Jskill");
                yield return 1f;

                Play("jituke_Askill_Hit");
                HitHeroes();
                yield return 1f;
            }

            // With no heroes at all the inner loop never pauses; without this wait the routine
            // would spin forever.
            yield return 0.5f;
        }
    }

    private IEnumerator Win()
    {
        // If a fight has begun, this waits 0.3 seconds once. If the bag came already finished,
        // created is false and it waits until createNum is 0, so that the figures are there to
        // cheer.
        do
            yield return 0.3f;
        while (!created && createNum != 0);

        AchorTop.SetActive(false);
        // Stopped before the last poses are set, or Fight would overwrite them. StopFight won't do
        // here, as it also stops this routine.
        _start?.Stop();
        _fight?.Stop();
        MonsterController?.SetState(EAnimState.EAS_Escape, false);
        for (int hero = 0; hero < Heroes; hero++)
        {
            if (HeroType[hero] != NoHero)
                HeroController[hero]?.SetState(EAnimState.EAS_Win, true);
        }

        yield return CheerTime;
        Push("_OpenExploreDragon", _ids);
    }

    private void HitHeroes()
    {
        for (int hero = 0; hero < Heroes; hero++)
        {
            if (HeroType[hero] == NoHero)
                continue;

            HeroController[hero]?.SetState(EAnimState.EAS_Hit, true);
            HeroHit[hero].Play();
        }
    }

    private void Throw(int hero)
    {
        var (missile, _, goal, sound) = Missile(hero);
        missile.SetActive(true);
        // Local, like the start that PutBack restores.
        Move.To(missile, goal, FlightTime, local: true);
        Play(sound);
    }

    private void PutBack(int hero)
    {
        var (missile, start, _, _) = Missile(hero);
        PutBack(missile, start);
    }

    /// <summary>
    /// The class picks the missile, its path and its sound. NoHero would fall into the last case,
    /// so Fight skips such heroes beforehand.
    /// </summary>
    private (Node Missile, Vector3 Start, Vector3 Goal, string Sound) Missile(int hero) => (EClassType)HeroType[hero] switch
    {
        EClassType.Sorceress => (HeroFireball[hero], HerosPosition[hero], MonsterPosition[hero], "blow_2"),
        EClassType.Shooter => (Herosheshou[hero], HerosPosition[hero], MonsterPosition[hero], "shaxie_skill01_blot"),
        _ => (Herolight[hero], HerosPosition1[hero], MonsterPosition1[hero], "cocgln_Askill_03"),
    };

    /// <summary>
    /// TreeData calls this for each bag before acting on it. It resets the missiles of all classes,
    /// whatever HeroType says, and needs three entries in each array.
    /// </summary>
    private void PutBackEffects()
    {
        effectgamefire.SetActive(false);
        for (int hero = 0; hero < Heroes; hero++)
        {
            PutBack(HeroFireball[hero], HerosPosition[hero]);
            PutBack(Herosheshou[hero], HerosPosition[hero]);
            PutBack(Herolight[hero], HerosPosition1[hero]);
        }
    }

    private static void PutBack(Node missile, Vector3 start)
    {
        // Comes first, since a move still running would carry the missile away from its start
        // again.
        Move.Stop(missile);
        missile.SetActive(false);
        missile.LocalPosition = start;
    }
}
