using System.Globalization;
using System.Text;

namespace Client.Battle;

/// <summary>
/// How a battle stands between two launches, to the last bit. The two ends of a fair match compare such texts, and an end
/// that has gone astray takes one over. It begins with whose turn it is: "A2|...".
/// </summary>
public static class ExactState
{
    private const int Common = 7;

    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NBattleFieldTurnState Turns => NGlobal.BFTurnState;

    public static string Write()
    {
        bool attack = Phase.ActiveActor?.ActorSide != EActorSide.EAS_Defence;
        var text = new StringBuilder();
        Line(text, $"{(attack ? 'A' : 'D')}{Phase.ActiveIndex}", Phase.CurAttackHP.Raw, Phase.CurDefenceHP.Raw, Phase.TurnCount, Turns.ActiveAttackIndex, Turns.ActiveDefenceIndex,
            string.Join(',', Enumerable.Range(0, NCustomRandom.StreamCount).Select(NGlobal.CustomRandom.Mark)));
        foreach (var actor in Phase.ActorGroup.ActorList.Where(IsKept))
        {
            Line(text, actor.InstanceID, actor.HP.Raw, actor.Place.x.Raw, actor.Place.z.Raw, actor.OrigQuat.y.Raw, string.Join(',', actor.CurCDs),
                string.Join(',', actor.BuffQueue.BuffObjList.Select(static buff => $"{buff.BuffID}x{buff.TurnCount}")));
        }

        return text.ToString();
    }

    /// <summary>Units that aren't there, or that the text doesn't know, stay as they are.</summary>
    public static void Apply(string state)
    {
        string[][] lines = [.. state.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(static line => line.Split('|'))];
        if (lines is not [{ Length: Common } common, .. var units])
            throw new FormatException("The state of the battle can't be read.");

        foreach (string[] unit in units)
        {
            if (Phase.ActorGroup.ActorList.Find(actor => IsKept(actor) && actor.InstanceID == unit[0]) is { } actor)
                actor.Sync(Fixed(unit[1]), new(Fixed(unit[2]), actor.Place.y, Fixed(unit[3])), new(0, Fixed(unit[4]), 0), Numbers(unit[5]));
        }

        (Phase.CurAttackHP, Phase.CurDefenceHP) = (Fixed(common[1]), Fixed(common[2]));
        (Phase.TurnCount, Turns.ActiveAttackIndex, Turns.ActiveDefenceIndex) = (Number(common[3]), Number(common[4]), Number(common[5]));
        NGlobal.CustomRandom.DrawTo(Numbers(common[6]));
    }

    private static bool IsKept(NActor actor) => actor.Type is not (EActorType.EAT_Empty or EActorType.EAT_Scene);

    private static void Line(StringBuilder text, params ReadOnlySpan<object> values)
    {
        for (int i = 0; i < values.Length; i++)
            text.Append(i > 0 ? "|" : "").Append(CultureInfo.InvariantCulture, $"{values[i]}");
        text.Append('\n');
    }

    private static FP Fixed(string text) => FP.FromRaw(long.Parse(text, CultureInfo.InvariantCulture));

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static int[] Numbers(string text) => [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Number)];
}
