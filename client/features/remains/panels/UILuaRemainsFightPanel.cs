namespace Client.Features;

/// <summary>Shows a fight on the map, which the server has decided already.</summary>
public sealed class UILuaRemainsFightPanel : NViewBase
{
    [Authored] public NEventRemainsSet3DActor figures { get; set; } = null!;

    private static NDataRemainsPackage State => NGlobal.MGame.RemainsPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int hero = NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(State.Fight_MyActorId);
        Push("_heroName", NManagerGame.HeroName(State.Fight_MyActorId));
        Push("_enemyName", NGlobal.MonsterInfoList[State.Fight_EnemyActorId]?.Name);
        Push("_heroPower", State.Fight_MyFightNum);
        Push("_enemyPower", State.Fight_EnemyFightNum);

        Push("_fight", NIntent.With(
            ("_actorid_1", NGlobal.MRemainsTerrain?.Get3DModel(hero, 0, isForwardScript: false)),
            ("_actorid_2", NGlobal.MRemainsTerrain?.Get3DModel(State.Fight_EnemyActorId, data?.Value<int>("_enemyIndex") ?? 0, isForwardScript: true))));
    }

    /// <summary>What the fight has changed on the map shows when the figures have gone.</summary>
    public override void KeyBack() => figures.ClosePanel();

    protected override void Start() => TreeRoot?.AddListener("_managerFight", (_, _) =>
        Push("_outcome", State.Fight_IsPlayAnimFinish ? -1 : State.Fight_IsMyWin ? 0 : 1));
}
