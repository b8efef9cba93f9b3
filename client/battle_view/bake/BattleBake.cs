namespace Client.BattleView;

/// <summary>
/// Makes ready what a battle shows, so that nothing is loaded in the middle of it. While a phase is fought, what the next
/// one needs besides is made ready, a piece in each frame; when that begins, what it doesn't need is dropped.
/// </summary>
public sealed class BattleBake : Component
{
    private readonly Queue<string> _effects = [];
    private readonly Queue<string> _audios = [];
    private List<string> _bakedEffects = [];
    private HashSet<string> _bakedAudios = [];

    public void Begin(NSysPhaseInfo phase, NSysPhaseInfo? next)
    {
        var mode = NGlobal.MBattleField.BattleFieldState;
        var now = NeedsOf(phase, mode);
        Prepare(now);
        while (BakeNext())
        {
        }

        NGlobal.MEffect?.CullEffect(Without(_bakedEffects, now.Effects));
        NGlobal.MAudio?.CullAudio(_bakedAudios.Except(now.Audios));
        (_bakedEffects, _bakedAudios) = (now.Effects, now.Audios);
        if (next != null)
            Prepare(NeedsOf(next, mode));
    }

    protected override void Update() => BakeNext();

    private static PhaseNeeds NeedsOf(NSysPhaseInfo phase, NBattleFieldState mode)
    {
        var heroes = mode.CurAttackInfoList.Concat(mode.CurDefenceInfoList);
        var needs = new PhaseNeeds(NGlobal.MapInfoList[mode.Record.levelid], phase, heroes, [mode.ShenShouID, mode.EnemyShenShouID]);
        needs.Effects.AddRange(mode.FinaleEffects);
        return needs;
    }

    /// <summary>Those of a list that another one lacks; one that stands there twice is wanted twice.</summary>
    private static List<string> Without(List<string> all, List<string> others)
    {
        var left = new List<string>(all);
        foreach (var other in others)
            left.Remove(other);
        return left;
    }

    private void Prepare(PhaseNeeds needs)
    {
        foreach (var model in needs.Models)
            ModelAsset.Prepare(model);
        foreach (var effect in Without(needs.Effects, [.. _bakedEffects, .. _effects]))
            _effects.Enqueue(effect);
        foreach (var audio in needs.Audios.Except(_bakedAudios).Except(_audios))
            _audios.Enqueue(audio);
    }

    private bool BakeNext()
    {
        if (_effects.TryDequeue(out var effect))
        {
            _bakedEffects.Add(effect);
            NGlobal.MEffect?.BakeEffect([effect]);
        }
        else if (_audios.TryDequeue(out var audio))
        {
            _bakedAudios.Add(audio);
            NGlobal.MAudio?.BakeAudio([audio]);
        }
        else
        {
            return false;
        }

        return true;
    }
}
