namespace Client.Ui;

/// <summary>Marks what some stores need; it shows everywhere.</summary>
public sealed class NI18ShowGooglePlayServices : Component;
