namespace Client.Features;

/// <summary>Shows a point while something can be done on one of the ways to grow, or on any of them.</summary>
public sealed class GrowthPoint : NTreeLeaf
{
    private static readonly Dictionary<EFunctionType, Func<bool>> Ways = new()
    {
        [EFunctionType.Treasure] = static () => NGlobal.MGame.TreasureInfoPackage.CheckLobbyMenuTreasure(),
        [EFunctionType.Rune] = static () => NGlobal.MGame.CardInfoPackage.GetOwnedCards().Exists(hero => NGlobal.MGame.RunePackage.HasPoint(hero.ActorId)),
        [EFunctionType.Talent] = static () => NGlobal.MGame.TalentPackage.IsDirtyToLobbyMenu(true, true),
        [EFunctionType.ShenShou] = static () => NGlobal.MGame.ShenShouPackage.HasPoint(),
    };

    [Authored] public Sprite m_pointSprite { get; set; } = null!;

    /// <summary>The way that it looks at; 0 for all of them.</summary>
    [Authored] public EFunctionType way { get; set; }

    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data) => m_pointSprite.Enabled =
        Ways.Any(known => (way == 0 || way == known.Key) && NGlobal.FunctionList.IsOpen(known.Key) && known.Value());
}
