namespace Client.Ui;

/// <summary>Marks what some devices' screens cut into; here nothing has to move.</summary>
public sealed class NIphoneXAdaptation : Component;
