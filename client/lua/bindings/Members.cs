/*
 * Turns a type and a name into a Member whose delegates work on the Lua stack, where place 1 holds
 * the object and its arguments start at 2. Find answers special names itself, hands messages and
 * builders to their own classes, and leaves the rest to Declared, which searches by reflection.
 * Methods and constructors end in Choice, which picks an overload at each call; properties and
 * fields become Variables, and literals Constants.
 */
using System.Reflection;
using Google.Protobuf;

namespace Client.Lua;

/// <summary>Finds what scripts mean by a name of a class. They keep what was found, so this is asked once for each name.</summary>
internal static class Members
{
    /// <summary>
    /// DeclaredOnly keeps each lookup to one class, which Declared needs to let the nearest class
    /// win.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Lua's names for operators, with the names under which .NET keeps the methods that overload
    /// them.
    /// </summary>
    private static readonly Dictionary<string, string> Operators = new()
    {
        ["__add"] = "op_Addition",
        ["__sub"] = "op_Subtraction",
        ["__mul"] = "op_Multiply",
        ["__div"] = "op_Division",
        ["__unm"] = "op_UnaryNegation",
        ["__eq"] = "op_Equality",
        ["__lt"] = "op_LessThan",
        ["__le"] = "op_LessThanOrEqual",
    };

    /// <summary>
    /// The order of the cases matters: the first two also answer for types that Visibility closes,
    /// and all below them only for open ones. The special names come before Declared, so they win
    /// over members of the same name.
    /// </summary>
    public static Member? Find(Type type, string name) => name switch
    {
        "__tostring" => new Method((vm, _) => vm.Return(vm.Object(1)?.ToString() ?? "nil")),
        "GetClassType" => new Method((vm, _) => vm.Return(type)),
        _ when !Visibility.IsOpen(type) => null,
        "New" => Constructor(type),
        "ToInt" when type.IsEnum => new Method((vm, _) => vm.Return(Convert.ToInt64(Self(vm, name)))),
        "get_Item" when type.IsArray => new Method((vm, _) => vm.Return(((Array)Self(vm, name)).GetValue((int)vm.Number(2)))),
        // Scripts walk through arrays as through lists.
        "Count" when type.IsArray => Declared(type, nameof(Array.Length)),
        "__call" when type == typeof(ScriptFunction) => new Method((vm, count) => vm.Return(((ScriptFunction)Self(vm, name))(ReadAll(vm, 2, count)))),
        "__call" => typeof(Delegate).IsAssignableFrom(type) ? Declared(type, "Invoke") : null,
        // Only numbers, vectors and the like can be reckoned with.
        _ when Operators.TryGetValue(name, out var method) => type.IsValueType ? Declared(type, method) : null,
        _ when typeof(IMessage).IsAssignableFrom(type) => MessageView.Find(type, name),
        _ when type == typeof(MessageBuilder) => MessageBuilder.Find(name),
        _ => Declared(type, name),
    };

    /// <summary>The object that a script uses a member of.</summary>
    public static object Self(LuaVm vm, string name) =>
        vm.Object(1) ?? throw new NullReferenceException($"attempt to index {name} on a nil value");

    private static object?[] ReadAll(LuaVm vm, int from, int to)
    {
        // Both ends count: from 2 to 4 gives three values. With a count of 1 or 0 nothing follows
        // the object, and Max keeps the length from going below 0.
        var values = new object?[Math.Max(0, to - from + 1)];
        for (int i = 0; i < values.Length; i++)
            values[i] = vm.Read(from + i);
        return values;
    }

    private static Method? Constructor(Type type)
    {
        // A delegate is made from the script's function at place 1 and, if a second argument is a
        // table, that table as its self.
        if (typeof(Delegate).IsAssignableFrom(type))
            return new((vm, count) => vm.Return(vm.Delegates.CreateDelegate(type, (LuaFunction?)vm.Read(1), count > 1 ? vm.Read(2) as LuaTable : null)));

        // GetConstructors leaves out the implicit constructor of a struct, so a struct that
        // declares none has no New here.
        var makers = type.GetConstructors().Where(Visibility.IsOpen).ToArray();
        return makers.Length == 0 || type.IsAbstract || typeof(Component).IsAssignableFrom(type) || typeof(IMessage).IsAssignableFrom(type)
            ? null
            : Choice(makers, $"invalid arguments to ctor method: {type.Name}.New");
    }

    /// <summary>A class's own members hide those of the same name in the classes that it derives from.</summary>
    private static Member? Declared(Type type, string name)
    {
        // The first class with a match ends the search, so overloads further up aren't added to
        // those found below.
        for (var at = type; at != null; at = at.BaseType)
        {
            var found = at.GetMember(name, Own).Where(Visibility.IsOpen).ToArray();
            // Generic methods don't count; if a class has no others of this name, the search goes
            // on to properties, fields and then its base class.
            if (found.OfType<MethodInfo>().Where(m => !m.IsGenericMethod).ToArray() is { Length: > 0 } methods)
                return Choice(methods, $"invalid arguments to method: {at.Name}.{name}");
            // Indexers are skipped because a Variable has no place for an index; their accessors
            // can still be found as methods, such as get_Item.
            if (found.OfType<PropertyInfo>().FirstOrDefault(p => p.GetIndexParameters().Length == 0) is { } property)
                return Property(property);
            if (found.OfType<FieldInfo>().FirstOrDefault() is { } field)
                return Field(field);
        }

        return null;
    }

    private static Method Choice(MethodBase[] methods, string fault)
    {
        // Several may take a function; the one meant for functions of scripts comes first.
        var ordered = methods.OrderByDescending(m => m.GetParameters().Any(p => p.ParameterType == typeof(ScriptFunction))).ThenBy(m => m.MetadataToken).ToArray();
        var plain = ordered.SelectMany(static m => Form.Of(m)).ToArray();
        Form[] forms = [.. plain, .. ordered.Where(static m => m.IsStatic && !m.IsSpecialName).SelectMany(static m => Form.Of(m, throughObject: true))];
        // A single form without HasMore is called as soon as the count suits, without asking Fits.
        // With another count Choose still tries the forms that reach static methods through an
        // object.
        return new(plain is [{ HasMore: false } only] ? (vm, count) => only.Takes(count) ? only.Call(vm, count) : Choose(vm, count) : Choose, plain.Any(form => form.HasMany));

        int Choose(LuaVm vm, int count)
        {
            // The first form that fits is taken, not the closest one, so the order set above
            // decides between overloads that accept the same arguments.
            foreach (var form in forms)
            {
                if (form.Takes(count) && form.Fits(vm))
                    return form.Call(vm, count);
            }

            throw new ArgumentException(fault);
        }
    }

    private static Variable Property(PropertyInfo property)
    {
        // Without arguments these return public accessors only, so a property with a private
        // setter gets a null Set.
        return new(Call(property.GetGetMethod()), Call(property.GetSetMethod()));

        // Single throws unless the accessor has exactly one form.
        static LuaCall? Call(MethodInfo? method) => method is null ? null : Form.Of(method).Single().Call;
    }

    private static Member Field(FieldInfo field)
    {
        // The raw value of an enum's literal is a plain number, so 2 has to be turned back into
        // the enum's own value.
        if (field.IsLiteral)
            return new Constant(field.GetRawConstantValue() is var value && field.FieldType.IsEnum ? Enum.ToObject(field.FieldType, value!) : value);

        // The reader is picked once here and kept by the setter, not sought again at each write.
        var read = Arguments.For(field.FieldType);
        return new Variable(
            (vm, _) => vm.Return(field.GetValue(field.IsStatic ? null : Self(vm, field.Name))),
            field.IsInitOnly ? null : (vm, _) =>
            {
                // The new value is at place 2 for static fields too; 0 tells that nothing is
                // returned.
                field.SetValue(field.IsStatic ? null : Self(vm, field.Name), read(vm, 2));
                return 0;
            });
    }
}
