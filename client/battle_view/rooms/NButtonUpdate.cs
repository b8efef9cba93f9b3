namespace Client.BattleView;

/// <summary>Opens what players of a room can call to one another, and rests after each call.</summary>
public sealed class NButtonUpdate : Component
{
    private const int OneMoment = 231;

    [Authored(Optional = true)] public Hitbox? m_collider { get; set; }

    /// <summary>Seconds of rest.</summary>
    [Authored] public int time { get; set; } = 3;

    public bool CanClick { get; set; } = true;

    /// <param name="click">A call was made just now.</param>
    public void SetState(bool click)
    {
        m_collider?.Enabled = CanClick = !click;
        if (click)
            Invoke(() => SetState(false), time);
    }

    public void OnClick()
    {
        if (CanClick)
            NContainerGame.Instance?.SetBarrageSelect(true);
        else
            Views.Tip(OneMoment);
    }
}
