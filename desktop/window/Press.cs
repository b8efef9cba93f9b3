using System.Numerics;

namespace Desktop;

/// <param name="From">Where the left button went down.</param>
/// <param name="To">Where it was let go, or null while it is held.</param>
internal readonly record struct Press(Vector2 From, Vector2? To);
