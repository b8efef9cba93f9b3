namespace Client.Presentation;

/// <summary>Flies the camera round the field before two teams meet.</summary>
public sealed class NCameraTrack : Component
{
    private const string Longest = "pvp_cam_attack";
    private const float Pause = 0.5f;

    private bool _moving;

    /// <summary>What the camera looks at on its way.</summary>
    [Authored] public Node m_pAim { get; set; } = null!;
    [Authored] public ClipPlayer m_pCamAnim { get; set; } = null!;
    [Authored] public ClipPlayer m_pCamAimAnim { get; set; } = null!;

    /// <summary>How long a battle waits for the flight.</summary>
    public float AnimTime => (m_pCamAnim[Longest]?.Length ?? 0) + Pause;

    public void MoveNow(bool bAim2Attack, bool room)
    {
        string side = bAim2Attack ? "attack" : "defence", mode = room ? "mpvp" : "pvp";
        m_pCamAnim.Play($"{mode}_cam_{side}");
        m_pCamAimAnim.Play($"{mode}_cam_aim_{side}");
        _moving = true;
    }

    public void MoveEnd() => _moving = false;

    protected override void LateUpdate()
    {
        if (_moving)
            Node.LookAt(m_pAim.Position);
    }
}
