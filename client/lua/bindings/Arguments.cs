/*
 * Gives each target type a reader, a function that takes an argument's index and returns the
 * converted value or throws an ArgumentException. Common types have theirs in a table; for another
 * type Make picks one by the type's shape, and For keeps it in the same table. Form gets its
 * readers from For and uses Fits to see whether the arguments suit a method, so a type that Fits
 * accepts needs a reader that can convert it.
 */
using System.Linq.Expressions;
using System.Numerics;
using System.Reflection;

namespace Client.Lua;

/// <summary>Turns what a script passes into what the game expects.</summary>
internal static class Arguments
{
    private static readonly Dictionary<Type, Func<LuaVm, int, object?>> Readers = new()
    {
        [typeof(object)] = (vm, i) => vm.Read(i),
        [typeof(bool)] = static (vm, i) => Flag(vm, i),
        [typeof(string)] = (vm, i) => vm.TextAt(i) ?? (IsNil(vm, i) ? null : throw Fault(vm, i, "string")),
        [typeof(byte[])] = (vm, i) => vm.Type(i) == LuaType.String ? vm.BytesAt(i).ToArray() : IsNil(vm, i) ? null : throw Fault(vm, i, "string"),
        [typeof(FP)] = (vm, i) => FP.FromDouble(Number(vm, i)),
        // Scripts don't care which of the two kinds of vectors an operation takes.
        [typeof(Double3)] = (vm, i) => vm.Object(i) is Vector3 vector ? (Double3)vector : Instance(vm, i, typeof(Double3)),
        [typeof(Vector3)] = (vm, i) => vm.Object(i) is Double3 vector ? (Vector3)vector : Instance(vm, i, typeof(Vector3)),
        [typeof(int)] = Number<int>(),
        [typeof(float)] = Number<float>(),
        [typeof(double)] = Number<double>(),
        [typeof(long)] = Number<long>(),
        [typeof(short)] = Number<short>(),
        [typeof(byte)] = Number<byte>(),
        [typeof(uint)] = Number<uint>(),
        [typeof(ulong)] = Number<ulong>(),
    };

    public static Func<LuaVm, int, object?> For(Type type) => Readers.TryGetValue(type, out var known) ? known : Readers[type] = Make(type);

    /// <summary>Scripts that don't want to hear of an end may leave the callback out, also where the method counts on one.</summary>
    public static Func<LuaVm, int, object?> For(ParameterInfo parameter)
    {
        // A by-reference parameter is read as what it refers to, so ref int uses the reader for
        // int.
        var type = parameter.ParameterType.IsByRef ? parameter.ParameterType.GetElementType()! : parameter.ParameterType;
        var read = For(type);
        // A delegate marked nullable keeps its null, because its method is prepared for that.
        if (!typeof(Delegate).IsAssignableFrom(type) || new NullabilityInfoContext().Create(parameter).WriteState == NullabilityState.Nullable)
            return read;

        // Compiled when a callback is first left out, then reused by later calls through this
        // reader.
        Delegate? nobody = null;
        return (vm, i) => read(vm, i) ?? (nobody ??= Nobody(type));
    }

    /// <summary>Numbers and flags, which most functions answer with, come without an object around them.</summary>
    public static T? Read<T>(LuaVm vm, int index)
    {
        if (typeof(T) == typeof(int))
            return (T)(object)Truncated<int>(vm, index);
        // A generic T can't be cast from bool directly, hence the step through object, which the
        // JIT drops for value types.
        if (typeof(T) == typeof(bool))
            return (T)(object)Flag(vm, index);
        return (T?)For(typeof(T))(vm, index);
    }

    /// <summary>Whether this is what a method wants, for those that share a name.</summary>
    public static bool Fits(LuaVm vm, int index, Type type) => vm.Type(index) switch
    {
        _ when type == typeof(object) => true,
        LuaType.Nil => !type.IsValueType,
        LuaType.Boolean => type == typeof(bool),
        LuaType.Number => type.IsEnum || type == typeof(FP) || (type.IsPrimitive && type != typeof(bool)),
        LuaType.String => type == typeof(string) || type == typeof(byte[]),
        LuaType.Function => type == typeof(LuaFunction) || typeof(Delegate).IsAssignableFrom(type),
        LuaType.Table => type == typeof(LuaTable) || type.IsArray,
        _ when type == typeof(Vector3) || type == typeof(Double3) => vm.Object(index) is Vector3 or Double3,
        _ => type.IsInstanceOfType(vm.Object(index)) || ListArgument.Fits(vm, index, type),
    };

    /// <summary>
    /// Only a real boolean passes. Nil is a fault here, not false.
    /// </summary>
    public static bool Flag(LuaVm vm, int index) => vm.Type(index) == LuaType.Boolean ? vm.Flag(index) : throw Fault(vm, index, "boolean");

    /// <summary>
    /// Integer types lose the fraction, so 3.7 becomes 3 and -3.7 becomes -3. A number out of range
    /// doesn't throw.
    /// </summary>
    public static T Truncated<T>(LuaVm vm, int index) where T : INumberBase<T> => T.CreateTruncating(Number(vm, index));

    /// <summary>A callback that does nothing.</summary>
    public static Delegate Nobody(Type type)
    {
        // The lambda copies the parameters of Invoke and returns the default of its result type, 0
        // for an int.
        var shape = type.GetMethod("Invoke")!;
        return Expression.Lambda(type, Expression.Default(shape.ReturnType), shape.GetParameters().Select(p => Expression.Parameter(p.ParameterType))).Compile();
    }

    private static Func<LuaVm, int, object?> Make(Type type)
    {
        // Must come before the other cases, so that an optional enum is unwrapped first. For int?,
        // nil gives null and 5 goes to the reader for int.
        if (Nullable.GetUnderlyingType(type) is { } given)
            return (vm, i) => IsNil(vm, i) ? null : For(given)(vm, i);
        // Numbers that the enum doesn't define are let through.
        if (type.IsEnum)
            return (vm, i) => Enum.ToObject(type, (long)Number(vm, i));
        // A script's function is wrapped by the factory. A delegate that the game made passes
        // unchanged, and nil gives null, which the reader for a parameter may replace.
        if (typeof(Delegate).IsAssignableFrom(type))
            return (vm, i) => vm.Read(i) is LuaFunction function ? vm.Delegates.CreateDelegate(type, function) : Instance(vm, i, type);
        if (ListArgument.ElementOf(type) is not { } element)
            return (vm, i) => Instance(vm, i, type);
        // The order matters: a script's table becomes a new array, an object already of the type
        // is passed itself, and only another list that fits is copied.
        return (vm, i) =>
            type.IsArray && vm.Type(i) == LuaType.Table ? vm.ReadArray(i, element)
            : !type.IsInstanceOfType(vm.Object(i)) && ListArgument.Fits(vm, i, type) ? ListArgument.Copy(vm, i, type)
            : Instance(vm, i, type);
    }

    private static object? Instance(LuaVm vm, int index, Type type)
    {
        var value = vm.Read(index);
        // Null passes for reference types only. Checking here makes a wrong object fail with the
        // argument's index, before the method is invoked.
        return type.IsInstanceOfType(value) || (value is null && !type.IsValueType) ? value : throw Fault(vm, index, type.Name);
    }

    private static Func<LuaVm, int, object?> Number<T>() where T : INumberBase<T> => static (vm, i) => Truncated<T>(vm, i);

    /// <summary>
    /// Enum objects count as numbers, but text such as "5" is not converted.
    /// </summary>
    private static double Number(LuaVm vm, int index) =>
        vm.Type(index) == LuaType.Number ? vm.Number(index)
        : vm.Object(index) is Enum constant ? Convert.ToDouble(constant)
        : throw Fault(vm, index, "number");

    private static bool IsNil(LuaVm vm, int index) => vm.Type(index) == LuaType.Nil;

    /// <summary>
    /// Names the object's type, or else the script's own kind of value, as in "bad argument #2
    /// (number expected, got nil)". The index counts from the start of the call, so behind an
    /// object the first argument is #2.
    /// </summary>
    private static ArgumentException Fault(LuaVm vm, int index, string wanted) =>
        new($"bad argument #{index} ({wanted} expected, got {vm.Object(index)?.GetType().Name ?? vm.Type(index).ToString().ToLowerInvariant()})");
}
