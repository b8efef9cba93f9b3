using System.Numerics;

namespace Client.BattleView;

/// <summary>What the tutorial and the scripts want to know of a battle, and what scripts may do to its panels.</summary>
public sealed partial class NContainerGame
{
    private const int FierceBoss = 2;
    private const int AllStars = 3;

    /// <summary>Where the tutorial can point.</summary>
    [Authored] public NForestTree lessons { get; set; } = null!;

    /// <summary>Sees the panels.</summary>
    [Authored] public Camera m_pUICam { get; set; } = null!;

    public bool IsBossPhase => Field.IsBossPhase;

    public bool IsPlayersTurn => GameTurnState == PlayersTurn;

    /// <summary>Launches in which a boss should fall.</summary>
    public int RoundLimit { get => Field.RoundLimit; set => Field.RoundLimit = value; }

    /// <summary>It is read as one more than it was written.</summary>
    public int CurrentRound { get => Field.CurrentRound; set => Field.CurrentRound = value + 1; }

    /// <summary>What the hits of this turn have done.</summary>
    public float hitAllNumber { get; set; }

    private static NManagerBattleField Field => NGlobal.MBattleField;
    private static NMapInfo? Level => NGlobal.MapInfoList[NGlobal.MGame.SelectLevelID];

    public bool IsBossLevel() => Level?.BossType == FierceBoss;

    /// <summary>Whether the player has had all stars of this level before.</summary>
    public bool Is3Star() => NGlobal.MGame.LevelDataByLevelId(NGlobal.MGame.SelectLevelID)?.Star == AllStars;

    /// <summary>The hero of the player's side whose turn it is; -1 while the other side has it.</summary>
    public int CurrentActorId() =>
        NGlobal.MPhase.ActiveActor is { } actor && actor.ActorSide == Mode.ThisActorSide ? NManagerGame.BaseActorId(actor.ActorInfo.ID) : -1;

    /// <summary>Whether a hero's active skill is ready.</summary>
    public bool ActorSkillCdEmpty(int actorId) => playerControl.PlayerItemByActorId(actorId)?.heroOk.ActiveInHierarchy ?? false;

    /// <summary>Whether the first of an ancient level's two battles was won, for 1, or lost, for anything else.</summary>
    public bool AncientBattle1Result(int gameResult) => IsBattle1Win(gameResult);

    /// <inheritdoc cref="AncientBattle1Result"/>
    public bool AncientBattle2Result(int gameResult) => IsBattle2Win(gameResult);

    /// <inheritdoc cref="AncientBattle1Result"/>
    public bool IsBattle1Win(int result) => AncientResult(1, result);

    /// <inheritdoc cref="AncientBattle1Result"/>
    public bool IsBattle2Win(int result) => AncientResult(2, result);

    public FP GetTarrainAttack() => Field.GetTarrainAttack();

    public void OpenMenu(NIntent panelData)
    {
        SoftenMusic();
        Field.SetControlState(EControlState.ECS_GAMEUI);
        gameMenu.OpenPanel(panelData);
    }

    public void CloseMenu() => gameMenu.ClosePanel();

    /// <summary>What a battle leaves of both sides, as those modes tell it whose wounds stay: "health,charge;" for each hero.</summary>
    public void CheckHpMp(EBattleRes eBR, out string actorhpmp, out string enemyhpmp, out string shenshouhp, out string enemyshenshouhp)
    {
        var level = Mode.Rules.LevelType;
        (actorhpmp, enemyhpmp, shenshouhp, enemyshenshouhp) = HpMpTexts.Of(eBR, monsters: level == LevelType.ELTYPE_DEMON);
        if (eBR == EBattleRes.EBR_Lose && level is not (LevelType.ELTYPE_DEMON or LevelType.ELTypeGodRoad or LevelType.ELTypeCloister))
            enemyhpmp = enemyshenshouhp = "";
    }

    /// <summary>What draws the player's panel.</summary>
    public Panel? GetRootPanel() => playerControl.Node.GetAbove<Panel>();

    /// <summary>There is nothing to do: a hero's place on the panel shows its skill by itself.</summary>
    public void SetHeroASkill(int actorindex) { }

    public void HideCombo() => panelCombo.Hide();

    /// <summary>From a place on the panels to the one that lies there in the world, and back.</summary>
    public Double3 HudPointToWorld(Double3 vHudPos) => Camera.Main?.ScreenToWorld(m_pUICam.WorldToScreen(vHudPos) with { Z = 0 }) ?? Double3.Zero;
    public Double3 WorldToHudPoint(Double3 vWorldPos) => Camera.Main is { } eye ? ScreenToHudPoint(eye.WorldToScreen(vWorldPos) with { Z = 0 }) : Double3.Zero;
    public Double3 ScreenToHudPoint(Vector3 screenPos) => m_pUICam.ScreenToWorld(screenPos);
    public Vector3 HudToScreenPoint(Double3 hudPos) => m_pUICam.WorldToScreen(hudPos);

    private bool AncientResult(int battle, int result) => NGlobal.MGame.AncientPackage.times == battle && GameResult == (result == 1);
}
