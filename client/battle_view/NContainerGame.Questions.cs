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

    /// <summary>Launches in which a boss should fall, and which of them comes next.</summary>
    public int RoundLimit { get => Field.RoundLimit; set => Field.RoundLimit = value; }
    public int CurrentRound => Field.CurrentRound;

    /// <summary>What the hits of this turn have done.</summary>
    public float hitAllNumber => panelCombo.Damage;

    private static NManagerBattleField Field => NGlobal.MBattleField;
    private static NMapInfo? Level => NGlobal.MapInfoList[NGlobal.MGame.SelectLevelID];

    public bool IsBossLevel() => Level?.BossType == FierceBoss;

    /// <summary>Whether the player has had all stars of this level before.</summary>
    public bool Is3Star() => NGlobal.MGame.LevelDataByLevelId(NGlobal.MGame.SelectLevelID)?.Star == AllStars;

    /// <summary>Whose turn it is; -1 for nobody's.</summary>
    public int CurrentActorId() => NManagerGame.BaseActorId(NGlobal.MPhase.ActiveActor?.ActorInfo.ID ?? -1);

    /// <summary>Whether a hero's active skill is ready.</summary>
    public bool ActorSkillCdEmpty(int actorId) => playerControl.PlayerItemByActorId(actorId)?.heroOk.ActiveInHierarchy ?? false;

    /// <summary>Whether the first of an ancient level's two battles was won, for 1, or lost, for anything else.</summary>
    public bool AncientBattle1Result(int gameResult) => AncientResult(1, gameResult);

    /// <inheritdoc cref="AncientBattle1Result"/>
    public bool AncientBattle2Result(int gameResult) => AncientResult(2, gameResult);

    public FP GetTarrainAttack() => Field.GetTarrainAttack();

    public void OpenMenu(NIntent panelData)
    {
        SoftenMusic();
        Field.SetControlState(EControlState.ECS_GAMEUI);
        gameMenu.OpenPanel(panelData);
    }

    public void CloseMenu() => gameMenu.ClosePanel();

    public void HideCombo() => panelCombo.Hide();

    /// <param name="type">0 for gold, anything else for things.</param>
    public void AddDrop(int count, int type)
    {
        if (type == 0)
            DropreWard.AddGold(count);
        else
            DropreWard.AddItem(count);
    }

    /// <summary>From a place on the panels to the one that lies there in the world, and back.</summary>
    public Double3 HudPointToWorld(Double3 vHudPos) => Camera.Main?.ScreenToWorld(m_pUICam.WorldToScreen(vHudPos) with { Z = 0 }) ?? Double3.Zero;
    public Double3 WorldToHudPoint(Double3 vWorldPos) => Camera.Main is { } eye ? ScreenToHudPoint(eye.WorldToScreen(vWorldPos) with { Z = 0 }) : Double3.Zero;
    public Double3 ScreenToHudPoint(Vector3 screenPos) => m_pUICam.ScreenToWorld(screenPos);
    public Vector3 HudToScreenPoint(Double3 hudPos) => m_pUICam.WorldToScreen(hudPos);

    private bool AncientResult(int battle, int result) => NGlobal.MGame.AncientPackage.times == battle && GameResult == (result == 1);
}
