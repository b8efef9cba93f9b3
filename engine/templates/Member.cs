using System.Reflection;

namespace Engine;

/// <summary>A marked field or property of a component or of a record within one.</summary>
internal sealed class Member(MemberInfo info, CopiedAttribute mark)
{
    public MemberInfo Info => info;
    public string Name => info.Name;
    public Type Type { get; } = info is PropertyInfo property ? property.PropertyType : ((FieldInfo)info).FieldType;

    /// <summary>How templates may set it; null if they can't.</summary>
    public AuthoredAttribute? Authored { get; } = mark as AuthoredAttribute;

    public object? Get(object owner) =>
        info is PropertyInfo property ? property.GetValue(owner) : ((FieldInfo)info).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (info is PropertyInfo property)
            property.SetValue(owner, value);
        else
            ((FieldInfo)info).SetValue(owner, value);
    }
}
