/*
 * Works out what the first phase needs and gets it ready in two ways. The constructor asks for
 * models, sounds, icons and scenery at once, while the templates of the scene and the effects go
 * into a queue. Repeated calls of Advance empty that queue in slices of time; IsDone and Progress
 * follow the queue alone.
 */
using System.Diagnostics;

namespace Client.BattleView;

/// <summary>
/// Reads what a battle begins with before its scene opens. Files are read beside the frames; effects are made a few at a time,
/// so that what shows meanwhile goes on moving.
/// </summary>
internal sealed class BattlePreload
{
    private static readonly TimeSpan EachFrame = TimeSpan.FromMilliseconds(8);

    private readonly Queue<string> _templates = [];
    private readonly Texture[] _icons = [];
    private readonly int _all;

    public BattlePreload(LevelSceneData record)
    {
        // Without a map, a first phase or its data the queue stays empty, so IsDone is true from
        // the start.
        if (NGlobal.MapInfoList[record.levelid] is not { phaseList: [var first, ..] } map || NGlobal.SysPhaseInfoList[first] is not { } phase)
            return;

        var beasts = (record.shenShouInfo ?? []).Concat(record.enemyShenShouInfo ?? []).Select(static beast => beast.ShenshouId);
        var needs = new PhaseNeeds(map, phase, (record.playerCardInfo ?? []).Concat(record.enemyPlayerCardInfo ?? []), beasts);
        foreach (string model in needs.Models)
            ModelAsset.Prepare(model);
        _templates.Enqueue("Scenes/" + NManagerScene.Battle);
        // PhaseNeeds lists an effect once for each use, but its template is prepared only once.
        foreach (string effect in needs.Effects.Distinct().Where(static name => name.Length > 0))
            _templates.Enqueue(NManagerEffect.EffectPath(effect));
        foreach (string sound in needs.Audios)
            NManagerAudio.Prepare(sound);
        // The measure for Progress: with 10 queued and 4 left it gives 0.6.
        _all = _templates.Count;
        _icons = [.. needs.Icons.Select(Texture.Load)];
        if (NGlobal.LevelInfoList[map.LevelSceneID] is { } scenery)
            NGlobal.SceneAssemble.Prepare(scenery);
    }

    public bool IsDone => _templates.Count == 0;

    /// <summary>From 0 to 1.</summary>
    public float Progress => IsDone ? 1 : 1 - (float)_templates.Count / _all;

    public void Advance()
    {
        foreach (var icon in _icons)
            Screen.Canvas?.Prepare(icon);

        // The time is checked before each template, so a slow one can run past the 8 ms.
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < EachFrame && _templates.TryDequeue(out string? template))
            Templates.Prepare(template);
    }
}
