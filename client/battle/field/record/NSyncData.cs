using System.Globalization;

namespace Client.Battle;

/// <summary>The state of the field as two texts, for the other players of a room and for the record of a battle.</summary>
public static class NSyncData
{
    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NBattleFieldTurnState Turns => NGlobal.BFTurnState;
    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;

    /// <summary>Every unit: "name?health?place?direction?waits|".</summary>
    public static string SyncActorData
    {
        get => string.Concat(Phase.ActorGroup.ActorList.Where(IsKept).Select(static actor => Write(actor) + "|"));
        set
        {
            var units = new Dictionary<string, NActor>();
            foreach (var actor in Phase.ActorGroup.ActorList.Where(IsKept))
                units.TryAdd(actor.InstanceID, actor);

            foreach (var element in value.Split('|', StringSplitOptions.RemoveEmptyEntries))
            {
                if (element.Split('?') is not [var id, var health, var place, var turned, var waits] || !units.TryGetValue(id, out var actor))
                    continue;

                int[] counts = waits.ToIs();
                if (counts.Length != actor.CurCDs.Length)
                    throw new FormatException($"The waits \"{waits}\" aren't those of {id}.");
                actor.Sync(FP.Parse(health), Vector(place), Vector(turned), counts);
            }
        }
    }

    /// <summary>Both pools, the turns, whose turn it is, and the clock. A shorter text sets only what it has.</summary>
    public static string SyncCommonData
    {
        get => string.Join('|', Phase.CurAttackHP, Phase.CurDefenceHP, Phase.TurnCount,
            Turns.ActiveAttackIndex, Turns.ActiveDefenceIndex, Mode.TimeLimit, Mode.ElapsedTime);
        set
        {
            var fields = value.Split('|');
            for (int i = 0; i < fields.Length && fields[i].Length > 0; i++)
                Apply(i, fields[i]);
        }
    }

    private static void Apply(int field, string text)
    {
        switch (field)
        {
            case 0: Phase.CurAttackHP = FP.Parse(text); break;
            case 1: Phase.CurDefenceHP = FP.Parse(text); break;
            case 2: Phase.TurnCount = int.Parse(text, CultureInfo.InvariantCulture); break;
            case 3: Turns.ActiveAttackIndex = int.Parse(text, CultureInfo.InvariantCulture); break;
            case 4: Turns.ActiveDefenceIndex = int.Parse(text, CultureInfo.InvariantCulture); break;
            case 5: Mode.TimeLimit = FP.Parse(text); break;
            case 6: Mode.ElapsedTime = FP.Parse(text); break;
        }
    }

    private static bool IsKept(NActor actor) => actor.Type != EActorType.EAT_Empty;

    private static string Write(NActor actor) =>
        $"{actor.InstanceID}?{actor.HP}?{actor.Place.ToS()}?{actor.OrigQuat.ToS()}?{string.Join(',', actor.CurCDs)}";

    private static TSVector Vector(string text) =>
        text.Split(',') is [var x, var y, var z] ? new(FP.Parse(x), FP.Parse(y), FP.Parse(z)) : TSVector.zero;
}
