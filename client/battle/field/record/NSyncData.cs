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
            case 2: Phase.TurnCount = Turn(text); break;
            case 3: Turns.ActiveAttackIndex = Turn(text, first: -1); break;
            case 4: Turns.ActiveDefenceIndex = Turn(text, first: -1); break;
            case 5: Mode.TimeLimit = FP.Parse(text); break;
            case 6: Mode.ElapsedTime = FP.Parse(text); break;
        }
    }

    /// <summary>Heroes and patterns are found by it, beginning anew after the last of them. No battle comes to so many.</summary>
    private static int Turn(string text, int first = 0) =>
        int.Parse(text, CultureInfo.InvariantCulture) is < 100_000 and var turn && turn >= first ? turn : throw new FormatException($"{text} is no turn.");

    private static bool IsKept(NActor actor) => actor.Type != EActorType.EAT_Empty;

    private static string Write(NActor actor) =>
        $"{actor.InstanceID}?{actor.HP}?{actor.Place.ToS()}?{actor.OrigQuat.ToS()}?{string.Join(',', actor.CurCDs)}";

    private static TSVector Vector(string text) =>
        text.Split(',') is [var x, var y, var z] ? new(Near(x), Near(y), Near(z)) : TSVector.zero;

    /// <summary>No place and no angle of a battle is farther from 0.</summary>
    private static FP Near(string text) =>
        FP.Parse(text) is var value && value > -1000 && value < 1000 ? value : throw new FormatException($"Nothing can be at {text}.");
}
