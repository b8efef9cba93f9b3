using System.Numerics;

namespace Client.BattleView;

/// <summary>What stands over a hero where several players fight: whose it is, that they are waited for, and how long they may aim.</summary>
public sealed class NMultiPlayerTips : Component
{
    /// <summary>From here on the seconds press.</summary>
    private const int m_iDeadTime = 5;

    private static readonly Vector3 AboveHead = new(0, 76, 0);
    private static readonly Color Pressing = new(255, 0, 0);

    [Authored] public Node m_pPlayerIndex { get; set; } = null!;
    [Authored] public Node m_pWaiting { get; set; } = null!;
    [Authored] public ClipPlayer m_pCountdown { get; set; } = null!;
    [Authored] public Sprite seat { get; set; } = null!;
    [Authored] public Label number { get; set; } = null!;
    [Authored] public Label seconds { get; set; } = null!;

    private bool _seated;

    /// <summary>The hero it follows.</summary>
    public Node? Hero { get; set; }

    /// <summary>Shows the player's seat, or none below 0.</summary>
    public void Show(int player)
    {
        _seated = player >= 0;
        ShowIndex(true);
        seat.Color = PlayerColors.Of(player);
        number.Text = NManagerLanguage.TextByKeyAndValue("player_seat", player + 1);
    }

    public void ShowIndex(bool show) => m_pPlayerIndex.SetActive(show && _seated);

    public void SetState(EMulitiPlayerState eState)
    {
        if (eState > EMulitiPlayerState.E_Null)
            return;

        m_pWaiting.SetActive(eState == EMulitiPlayerState.E_Waiting);
        m_pCountdown.Node.SetActive(eState == EMulitiPlayerState.E_Countdown);
    }

    /// <param name="iTime">The seconds that are left; none below 0.</param>
    public void UpdateCountdown(int iTime)
    {
        bool runs = iTime >= 0, presses = runs && iTime <= m_iDeadTime;
        seconds.Text = runs ? $"{iTime} s" : "";
        seconds.Color = presses ? Pressing : Color.White;
        m_pCountdown.Stop();
        if (presses)
            m_pCountdown.Play();
    }

    protected override void Update()
    {
        if (Hero is { } hero && hero.Alive())
            Node.LocalPosition = NContainerGame.OnHud(hero.Position) + AboveHead;
    }
}
