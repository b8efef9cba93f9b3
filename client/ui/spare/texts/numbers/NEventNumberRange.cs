namespace Client.Ui;

/// <summary>Keeps its place in templates that name it.</summary>
public sealed class NEventNumberRange : NTreeLeaf;
