namespace Client.Features;

/// <summary>A mark in templates; it does nothing.</summary>
public sealed class NUIGuildTestUtil : Component;
