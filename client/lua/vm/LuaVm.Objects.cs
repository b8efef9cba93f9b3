using System.Collections;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Google.Protobuf;
using static Client.Lua.LuaApi;

namespace Client.Lua;

/// <summary>
/// The game's objects in the hands of scripts. A script has a handle with a number, and the object stands under that number
/// here until the handle is collected or the object is destroyed. An object has the same handle as long as it lives.
/// </summary>
public sealed unsafe partial class LuaVm
{
    private const uint Mark = 0x4F424A31;
    private const int CheckedEachFrame = 200;

    private readonly Dictionary<object, int> _numbers = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<Enum, object> _enumerations = [];
    private readonly Dictionary<Type, (int Meta, int Class)> _classes = [];
    private readonly List<Type> _types = [];
    private readonly Stack<int> _free = new();
    private readonly int _known;
    private object?[] _objects = new object?[1024];
    private int _last;
    private int _checked;

    private struct Handle
    {
        public uint Mark;
        public int Number;
    }

    /// <summary>The game's object at a place of the stack; null for other values and for objects that were destroyed.</summary>
    public object? Object(int index)
    {
        var handle = (Handle*)lua_touserdata(_state, index);
        return handle == null || handle->Mark != Mark || _objects[handle->Number] is not { } value || IsDestroyed(value) ? null : value;
    }

    /// <summary>Lets scripts reach a class by a name, which may stand in a table such as "a.b".</summary>
    public void SetClass(string module, string name, Type type)
    {
        int top = lua_gettop(_state);
        lua_pushvalue(_state, GLOBALS);
        foreach (var part in module.Split('.', StringSplitOptions.RemoveEmptyEntries))
        {
            if (Type(PushField(lua_gettop(_state), part)) == LuaType.Table)
                continue;

            Pop();
            PushTable();
            lua_pushvalue(_state, -1);
            Push(part);
            lua_insert(_state, -2);
            lua_rawset(_state, -4);
        }

        lua_rawgeti(_state, REGISTRY, ClassOf(type).Class);
        SetField(name);
        lua_settop(_state, top);
    }

    private static bool IsDestroyed(object value) => value switch
    {
        Component component => !component.Alive(),
        Node node => !node.Alive(),
        _ => false,
    };

    private void PushObject(object value)
    {
        bool copied = value is ValueType and not Enum;
        if (value is Enum constant)
            value = _enumerations.TryGetValue(constant, out var first) ? first : _enumerations[constant] = constant;
        if (!copied && _numbers.TryGetValue(value, out int known))
        {
            lua_rawgeti(_state, REGISTRY, _known);
            lua_rawgeti(_state, -1, known);
            lua_remove(_state, -2);
            if (lua_type(_state, -1) == LuaType.Object)
                return;

            // The handle is dead but not collected yet. It will free its own number, so the new one needs another.
            lua_settop(_state, -2);
        }

        int number = _free.Count > 0 ? _free.Pop() : ++_last;
        if (number >= _objects.Length)
            Array.Resize(ref _objects, number * 2);
        _objects[number] = value;
        if (!copied)
            _numbers[value] = number;

        int meta = ClassOf(value.GetType()).Meta;
        var handle = (Handle*)lua_newuserdata(_state, (nuint)sizeof(Handle));
        (handle->Mark, handle->Number) = (Mark, number);
        lua_rawgeti(_state, REGISTRY, meta);
        lua_setmetatable(_state, -2);
        if (copied)
            return;

        lua_rawgeti(_state, REGISTRY, _known);
        lua_pushvalue(_state, -2);
        lua_rawseti(_state, -2, number);
        lua_settop(_state, -2);
    }

    /// <summary>A handle was collected. That can happen within any call that allocates, so nothing but the lists is touched.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Collect(nint state)
    {
        var vm = _current!;
        int number = ((Handle*)lua_touserdata(state, 1))->Number;
        vm.Forget(number);
        vm._free.Push(number);
        return 0;
    }

    private void Forget(int number)
    {
        if (_objects[number] is { } value && _numbers.TryGetValue(value, out int current) && current == number)
            _numbers.Remove(value);
        _objects[number] = null;
    }

    /// <summary>
    /// Lets go of objects that the engine has destroyed, a few at a time. Panels and scripts hold each other, so neither
    /// side's collector could ever free them.
    /// </summary>
    private void ForgetDestroyed()
    {
        for (int i = 0; i < Math.Min(CheckedEachFrame, _last); i++)
        {
            _checked = _checked % _last + 1;
            if (_objects[_checked] is { } value && IsDestroyed(value))
                Forget(_checked);
        }
    }

    private (int Meta, int Class) ClassOf(Type type)
    {
        if (_classes.TryGetValue(type, out var known))
            return known;

        _types.Add(type);
        lua_rawgeti(_state, REGISTRY, _newClass);
        lua_pushnumber(_state, _types.Count - 1);
        Push(type.Name);
        Check(lua_pcall(_state, 2, 2, 0));
        int entry = Keep();
        return _classes[type] = (Keep(), entry);
    }

    /// <summary>Tells the scripts' side of a class what a name stands for: its kind, then what belongs to it.</summary>
    private static int FindMember(LuaVm vm, int count)
    {
        switch (Members.Find(vm._types[(int)vm.Number(1)], vm.TextAt(2)!))
        {
            case Method method:
                vm.Push("method");
                vm.PushBare(method.Call);
                vm.Push(method.HasMany);
                return 3;
            case Variable variable:
                vm.Push("variable");
                vm.PushBareOrNil(variable.Get);
                vm.PushBareOrNil(variable.Set);
                return 3;
            case Constant constant:
                vm.Push("constant");
                vm.Push(constant.Value);
                return 2;
            default:
                TellMissing(vm._types[(int)vm.Number(1)], vm.TextAt(2)!);
                return 0;
        }
    }

    /// <summary>A misspelt name would only be nil. Dictionaries are asked for their keys, and records of a kind needn't have the same fields.</summary>
    private static void TellMissing(Type type, string name)
    {
        if (name != "get_Item" && !name.StartsWith("__", StringComparison.Ordinal) && !typeof(IDictionary).IsAssignableFrom(type) && !typeof(IMessage).IsAssignableFrom(type))
            Log.Warning($"Scripts ask for {name}, which {type.Name} doesn't have.");
    }

    private void PushBareOrNil(LuaCall? call)
    {
        if (call is null)
            lua_pushnil(_state);
        else
            PushBare(call);
    }
}
