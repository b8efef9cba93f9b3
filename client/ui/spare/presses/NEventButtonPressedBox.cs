namespace Client.Ui;

/// <summary>Marks the part of a button that counts as pressed.</summary>
public sealed class NEventButtonPressedBox : Component;
