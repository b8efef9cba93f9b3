namespace Client.Features;

/// <summary>What is in one of a hero's slots, or could be.</summary>
public enum EquipType
{
    /// <summary>Nothing, and the bag can't help.</summary>
    EquipType_0,

    /// <summary>The bag has the item, but the hero's level is too low for it.</summary>
    EquipType_1,

    /// <summary>The item can be made of what the bag has, but the hero's level is too low for it.</summary>
    EquipType_2,

    /// <summary>The item can be made and then worn.</summary>
    EquipType_3,

    /// <summary>The item can be put on.</summary>
    EquipType_4,

    /// <summary>The item is worn.</summary>
    EquipType_5,

    EquipType_6,
    EquipType_7,
}
