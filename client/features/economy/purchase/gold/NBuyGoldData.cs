namespace Client.Features;

/// <summary>What an exchange of diamonds has brought.</summary>
/// <param name="comboNum">How often the gold was multiplied; below 2 it wasn't.</param>
public sealed record NBuyGoldData(int costPrice, int getGold, int comboNum);
