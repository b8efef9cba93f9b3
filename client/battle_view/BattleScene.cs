namespace Client.BattleView;

/// <summary>The scene of a battle: it takes the start record that it was opened with and begins.</summary>
public sealed class BattleScene : Component
{
    [Authored] public NContainerGame view { get; set; } = null!;
    [Authored] public Node field { get; set; } = null!;

    /// <summary>What happens when the result is known: the lobby shows it, unless something else is wanted.</summary>
    public static Action<LevelSceneData, LevelEndData?> Ended { get; set; } = static (_, result) => NGlobal.MScene.OpenLobbyScene(result);

    protected override void Start()
    {
        // A developer who starts right here brings no record.
        var record = NGlobal.MScene.CurrentSceneData<LevelSceneData>(NManagerScene.SceneData)
            ?? (TestLevel.Instance.Alive() ? TrialGame.First() : null);
        if (record is null || NGlobal.MapInfoList[record.levelid] is not { } map)
        {
            Log.Error("There is no battle to begin.");
            view.Abandon();
            return;
        }

        view.Finished = result => Ended(record, result);
        view.scenery.Init(map, [.. map.phaseList.Select(static id => NGlobal.SysPhaseInfoList[id]!)]);
        NGlobal.MAudio?.BakeBGM(map);
        try
        {
            // Whoever has signed in has a server, which decides what battles bring.
            BattleWorld.Open(field, view, NGlobal.MGame.IsSignedIn ? new ServerReports() : null).Begin(record);
        }
        catch
        {
            // Nothing else would lead out of a battle that stays empty.
            field.SetActive(false);
            view.Abandon();
            throw;
        }

        if (map.Tarrain_Effect.Length > 0)
            view.Node.Add(new NTerrain { Effect = map.Tarrain_Effect, Eye = view.eye.Node });
        NGlobal.MBattleField.ClearControlState(EControlState.ECS_GAME);
        view.playerControl.ShowAuto();
        view.playerControl.ShowPlayers(record.Replay);
        view.calls.Node.SetActive(NGlobal.MBattleField.BattleFieldState is { IsShared: true, IsRealTime: false });
    }
}
