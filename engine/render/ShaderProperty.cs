namespace Engine;

/// <summary>What a material can set: the variable in the shader's code, and its value until somebody does.</summary>
public readonly record struct ShaderProperty(string Variable, ShaderValue Default);
