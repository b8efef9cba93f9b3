namespace Client.Features;

/// <summary>Lets a slot shine when something is put into it. The value is the slot, counted from 1.</summary>
public sealed class NEventShowEquitAni : NTreeLeaf
{
    private const string Shine = "EquitAnimo01";

    /// <summary>One for each slot.</summary>
    [Authored] public Node[] m_animation { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } slot || slot < 1 || slot > m_animation.Length)
            return;

        m_animation[slot - 1].SetActive(true);
        m_animation[slot - 1].Get<ClipPlayer>()?.Play(Shine);
        NManagerSoundEffect.Instance?.PlaySound("equip");
    }

    protected override void OnDisable()
    {
        foreach (var effect in m_animation)
        {
            effect.Get<ClipPlayer>()?.Stop();
            effect.SetActive(false);
        }
    }
}
