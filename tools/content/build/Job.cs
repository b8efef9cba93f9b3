namespace Content;

/// <summary>A piece of the build that is done again when one of its input files changes.</summary>
public sealed record Job(string Name, IEnumerable<string> Inputs, Action<Output> Make);
