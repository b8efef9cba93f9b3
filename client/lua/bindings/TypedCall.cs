using System.Linq.Expressions;
using System.Reflection;

namespace Client.Lua;

/// <summary>
/// Makes a call by the types that its method has, so that numbers and flags needn't be packed into objects on the way. That
/// takes a while, which only pays off for what scripts call often.
/// </summary>
internal static class TypedCall
{
    private static readonly ParameterExpression Vm = Expression.Parameter(typeof(LuaVm));
    private static readonly ParameterExpression Count = Expression.Parameter(typeof(int));

    /// <param name="name">By which scripts know it.</param>
    /// <param name="first">Where the arguments begin on the stack.</param>
    /// <param name="places">Where the arguments go among the parameters; the others get their defaults.</param>
    /// <param name="readers">For arguments that are objects anyway.</param>
    public static LuaCall Make(MethodBase method, string name, int first, int[] places, Func<LuaVm, int, object?>[] readers, object?[] defaults)
    {
        bool onObject = method is MethodInfo { IsStatic: false };
        var parameters = method.GetParameters();
        var values = parameters.Select((p, i) => (Expression)Expression.Constant(defaults[i] ?? Empty(p.ParameterType), p.ParameterType)).ToArray();
        for (int i = 0; i < places.Length; i++)
            values[places[i]] = Read(parameters[places[i]].ParameterType, first + i, readers[i]);

        Expression call = method switch
        {
            ConstructorInfo maker => Expression.New(maker, values),
            MethodInfo info => Expression.Call(onObject ? Self(info, name) : null, info, values),
            _ => throw new ArgumentException(method.Name),
        };
        return Expression.Lambda<LuaCall>(Return(call), Vm, Count).Compile();
    }

    private static object? Empty(Type type) => type.IsValueType ? Activator.CreateInstance(type) : null;

    private static Expression Self(MethodInfo method, string name)
    {
        var self = Expression.Call(typeof(Members), nameof(Members.Self), [], Vm, Expression.Constant(name));
        return method.DeclaringType is { IsValueType: true } type ? Expression.Unbox(self, type) : Expression.Convert(self, method.DeclaringType!);
    }

    private static Expression Read(Type type, int index, Func<LuaVm, int, object?> reader)
    {
        var at = Expression.Constant(index);
        if (type == typeof(bool))
            return Expression.Call(typeof(Arguments), nameof(Arguments.Flag), [], Vm, at);
        return IsNumber(type)
            ? Expression.Call(typeof(Arguments), nameof(Arguments.Truncated), [type], Vm, at)
            : Expression.Convert(Expression.Invoke(Expression.Constant(reader), Vm, at), type);
    }

    private static Expression Return(Expression call)
    {
        if (call.Type == typeof(void))
            return Expression.Block(call, Expression.Constant(0));
        if (call.Type == typeof(bool))
            return Expression.Call(Vm, nameof(LuaVm.ReturnFlag), [], call);
        return IsNumber(call.Type)
            ? Expression.Call(Vm, nameof(LuaVm.ReturnNumber), [], Expression.Convert(call, typeof(double)))
            : Expression.Call(Vm, nameof(LuaVm.Return), [], Expression.Convert(call, typeof(object)));
    }

    private static bool IsNumber(Type type) => !type.IsEnum && Type.GetTypeCode(type) is >= TypeCode.SByte and <= TypeCode.Double;
}
