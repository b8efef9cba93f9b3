/*
 * Limits how often foes talk and prompts them when the player dawdles. MaySpeak grants a line by
 * chance and sets a flag that silences later ones; Update clears that flag after four unbroken
 * seconds of hesitation and asks the living foes to speak.
 */
namespace Client.BattleView;

/// <summary>What foes say: not always, and one at a time.</summary>
public sealed partial class BattleView
{
    private const float Hesitation = 4;

    private float waitPlayerTime = Hesitation;
    private bool _somebodySpoke;

    [Authored] public NMonsterSpeakItem montserSpeakObj { get; set; } = null!;
    [Authored] public Node monsterSpeakObjGroup { get; set; } = null!;

    /// <summary>The player could launch a hero and doesn't.</summary>
    private static bool Hesitates => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim }
        && NGlobal.MBattleField.ControlState == 0
        && !Mode.IsRealTime
        && Mode.Rules.LevelType is LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare or LevelType.ELTYPE_DEMON;

    /// <summary>Whether a foe says something now. Nobody is too late for last words.</summary>
    public bool MaySpeak(NActor actor, ESpeakType about)
    {
        var parameters = NGlobal.ParameterInfo;
        int chance = actor is NActorBoss ? parameters.BossDailogProbability : parameters.MonsterDailogProbability;
        // The roll is 1 to 100, so a chance of 30 passes 30 times in 100, 0 never and 100 always.
        // A boss's last words get past the flag but still have to pass the roll.
        if (_somebodySpoke && about != ESpeakType.ESpeak_BossDead || Random.Shared.Next(1, 101) > chance)
            return false;

        return _somebodySpoke = true;
    }

    public NMonsterSpeakItem NewBubble()
    {
        var bubble = montserSpeakObj.Node.Clone(monsterSpeakObjGroup);
        bubble.SetActive(true);
        return bubble.Get<NMonsterSpeakItem>()!;
    }

    protected override void Update()
    {
        // A single frame without hesitation puts the full wait back.
        waitPlayerTime = Hesitates ? waitPlayerTime - Time.Delta : Hesitation;
        if (waitPlayerTime > 0)
            return;

        (waitPlayerTime, _somebodySpoke) = (Hesitation, false);
        // The flag has to be cleared before this loop, or an earlier line would keep all of them
        // silent.
        foreach (var actor in Group.DefenceList)
        {
            if (actor is NActorPawn or NActorBoss && !actor.IsDead)
                actor.Looks.Speak(ESpeakType.ESpeak_Waiting);
        }
    }
}
