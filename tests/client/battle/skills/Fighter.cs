namespace Client.Tests;

/// <summary>A unit with the numbers that a test gives it. It does nothing by itself.</summary>
internal sealed class Fighter : NActor
{
    public const int Skill = 310111;

    public override EActorType Type => EActorType.EAT_Monster;

    /// <summary>Every change of its health.</summary>
    public List<HPChange> Felt { get; } = [];

    /// <summary>Puts it on the field, with one skill of its own level.</summary>
    public static Fighter Stand(EActorSide side, int level, FP attributes, int skillLevel = 1)
    {
        var fighter = new Node("fighter").Add<Fighter>();
        fighter.ActorSide = side;
        fighter.InstanceID = fighter.Node.Name;
        fighter.ActorInfo = NGlobal.SummonInfoList[130001]!;
        fighter.Level = level;
        fighter.HP = fighter.OrigHP = 100_000;
        for (var attribute = BattleAttribute.PAttack; attribute < BattleAttribute.Count; attribute++)
            fighter[attribute] = attributes;
        fighter.OrigPDefence = fighter.OrigMDefence = attributes;
        fighter.InitSkill([(0, [Skill], 0, skillLevel)]);
        return fighter;
    }

    public void Is(NActorInfo row) => ActorInfo = row;

    /// <summary>Lets launched heroes touch it.</summary>
    public void HasBody(FP radius)
    {
        BodyRadius = radius;
        Physx = Node.Add(new NPhysxCircle { Actor = this, Radius = radius });
        Quality = 20;
    }

    public Fighter With(BattleAttribute attribute, FP value)
    {
        this[attribute] = value;
        return this;
    }

    public Fighter With(FP realDamageRatio, FP injuryIncrease, FP injuryDecrease)
    {
        PRealDamageRatio = MRealDamageRatio = realDamageRatio;
        InjuryIncrease = injuryIncrease;
        InjuryDecrease = injuryDecrease;
        return this;
    }

    public override void ChangeHP(HPChange change)
    {
        Felt.Add(change);
        base.ChangeHP(change);
    }

    /// <summary>Does something to another one, as its skill would.</summary>
    public void Use(NActionInfo action, Fighter to)
    {
        to.Felt.Clear();
        NGlobal.MAction.OnActions(Skill, to.Place, this, to, [to], TSVector2.up, [action], weak: false);
    }

    /// <summary>Lets one turn pass for its buffs.</summary>
    public void PassTurn()
    {
        BuffQueue.SubTurnCount(EActorSide.EAS_Attack, bIgnoreActorSide: true);
        BuffQueue.TurnBuff(EActorSide.EAS_Attack, bIgnoreActorSide: true);
    }
}
