/*
 * Converts values between the game and the stack of the routine in _state. Push picks the scripts'
 * form by the value's runtime type, and Read goes the other way by the type the engine reports.
 * Each push adds one value, and the readers leave the stack as high as they found it. The Return
 * methods push an operation's single result and give the count that Dispatch hands to the engine.
 */
using System.Buffers;
using System.Runtime.CompilerServices;
using System.Text;
using Google.Protobuf;
using static Client.Lua.LuaApi;

namespace Client.Lua;

public sealed unsafe partial class LuaVm
{
    /// <summary>
    /// In bytes. The worst case for n characters is (n + 1) * 3, so 340 characters need 1023 and
    /// stay on the stack, while 341 need 1026 and rent a buffer.
    /// </summary>
    private const int ShortText = 1024;

    /// <summary>Pushes a value in the form that scripts know: numbers, texts, their own functions and tables, or a handle.</summary>
    public void Push(object? value)
    {
        // The order matters: enumerations are IConvertible too, and would turn into plain numbers
        // if that case came first.
        switch (value)
        {
            case null: lua_pushnil(_state); break;
            case bool flag: lua_pushboolean(_state, flag ? 1 : 0); break;
            case int number: lua_pushnumber(_state, number); break;
            case string text: Push(text); break;
            case float number: lua_pushnumber(_state, number); break;
            case double number: lua_pushnumber(_state, number); break;
            // Scripts' numbers are doubles, so beyond 2^53 neighbouring values fall together.
            case long number: lua_pushnumber(_state, number); break;
            case FP number: lua_pushnumber(_state, number.AsDouble()); break;
            case Enum: PushObject(value); break;
            // DateTime can't be converted to a double and would throw, so it goes on to become a
            // handle.
            case IConvertible number and not DateTime: lua_pushnumber(_state, number.ToDouble(null)); break;
            case byte[] bytes: Push(bytes.AsSpan()); break;
            case ByteString bytes: Push(bytes.Span); break;
            case LuaReference own: lua_rawgeti(_state, REGISTRY, own.Number); break;
            // A delegate that only wraps a script's function goes back as that function. One with
            // several targets or with a Self becomes a handle.
            case Delegate { HasSingleTarget: true, Target: LuaTarget { Self: null } target }: Push(target.Function); break;
            default:
                // Scripts get nil for a destroyed object, just as Object gives the game null for
                // its handle.
                if (IsDestroyed(value))
                    lua_pushnil(_state);
                else
                    PushObject(value);
                break;
        }
    }

    [SkipLocalsInit]
    public void Push(string text)
    {
        int most = Encoding.UTF8.GetMaxByteCount(text.Length);
        var rented = most > ShortText ? ArrayPool<byte>.Shared.Rent(most) : null;
        var bytes = rented ?? stackalloc byte[ShortText];
        // Only the bytes written are pushed, since the rest of the buffer is uninitialised. The
        // engine copies them, so the buffer can go back to the pool right after.
        Push(bytes[..Encoding.UTF8.GetBytes(text, bytes)]);
        if (rented != null)
            ArrayPool<byte>.Shared.Return(rented);
    }

    public void Push(ReadOnlySpan<byte> bytes)
    {
        fixed (byte* start = bytes)
            lua_pushlstring(_state, start, (nuint)bytes.Length);
    }

    /// <summary>Pushes an operation's only result.</summary>
    internal int Return(object? value)
    {
        Push(value);
        return 1;
    }

    /// <summary>
    /// Takes the number unboxed, unlike Return.
    /// </summary>
    internal int ReturnNumber(double value)
    {
        lua_pushnumber(_state, value);
        return 1;
    }

    internal int ReturnFlag(bool value)
    {
        lua_pushboolean(_state, value ? 1 : 0);
        return 1;
    }

    /// <summary>The value at a place, as the game takes it where it expects anything at all.</summary>
    internal object? Read(int index) => Type(index) switch
    {
        LuaType.Boolean => Flag(index),
        // The game unboxes whole numbers as such.
        LuaType.Number => lua_tonumber(_state, index) is var number && number == (int)number ? (int)number : (object)number,
        LuaType.String => TextAt(index),
        LuaType.Object => Object(index),
        LuaType.Function => new LuaFunction(this, KeepCopy(index), lua_topointer(_state, index)),
        LuaType.Table => new LuaTable(this, KeepCopy(index), lua_topointer(_state, index)),
        _ => null,
    };

    internal LuaType Type(int index) => lua_type(_state, index);

    /// <summary>
    /// Only nil and false count as false; 0 and an empty text are true.
    /// </summary>
    internal bool Flag(int index) => lua_toboolean(_state, index) != 0;

    internal double Number(int index) => lua_tonumber(_state, index);

    /// <summary>
    /// The type is checked first because other values have no text. A number at this place becomes
    /// a text on the stack, and Type then says String.
    /// </summary>
    internal string? TextAt(int index) => Type(index) is LuaType.String or LuaType.Number ? Encoding.UTF8.GetString(BytesAt(index)) : null;

    /// <summary>The bytes of a text. They are there as long as the stack holds it.</summary>
    internal ReadOnlySpan<byte> BytesAt(int index)
    {
        nuint length;
        byte* start = lua_tolstring(_state, index, &length);
        return new(start, (int)length);
    }

    /// <summary>Reads the numbered entries of a table.</summary>
    internal Array ReadArray(int index, Type element)
    {
        var read = Arguments.For(element);
        // Both this and ForEachItem go by the engine's length, so entry 1 lands at 0 and the last
        // one fills the array. What is no table makes ForEachItem throw.
        var items = Array.CreateInstance(element, (int)lua_objlen(_state, index));
        int count = 0;
        ForEachItem(index, item => items.SetValue(read(this, item), count++));
        return items;
    }

    private int KeepCopy(int index)
    {
        // Keep pops what it stores, so a copy is given up and the value at the index stays.
        lua_pushvalue(_state, index);
        return Keep();
    }
}
