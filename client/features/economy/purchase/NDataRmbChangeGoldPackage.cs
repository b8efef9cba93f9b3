namespace Client.Features;

/// <summary>The price of gold, which rises with each purchase of the day.</summary>
public sealed class NDataRmbChangeGoldPackage : NDataPackage;
