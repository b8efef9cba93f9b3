namespace Client.BattleView;

/// <summary>A bolt, ring or buff with the effects of its row. A buff is seen on its bearer.</summary>
public sealed class SkillLooks : ActionLooks
{
    private readonly EffectSet _set;

    public SkillLooks(NActionObj action)
    {
        var bearer = action is NBuff ? action.To : null;
        _set = new(bearer?.Node ?? action.Node, action.Seen.Effect, action.Seen.Audio, bearer?.SizeType ?? ESizeType.EST_1);
    }

    public override void Play(string key)
    {
        _set.Play(key);
        _set.PlayAudio(key);
    }

    public override void PlayAt(string key, TSVector2 place) => _set.Play(key, place.OnGround());

    public override void Stop(string key) => _set.Stop(key);

    public override void Remove() => _set.Clear();
}
