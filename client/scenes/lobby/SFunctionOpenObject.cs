namespace Client.Scene;

/// <summary>The feature that a panel belongs to, and the text that tells when it opens.</summary>
public sealed record SFunctionOpenObject(EFunctionType FunctionType, int TipIndex);
