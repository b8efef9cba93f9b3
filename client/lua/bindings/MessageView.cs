/*
 * Answers names that scripts use on protobuf messages, from descriptors instead of the generated
 * members. The public Find handles names that all messages share, then asks the private Find about
 * each field in turn. What they return reads its object through Self when it is called, so the
 * same members serve finished messages and builders. Class and Descriptor lead from a message's
 * name to its type and from there to its descriptor.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Client.Lua;

/// <summary>
/// The messages of the protocol as scripts know them: Level and HasLevel for a single field, TalentInfosList,
/// TalentInfosCount and GetTalentInfos for a repeated one.
/// </summary>
internal static class MessageView
{
    private const string Number = "FieldNumber";

    /// <summary>
    /// Shared names are tested before fields, so they win over a field that would answer to the
    /// same name. Null means that neither knows the name.
    /// </summary>
    public static Member? Find(Type type, string name)
    {
        var descriptor = Descriptor(type);
        switch (name)
        {
            case "ParseFrom":
                // Only a single argument of Lua's string type is accepted, and it is read as
                // bytes, not as text.
                return new Method((vm, count) => count == 1 && vm.Type(1) == LuaType.String
                    ? vm.Return(Wire.Decode(descriptor, vm.BytesAt(1)))
                    : throw new ArgumentException($"invalid arguments to method: {descriptor.FullName}.{name}"));
            case "CreateBuilder" or "CreateBuilderForType":
                // The last argument is the start if it is a message, which also covers a call that
                // passes the object first; otherwise the builder starts from an empty message.
                return new Method((vm, count) => vm.Return(new MessageBuilder(vm.Object(count) as IMessage ?? descriptor.Parser.ParseFrom(ByteString.Empty))));
            case "ToBuilder":
                return new Method((vm, _) => vm.Return(new MessageBuilder(Self(vm, name))));
            case "DefaultInstance" or "DefaultInstanceForType":
                // The empty message is made at lookup, so each use of the found constant gives the
                // same object.
                return new Constant(descriptor.Parser.ParseFrom(ByteString.Empty));
            case "IsInitialized":
                return Getter(message => message.IsInitialized());
            case "Equals":
                // Comparing descriptors first keeps messages of different types apart even when
                // their bytes agree, as those of two empty ones do.
                return new Method((vm, _) => vm.Return(vm.Object(2) is IMessage other && other.Descriptor == descriptor && Bytes(other).Equals(Bytes(Self(vm, name)))));
            case "GetHashCode":
                return new Method((vm, _) => vm.Return(Bytes(Self(vm, name)).GetHashCode()));
            case "SerializedSize":
                return Getter(message => message.CalculateSize());
        }

        return descriptor.Fields.InFieldNumberOrder().Select(field => Find(field, field.PropertyName, name)).FirstOrDefault(member => member != null);

        Variable Getter(Func<IMessage, object?> get) => new((vm, _) => vm.Return(get(Self(vm, name))), null);
    }

    /// <summary>
    /// Gives null both for an unknown name and for a type that isn't a message, so callers can try
    /// another name.
    /// </summary>
    public static Type? Class(string message) =>
        typeof(Rpc).Assembly.GetType($"{nameof(Protocol)}.{message}") is { } type && typeof(IMessage).IsAssignableFrom(type) ? type : null;

    /// <summary>
    /// Needs a generated message class, since it reads that class's static Descriptor property.
    /// </summary>
    public static MessageDescriptor Descriptor(Type type) => (MessageDescriptor)type.GetProperty("Descriptor")!.GetValue(null)!;

    private static Member? Find(FieldDescriptor field, string own, string name)
    {
        // Every name that a field answers to contains its property name, so this rules out most
        // fields early.
        if (!name.Contains(own, StringComparison.Ordinal))
            return null;
        if (name == own + Number)
            return new Constant(field.FieldNumber);

        var values = field.Accessor;
        if (!field.IsRepeated)
        {
            // A message field that isn't set reads as an empty message, so a chain of reads
            // through it goes on and finds defaults. Other fields keep what the accessor gives.
            return name == own ? Getter(message => values.GetValue(message) ?? Empty(field))
                : name == "Has" + own ? Getter(message => values.HasValue(message))
                : null;
        }

        // For TalentInfos, GetTalentInfos takes its index from place 2 and counts from 0, unlike
        // Lua's own tables. The bare name TalentInfos finds nothing.
        return name == own + "List" ? Getter(values.GetValue)
            : name == own + "Count" ? Getter(message => ((IList)values.GetValue(message)).Count)
            : name == "Get" + own ? new Method((vm, _) => vm.Return(((IList)values.GetValue(Self(vm, name)))[(int)vm.Number(2)]))
            : null;

        Variable Getter(Func<IMessage, object?> get) => new((vm, _) => vm.Return(get(Self(vm, name))), null);
    }

    /// <summary>Scripts read through messages that aren't there.</summary>
    private static IMessage? Empty(FieldDescriptor field) =>
        field.FieldType == FieldType.Message ? field.MessageType.Parser.ParseFrom(ByteString.Empty) : null;

    /// <summary>Two messages are equal if they say the same: a field that holds 0 isn't one that is missing.</summary>
    private static ByteString Bytes(IMessage message) => message.ToByteString();

    /// <summary>
    /// For a builder this is the message as written so far. Nil throws in Members.Self, and any
    /// other object fails the cast.
    /// </summary>
    private static IMessage Self(LuaVm vm, string name) => Members.Self(vm, name) switch
    {
        MessageBuilder builder => builder.Message,
        var message => (IMessage)message,
    };
}
