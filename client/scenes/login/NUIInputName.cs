namespace Client.Scene;

/// <summary>A newcomer chooses a name.</summary>
public sealed class NUIInputName : NViewBase;
