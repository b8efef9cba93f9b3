namespace Client.Config;

/// <summary>Names the file that a slot of the root object is loaded from at the start.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TableAttribute(string path) : Attribute
{
    public string Path => path;
}
