namespace Engine;

/// <summary>
/// Marks a field or property that a copied node takes along. References to what is copied with it point to the copies;
/// all others stay as they are. Members without it start afresh.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class CopiedAttribute : Attribute;
