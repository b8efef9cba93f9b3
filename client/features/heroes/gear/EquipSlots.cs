namespace Client.Features;

/// <summary>Fills the six slots of the hero whose id is the value.</summary>
public sealed class EquipSlots : NTreeLeaf
{
    private readonly NEquipDataInfo _data = new();

    [Authored] public NUIWidgetEquip[] slots { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } actorId || NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(actorId) is not { } card || !_data.CheckData(card))
            return;

        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].SetData(actorId, i + 1);
            slots[i].Show(_data);
        }
    }
}
