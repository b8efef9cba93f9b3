namespace Server;

/// <summary>By their numbers in the tables.</summary>
internal enum WeaponKind
{
    Special = 1,
    Stone = 2,
    Ring = 3,
}
