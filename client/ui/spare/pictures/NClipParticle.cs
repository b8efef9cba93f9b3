namespace Client.Ui;

/// <summary>Marks effects that must end at the edges of a list; all that hangs below a panel does.</summary>
public sealed class NClipParticle : Component;
