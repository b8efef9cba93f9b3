namespace Client.Core;

/// <summary>Hears of an event of a <see cref="NEventSystem"/>.</summary>
public delegate void LogicEventDelegate(object?[] param);
