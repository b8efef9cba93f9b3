using System.Collections;
using Google.Protobuf;

namespace Client.Lua;

/// <summary>A message that a script is writing. Finished messages are shared and never change, so it works on a copy.</summary>
internal sealed class MessageBuilder(IMessage start)
{
    private readonly IMessage _message = Copy(start);

    /// <summary>SetLevel, AddRewards and ClearLevel return the builder itself; Build returns the message.</summary>
    public static Member? Find(string name)
    {
        if (name == "Build")
            return new Method((vm, _) => vm.Return(Copy(Self(vm, name)._message)));
        if (Array.Find(["Set", "Add", "Clear"], name.StartsWith) is not { } verb)
            return null;

        return new Method((vm, _) =>
        {
            var builder = Self(vm, name);
            builder.Change(vm, verb, name[verb.Length..]);
            return vm.Return(builder);
        });
    }

    private static MessageBuilder Self(LuaVm vm, string name) => (MessageBuilder)Members.Self(vm, name);

    private static IMessage Copy(IMessage message) => message.Descriptor.Parser.ParseFrom(message.ToByteString());

    private void Change(LuaVm vm, string verb, string name)
    {
        var field = _message.Descriptor.Fields.InFieldNumberOrder().FirstOrDefault(f => f.PropertyName == name)
            ?? throw new MissingFieldException(_message.Descriptor.Name, name);
        if (verb == "Clear")
            field.Accessor.Clear(_message);
        else if (field.IsRepeated)
            ((IList)field.Accessor.GetValue(_message)).Add(MessageModule.ReadValue(vm, 2, field));
        else
            field.Accessor.SetValue(_message, MessageModule.ReadValue(vm, 2, field));
    }
}
