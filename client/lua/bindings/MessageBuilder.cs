using System.Collections;
using Google.Protobuf;

namespace Client.Lua;

/// <summary>A message that a script is writing. Finished messages are shared and never change, so it works on a copy.</summary>
internal sealed class MessageBuilder(IMessage start)
{
    /// <summary>The only one that scripts know by a name of its own; the others come from the class of their message.</summary>
    public MessageBuilder() : this(new PackagePushHeroBackUpItem()) { }

    /// <summary>What is written until now.</summary>
    public IMessage Message { get; private set; } = Copy(start);

    /// <summary>SetLevel, AddRewards and ClearLevel return the builder itself; Build returns the message. What is written is read as from a message.</summary>
    public static Member? Find(string name)
    {
        switch (name)
        {
            case "Build":
                return Call((builder, _) => Wire.Decode(builder.Message.Descriptor, Wire.Encode(builder.Message)));
            case "BuildPartial":
                return Call((builder, _) => Copy(builder.Message));
            case "Clone":
                return Call((builder, _) => new MessageBuilder(builder.Message));
            case "Clear":
                return Call((builder, _) => builder.Become(builder.Message.Descriptor.Parser.ParseFrom(ByteString.Empty)));
            case "MergeFrom":
                return Call((builder, vm) => builder.Merge(vm.Object(2) as IMessage));
        }

        if (Array.Find(["Set", "Add", "Clear"], name.StartsWith) is { } verb)
            return Call((builder, vm) => builder.Change(vm, verb, name[verb.Length..]));

        return new Variable(
            (vm, count) => MessageView.Find(Self(vm, name).Message.GetType(), name) switch
            {
                Variable { Get: { } get } => get(vm, count),
                Constant constant => vm.Return(constant.Value),
                _ => vm.Return(null),
            },
            (vm, _) =>
            {
                Self(vm, name).Change(vm, "Set", name);
                return 0;
            });

        Method Call(Func<MessageBuilder, LuaVm, object> work) => new((vm, _) => vm.Return(work(Self(vm, name), vm)));
    }

    private static MessageBuilder Self(LuaVm vm, string name) => (MessageBuilder)Members.Self(vm, name);

    private static IMessage Copy(IMessage message) => message.Descriptor.Parser.ParseFrom(message.ToByteString());

    private MessageBuilder Become(IMessage message)
    {
        Message = message;
        return this;
    }

    private MessageBuilder Merge(IMessage? other)
    {
        if (other?.Descriptor == Message.Descriptor)
            Message.MergeFrom(other.ToByteString());
        return this;
    }

    private MessageBuilder Change(LuaVm vm, string verb, string name)
    {
        var field = Message.Descriptor.Fields.InFieldNumberOrder().FirstOrDefault(f => f.PropertyName == name)
            ?? throw new MissingFieldException(Message.Descriptor.Name, name);
        if (verb == "Clear")
            field.Accessor.Clear(Message);
        else if (field.IsRepeated)
            ((IList)field.Accessor.GetValue(Message)).Add(MessageModule.ReadValue(vm, 2, field));
        else
            field.Accessor.SetValue(Message, MessageModule.ReadValue(vm, 2, field));
        return this;
    }
}
