/*
 * Converts between script tables and protobuf messages by walking the message's descriptor, so a
 * new field needs no code here. Push registers both functions; each finds the message type from
 * the name in argument 1 and takes its table or bytes from argument 2. Encoding goes through
 * ReadMessage and ReadValue, decoding through PushMessage and PushValue, and each pair recurses
 * for nested messages. They share the script's stack, so whatever is pushed has to be popped or
 * stored before the next field.
 */
using System.Collections;
using System.Globalization;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Client.Lua;

/// <summary>
/// The scripts' module "pb": encode turns a table into the bytes of a message, decode turns them back. The fields have the
/// names of the .proto files, and what isn't set is nil. Numbers too long for a script are decimal texts.
/// </summary>
internal static class MessageModule
{
    /// <summary>
    /// Up to 2^53 = 9007199254740992 a double holds each whole number exactly; 9007199254740993
    /// would already be rounded.
    /// </summary>
    private const long MostExact = 1L << 53;
    /// <summary>
    /// Reserved anew at each level of nesting, because the entries of the outer messages stay on
    /// the stack meanwhile.
    /// </summary>
    private const int PlacesPerMessage = 8;

    /// <summary>Leaves the module on the stack.</summary>
    public static void Push(LuaVm vm)
    {
        vm.PushTable();
        // Find runs before ReadMessage, so an unknown name fails before the table is looked at.
        vm.PushFunction((vm, _) => vm.Return(Wire.Encode(ReadMessage(vm, 2, Find(vm)))));
        vm.SetField("encode");
        vm.PushFunction((vm, _) =>
        {
            PushMessage(vm, Wire.Decode(Find(vm), vm.BytesAt(2)));
            return 1;
        });
        vm.SetField("decode");
    }

    /// <summary>Reads what a script gives for one value of a field.</summary>
    public static object ReadValue(LuaVm vm, int index, FieldDescriptor field)
    {
        // Rethrowing as ArgumentException lets the field above catch it too, so a fault deep
        // inside reads as a path: outer field, inner field, then the cause.
        try
        {
            // The texts for 64-bit numbers must be matched before the general case:
            // "9007199254740993" is parsed digit by digit and keeps its value. A message object is
            // taken as it is, without a table.
            return field.FieldType switch
            {
                FieldType.Message => vm.Object(index) is IMessage message ? message : ReadMessage(vm, index, field.MessageType),
                FieldType.Bytes => ByteString.CopyFrom(vm.BytesAt(index)),
                FieldType.Int64 when vm.Type(index) == LuaType.String => long.Parse(vm.TextAt(index)!, CultureInfo.InvariantCulture),
                FieldType.UInt64 when vm.Type(index) == LuaType.String => ulong.Parse(vm.TextAt(index)!, CultureInfo.InvariantCulture),
                _ => Arguments.For(TypeOf(field))(vm, index) ?? throw new ArgumentException("a value is missing"),
            };
        }
        catch (Exception e) when (e is ArgumentException or FormatException or OverflowException)
        {
            throw new ArgumentException($"{field.FullName}: {e.Message}", e);
        }
    }

    private static MessageDescriptor Find(LuaVm vm) =>
        MessageView.Class(vm.TextAt(1) ?? "") is { } type ? MessageView.Descriptor(type) : throw new ArgumentException($"there is no message '{vm.TextAt(1)}'");

    /// <summary>
    /// Messages and bytes are handled in ReadValue and don't get here; what remains for the last
    /// case are the signed 32-bit kinds.
    /// </summary>
    private static Type TypeOf(FieldDescriptor field) => field.FieldType switch
    {
        FieldType.Enum => field.EnumType.ClrType,
        FieldType.String => typeof(string),
        FieldType.Bool => typeof(bool),
        FieldType.Float => typeof(float),
        FieldType.Double => typeof(double),
        FieldType.Int64 or FieldType.SInt64 or FieldType.SFixed64 => typeof(long),
        FieldType.UInt64 or FieldType.Fixed64 => typeof(ulong),
        FieldType.UInt32 or FieldType.Fixed32 => typeof(uint),
        _ => typeof(int),
    };

    private static IMessage ReadMessage(LuaVm vm, int table, MessageDescriptor type)
    {
        if (vm.Type(table) != LuaType.Table)
            throw new ArgumentException($"{type.Name} is made from a table");

        vm.Reserve(PlacesPerMessage);
        // Parsing no bytes yields a new message with nothing set, without knowing its class.
        var message = type.Parser.ParseFrom(ByteString.Empty);
        foreach (var field in type.Fields.InFieldNumberOrder())
        {
            // Only names from the descriptor are asked for, so other keys in the table are
            // ignored. A nil leaves the field unset, but it was pushed too and needs the Pop
            // below.
            int value = vm.PushField(table, field.Name);
            if (vm.Type(value) != LuaType.Nil)
            {
                // A repeated field can't be assigned; its accessor returns the message's own list,
                // which is filled in place.
                if (field.IsRepeated)
                    vm.ForEachItem(value, item => ((IList)field.Accessor.GetValue(message)).Add(ReadValue(vm, item, field)));
                else
                    field.Accessor.SetValue(message, ReadValue(vm, value, field));
            }

            vm.Pop();
        }

        return message;
    }

    private static void PushMessage(LuaVm vm, IMessage message)
    {
        vm.Reserve(PlacesPerMessage);
        vm.PushTable();
        foreach (var field in message.Descriptor.Fields.InFieldNumberOrder())
        {
            // An unset field with presence stays nil. One without presence is pushed with its
            // default, such as 0, and a repeated one as a table, even if empty.
            if (field.HasPresence && !field.Accessor.HasValue(message))
                continue;

            if (field.IsRepeated)
            {
                vm.PushTable();
                int count = 0;
                foreach (object item in (IList)field.Accessor.GetValue(message))
                {
                    PushValue(vm, item);
                    // Counts before storing, so the first item gets index 1, as scripts expect.
                    vm.SetItem(++count);
                }
            }
            else
            {
                PushValue(vm, field.Accessor.GetValue(message));
            }

            vm.SetField(field.Name);
        }
    }

    private static void PushValue(LuaVm vm, object value)
    {
        switch (value)
        {
            case IMessage inner: PushMessage(vm, inner); break;
            // 2^53 itself still goes out as a number; 2^53 + 1 and -2^53 - 1 become texts, which
            // ReadValue can parse for int64 and uint64 fields.
            case long and (> MostExact or < -MostExact) or ulong and > MostExact: vm.Push(Convert.ToString(value, CultureInfo.InvariantCulture)!); break;
            case Enum constant: vm.Push(Convert.ToInt32(constant, CultureInfo.InvariantCulture)); break;
            default: vm.Push(value); break;
        }
    }
}
