using Protocol;

namespace Trials;

/// <summary>A battle of the computer's.</summary>
internal sealed class Trial : IBattleView
{
    private const int Longest = 90_000;

    private int _launches;
    private bool _won;
    private bool _ended;

    public static Outcome Fight(LevelSceneData record, int seed)
    {
        var trial = new Trial();
        var loop = new Loop { Failed = static e => throw new InvalidOperationException("A battle has broken.", e) };
        var field = BattleWorld.Open(new Node("battle"), trial);
        NGlobal.CustomRandom.Seed = seed;
        field.AutoBattle = true;
        field.Begin(record);
        while (!trial._ended && NGlobal.ManagerUpdate.Step < Longest)
            loop.Step(0.1);

        var group = NGlobal.MPhase.ActorGroup;
        double left = record.gameType == EGameType.EGT_Practice ? 1 - Share(group.DefenceList) : trial._won ? Share(group.AttackList) : -Share(group.DefenceList);
        return new(trial._won, left, trial._launches, NGlobal.MBattleField.CurrentRound, NGlobal.ManagerUpdate.Step * FP.DeltaTime.AsDouble() / 60);
    }

    void IBattleView.BeginTurn(int index, bool own) => _launches += own ? 1 : 0;

    void IBattleView.Ended(EBattleRes result, bool quit) => (_ended, _won) = (true, result == EBattleRes.EBR_Win);

    void IBattleView.OpenMenu(bool withMenu) => _ended = true;

    private static double Share(IEnumerable<NActor> team)
    {
        NActor[] alive = [.. team.Where(static actor => actor.OrigHP > 0)];
        return alive.Length == 0 ? 0 : alive.Average(static actor => Math.Clamp((actor.HP / actor.OrigHP).AsDouble(), 0, 1));
    }
}

/// <param name="Left">The share of health that the winners keep, below zero for the enemies. In a trial, what was done to the boss.</param>
/// <param name="AtBoss">The launches that stars go by, where there is a boss.</param>
/// <param name="Minutes">At the usual speed.</param>
internal readonly record struct Outcome(bool Won, double Left, int Launches, int AtBoss, double Minutes);
