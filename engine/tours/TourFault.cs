namespace Engine;

/// <summary>A step of a tour didn't go as the tour says.</summary>
public sealed class TourFault(string message) : Exception(message);
