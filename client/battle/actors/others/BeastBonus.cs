namespace Client.Battle;

/// <summary>What a side's guardian beast changes about the damage of one of its heroes.</summary>
public readonly record struct BeastBonus(FP Attribute, FP ActorTypeAdd, FP ActorTypeDerate, FP IndexAdd, FP IndexDerate);
