namespace Client.Battle;

public sealed partial class NManagerAI
{
    /// <summary>Tries launches all round and hands each with its track to a judge, until the judge has had enough.</summary>
    private void Scan(Stage stage, Func<TSVector2, ReadOnlySpan<NCrossPoint>, bool> goOn) => Scan(StartDirection(), stage, goOn);

    private void Scan(TSVector2 start, Stage stage, Func<TSVector2, ReadOnlySpan<NCrossPoint>, bool> goOn)
    {
        for (int i = 0; i < stage.Count; i++)
        {
            var direction = start.Rotated(stage.StepOrUsual * i);
            if (!goOn(direction, Track(stage.ASkill, direction)))
                return;
        }
    }

    private static TSVector2 StartDirection() => TSVector2.up.Rotated(Random.AIStartDirectionRnd);

    /// <summary>The track of one launch. Pick-ups that an earlier one has crossed lie there again.</summary>
    private ReadOnlySpan<NCrossPoint> Track(bool aSkill, TSVector2 direction)
    {
        if (_hero.Move is not NMoveDynamic move)
            return [];

        foreach (var prop in Group.PropList)
            prop.Reset();
        move.Speed = SpeedOf(aSkill);
        move.CalculateTrack(direction, EActorType.EAT_Hero);
        return move.Track;
    }

    /// <summary>A skill that is cast on the spot is aimed as if the hero ran: it meets what the first steps would.</summary>
    private FP SpeedOf(bool aSkill) => aSkill && _hero.ASkill.ASkillInfo?.StateFirstAttack != null
        ? TSMath.Min(_hero.Speed, _hero.HeroInfo.StateFirstAttackSpeed)
        : _hero.Speed;

    private static int Count(ReadOnlySpan<NCrossPoint> track, Func<NCrossPoint, bool> wanted)
    {
        int count = 0;
        foreach (var point in track)
        {
            if (wanted(point))
                count++;
        }

        return count;
    }

    /// <summary>Friends that a launch wakes: those good enough to have a skill for it, each once.</summary>
    private static int FriendsTouched(ReadOnlySpan<NCrossPoint> track)
    {
        int friends = 0;
        for (int i = 0; i < track.Length; i++)
        {
            if (Wakes(track[i]) && !TouchedBefore(track, i))
                friends++;
        }

        return friends;
    }

    private static bool Wakes(NCrossPoint point) =>
        point is { Type: ECrossPointType.ECPT_Same, Owner: { Quality: > 10, IsBarrier: false } };

    private static bool TouchedBefore(ReadOnlySpan<NCrossPoint> track, int at)
    {
        for (int i = 0; i < at; i++)
        {
            if (track[i].Type == ECrossPointType.ECPT_Same && track[i].Owner == track[at].Owner)
                return true;
        }

        return false;
    }
}
