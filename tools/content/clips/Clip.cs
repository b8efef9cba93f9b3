namespace Content;

/// <summary>A movement as a function of time, which runs from 0 to 1 over the clip's seconds.</summary>
public sealed record Clip(string Name, float Seconds, Action<Pose, float> Move);
