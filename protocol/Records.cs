using Google.Protobuf;

namespace Protocol;

public static class Records
{
    /// <summary>A changed copy. Records are shared once they are stored, so nobody changes one in place.</summary>
    public static T With<T>(this T record, Action<T> change) where T : IMessage<T>
    {
        var copy = record.Clone();
        change(copy);
        return copy;
    }
}
