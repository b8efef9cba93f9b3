/*
 * Indexes the weapon rows on load, by hero and type and by hero and item; a pair without a row
 * gives null.
 */
namespace Client.Features;

public sealed class NSysWeaponActorConfigList : NData<NSysWeaponActorConfig>
{
    private Dictionary<(int, int), NSysWeaponActorConfig> _byType = [];
    private Dictionary<(int, int), NSysWeaponActorConfig> _byItem = [];

    public override void Load(string text)
    {
        base.Load(text);
        // Index works on the loaded rows, so both indexes are built after the base has read the
        // text.
        _byType = Index(row => (row.ActorID, (int)row.Type), "the weapon actor config has add1!!");
        _byItem = Index(row => (row.ActorID, row.ItemId), "the weapon actor config has add2");
    }

    public NSysWeaponActorConfig? GetConfigByActorIdAndType(int actorId, int type) => _byType.GetValueOrDefault((actorId, type));

    public NSysWeaponActorConfig? GetConfigByActorIdAndItemId(int actorId, int itemId) => _byItem.GetValueOrDefault((actorId, itemId));
}
