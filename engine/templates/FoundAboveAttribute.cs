namespace Engine;

/// <summary>
/// Marks what a part of a panel belongs to, such as its scroll view: a member of this type that a template doesn't
/// write takes the nearest one above.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FoundAboveAttribute : Attribute;
