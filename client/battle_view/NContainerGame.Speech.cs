namespace Client.BattleView;

/// <summary>What foes say in the Chinese edition: not always, and one at a time.</summary>
public sealed partial class NContainerGame
{
    private const float Hesitation = 4;

    /// <summary>It is the player's turn, and no hero has been touched yet.</summary>
    public bool isShowWaiting { get; set; }

    /// <summary>Seconds until foes lose their patience.</summary>
    public float waitPlayerTime { get; set; } = Hesitation;

    /// <summary>Above 1 somebody has spoken, and the others are silent.</summary>
    public int MonsterSpeakNum { get; set; } = 1;

    private static bool HasTalkers => Mode.Rules.LevelType
        is LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare or LevelType.ELTYPE_DEMON;

    /// <summary>Whether a foe says something now. In a room all are silent.</summary>
    public bool MaySpeak(NActor actor)
    {
        var parameters = NGlobal.ParameterInfo;
        int chance = actor is NActorBoss ? parameters.BossDailogProbability : parameters.MonsterDailogProbability;
        if (NGameConfig.ClientType != EClientType.China || NGlobal.MGame.IsOnline || MonsterSpeakNum > 1 || Random.Shared.Next(1, 101) > chance)
            return false;

        MonsterSpeakNum++;
        return true;
    }

    protected override void Update()
    {
        if (!isShowWaiting || (waitPlayerTime -= Time.Delta) > 0)
            return;

        (waitPlayerTime, MonsterSpeakNum) = (Hesitation, 1);
        foreach (var actor in Group.DefenceList)
        {
            if (actor is NActorPawn or NActorBoss && !actor.IsDead)
                actor.Looks.Speak(ESpeakType.ESpeak_Waiting);
        }
    }

    private void WatchForHesitation(EStageState state)
    {
        if (state is EStageState.ESS_TurnAttack or EStageState.ESS_StageStart)
            isShowWaiting = HasTalkers && !NGlobal.MGame.AutoAttack && !Mode.IsShared;
        else if (state == EStageState.ESS_TurnDefence)
            (isShowWaiting, MonsterSpeakNum) = (false, 1);
    }
}
