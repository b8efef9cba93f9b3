namespace Client.Scene;

/// <summary>The picture behind the login's panels.</summary>
public sealed class NUILoginBG : NViewBase;
