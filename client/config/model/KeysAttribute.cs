namespace Client.Config;

/// <summary>Names the columns that hold a row's id and name, where they aren't "ID" and "ElementName"; rows may go without a name.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class KeysAttribute(string id, string name) : Attribute
{
    public string Id => id;
    public string Name => name;
}
