using System.Globalization;
using System.Text;

namespace Client.Battle;

/// <summary>
/// How a battle stands between two launches, to the last bit. By such texts the server sees that both ends of a fair match
/// have computed the same. It begins with whose turn it is: "A2|...".
/// </summary>
public static class ExactState
{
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

    private static bool IsKept(NActor actor) => actor.Type is not (EActorType.EAT_Empty or EActorType.EAT_Scene);

    private static void Line(StringBuilder text, params ReadOnlySpan<object> values)
    {
        for (int i = 0; i < values.Length; i++)
            text.Append(i > 0 ? "|" : "").Append(CultureInfo.InvariantCulture, $"{values[i]}");
        text.Append('\n');
    }
}
