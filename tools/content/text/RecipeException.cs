namespace Content;

/// <summary>A fault in a recipe; the message starts with file and line.</summary>
public sealed class RecipeException(string message) : Exception(message);
