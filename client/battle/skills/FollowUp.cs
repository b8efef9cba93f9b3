using System.Runtime.CompilerServices;

namespace Client.Battle;

/// <summary>A skill that a bolt, a ring, a buff or a threshold fires, with what it sets off.</summary>
public sealed record FollowUp(NFSkillInfo Skill, NActionInfo[] Actions)
{
    /// <summary>Each as long as its row.</summary>
    private static readonly ConditionalWeakTable<NFSkillInfo, FollowUp> Known = [];

    /// <summary>The follow-up skills of a list of ids; one without a row is reported and left out.</summary>
    public static FollowUp[] Of(int[]? ids) => ids is null ? [] : [.. ids.Select(Of).OfType<FollowUp>()];

    public static FollowUp? Of(int id)
    {
        if (NGlobal.FSkillInfoList[id] is not { } row)
        {
            Log.Error($"Can not find id {id} in FSkillInfoList");
            return null;
        }

        return Known.GetValue(row, static row => new(row, NFSkillInfo.String2ActionInfos(row.ActionInfo) ?? []));
    }
}
