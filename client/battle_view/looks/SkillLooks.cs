namespace Client.BattleView;

/// <summary>A bolt, ring or buff with the effects of its row. A buff is seen on its bearer.</summary>
public sealed class SkillLooks : ActionLooks
{
    private readonly Node _node;

    /// <summary>A buff's effects go with its bearer, but lie as the action went that brought it.</summary>
    private readonly Node _stand;
    private readonly EffectSet _set;

    public SkillLooks(NActionObj action)
    {
        var bearer = action is NBuff ? action.To : null;
        _node = action.Node;
        _stand = bearer is null ? _node : new("buff", bearer.Node) { LocalEuler = _node.LocalEuler };
        var size = (bearer ?? action.Owner)?.SizeType ?? ESizeType.EST_1;
        _set = new(_stand, action.Seen.Effect, action.Seen.Audio, () => size)
        {
            Points = (bearer?.Looks as FigureLooks)?.Points ?? [],
        };
    }

    public override void Play(string key)
    {
        _set.Play(key);
        _set.PlayAudio(key);
    }

    public override void PlayAt(string key, TSVector2 place) => _set.Play(key, place.OnGround());

    public override void Stop(string key)
    {
        _set.StopOnceSeen(key);
        _set.StopAudio(key);
    }

    public override void Face(TSVector2 direction) => _node.LocalEuler = _stand.LocalEuler = new(0, GroundShapes.Yaw(direction), 0);

    public override void Remove()
    {
        _set.Clear();
        if (_stand != _node)
            _stand.Destroy();
    }
}
