namespace Client.Core;

public delegate void Callback();
public delegate void Callback<in T>(T value);
public delegate void Callback<in T1, in T2>(T1 first, T2 second);
public delegate void Callback<in T1, in T2, in T3>(T1 first, T2 second, T3 third);

/// <summary>What a button of a dialog does.</summary>
public delegate void InfoDelegate();

/// <summary>A function of a script. The same function is always the same delegate.</summary>
public delegate object? ScriptFunction(params object?[] arguments);
