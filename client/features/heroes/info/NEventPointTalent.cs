namespace Client.Features;

/// <summary>Shows a point while a talent can grow: one that attacks, one that defends, or any.</summary>
public sealed class NEventPointTalent : NTreeLeaf
{
    [Authored] public Sprite m_pointSprite { get; set; } = null!;
    [Authored] public bool m_attackTalent { get; set; } = true;
    [Authored] public bool m_defenceTalent { get; set; } = true;

    public static bool CanGrow(bool attack, bool defence) =>
        NGlobal.FunctionList.IsOpen(EFunctionType.Talent) && NGlobal.MGame.TalentPackage.IsDirtyToLobbyMenu(attack, defence);

    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data) => m_pointSprite.Enabled = CanGrow(m_attackTalent, m_defenceTalent);
}
