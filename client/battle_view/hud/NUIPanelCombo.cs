namespace Client.BattleView;

/// <summary>Counts the hits of one launch and what they have done.</summary>
public sealed class NUIPanelCombo : Component
{
    private const float ShownFor = 1.6f;

    private int _hits;
    private float _damage;

    [Authored] public Label hitsLabel { get; set; } = null!;
    [Authored] public Label damageLabel { get; set; } = null!;

    public void Add(float damage)
    {
        _hits++;
        _damage += MathF.Abs(damage);
        hitsLabel.Text = $"{_hits}";
        damageLabel.Text = $"{_damage:N0}";
        Node.SetActive(_hits > 1);
        Get<ClipPlayer>()!.Stop();
        Get<ClipPlayer>()!.Play();
        CancelInvoke(Hide);
        Invoke(Hide, ShownFor);
    }

    public void Reset() => (_hits, _damage) = (0, 0);

    private void Hide() => Node.SetActive(false);
}
