using System.Diagnostics.CodeAnalysis;

namespace Client.Battle;

/// <summary>
/// Fair matches: a launch isn't carried out where it is made. The server numbers it and sends it to both ends, which
/// carry out the same launches in the same order.
/// </summary>
public abstract partial class NBattleFieldState
{
    /// <summary>Of a launch only the direction counts. Made smaller, its squares stay within the numbers.</summary>
    private static readonly FP Hundredth = FP.FromFloat(0.01f);

    /// <summary>The launches as the server numbers them, in fair matches only.</summary>
    public FrameData<BattleMes>? FrameData { get; protected set; }
    public TurnData? TurnData { get; protected set; }
    protected LockStep? LockStep { get; set; }

    public void SetFaseForward(int tValue) => LockStep?.SetFaseForward(tValue);

    public void AddOneFrame(int frameindex, BattleMes battleMes) => FrameData?.AddOneFrame(frameindex, battleMes);

    public bool LockFrameTurn([MaybeNullWhen(false)] out BattleMes battleMes)
    {
        battleMes = null;
        return FrameData?.LockFrameTurn(out battleMes) == true;
    }

    /// <summary>Tells the server the launch in <see cref="TurnData"/>.</summary>
    public virtual void SendTurn() { }

    /// <summary>Carries out a launch that the server has sent. One for another hero, or without a direction, ends the turn.</summary>
    public void MsgHandle(BattleMes battleMes)
    {
        if (Phase.ActiveActor is not NActorHero hero)
            return;

        var direction = new TSVector2((int)battleMes.DirX, (int)battleMes.DirY) * Hundredth;
        bool valid = hero.ActorSide is EActorSide.EAS_Attack or EActorSide.EAS_Defence
            && Phase.ActorGroup.ListOf(hero.ActorSide).ElementAtOrDefault(battleMes.ItemIndex) == hero;
        if (!valid)
        {
            Log.Warning($"MsgHandle: ActiveActor is error, ID {hero.ActorInfo.ID} Name {hero.Node.Name} "
                + $"ItemIndex {battleMes.ItemIndex} ActiveIndex {Phase.ActiveIndex}");
        }

        bool launched = valid && !direction.IsZero;
        bool skill = launched && battleMes.PlaySkill;
        if (hero.CanASkill != skill)
        {
            hero.ClickASkill = skill;
            if (hero.PrepareASkill() != skill)
                Log.Warning($"MsgHandle: PrepareASkill is error, ID {hero.ActorInfo.ID} Name {hero.Node.Name}");
        }

        // The time may be over for a finger that still pulls.
        View.CancelAim();
        if (launched)
            AutoBattle(direction);
        else
            hero.CalculateTurn();
    }
}
