using System.Collections;

namespace Client.Lua;

/// <summary>
/// Scripts can make few kinds of lists, so any will do where the game wants one: it gets a copy of the kind that it asks for,
/// and what it changes there goes back into the script's own list.
/// </summary>
internal static class ListArgument
{
    /// <summary>What a list of this type holds; null for other types.</summary>
    public static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type == typeof(ArrayList) ? typeof(object)
        : type.IsGenericType && type.GetGenericArguments() is [var element] && type.IsAssignableFrom(typeof(List<>).MakeGenericType(element)) ? element
        : null;

    /// <summary>Whether a method can fill a list that it takes as this type.</summary>
    public static bool CanBeFilled(Type type) => !type.IsArray && !type.IsInterface && ElementOf(type) != null;

    /// <summary>Whether the place holds a list whose items could go into one of this type.</summary>
    public static bool Fits(LuaVm vm, int index, Type type) =>
        ElementOf(type) is { } element && vm.Object(index) is IList list
        && list.Cast<object?>().All(item => IsA(item, element) || vm.With(item, place => Arguments.Fits(vm, place, element)));

    public static IList Copy(LuaVm vm, int index, Type type)
    {
        var element = ElementOf(type)!;
        var copy = type == typeof(ArrayList) ? new ArrayList() : (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        Add(vm, (IList)vm.Object(index)!, copy, element);
        if (!type.IsArray)
            return copy;

        var array = Array.CreateInstance(element, copy.Count);
        copy.CopyTo(array, 0);
        return array;
    }

    /// <summary>Ends the loan of a list: the script's own gets what the method has made of its copy.</summary>
    public static void GiveBack(LuaVm vm, int index, object? lent)
    {
        // Lists of messages are shared and never change.
        if (lent is not IList copy || vm.Object(index) is not IList { IsFixedSize: false } own || ReferenceEquals(copy, own)
            || ElementOf(own.GetType()) is not { } element || copy.Cast<object?>().SequenceEqual(own.Cast<object?>()))
        {
            return;
        }

        own.Clear();
        Add(vm, copy, own, element);
    }

    private static void Add(LuaVm vm, IList items, IList to, Type element)
    {
        var read = Arguments.For(element);
        foreach (var item in items)
            to.Add(IsA(item, element) ? item : vm.With(item, place => read(vm, place)));
    }

    private static bool IsA(object? item, Type type) => item is null ? !type.IsValueType : type.IsInstanceOfType(item);
}
