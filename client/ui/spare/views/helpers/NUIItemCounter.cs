namespace Client.Ui;

/// <summary>Lets the player choose how many of an item. The scripts fill it.</summary>
public sealed class NUIItemCounter : NLuaViewBase;
