namespace Client.Net;

/// <summary>Marks a scene in which panels are tried out.</summary>
public sealed class NManagerMock : Component;
