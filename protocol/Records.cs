using System.Collections;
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

    /// <summary>Takes over all fields that this record knows by the same name, also those that the other one hasn't set. Lists are replaced.</summary>
    public static void TakeOver(this IMessage record, IMessage other, params ReadOnlySpan<string> except)
    {
        foreach (var field in other.Descriptor.Fields.InDeclarationOrder())
        {
            if (except.Contains(field.Name) || record.Descriptor.FindFieldByName(field.Name) is not { } own)
                continue;

            object value = field.Accessor.GetValue(other);
            if (field.IsRepeated)
            {
                var list = (IList)own.Accessor.GetValue(record);
                list.Clear();
                foreach (object element in (IList)value)
                    list.Add(element);
            }
            else
            {
                // A message can be missing; an empty one stands for it, as 0 does for a number.
                own.Accessor.SetValue(record, value ?? own.MessageType.Parser.ParseFrom([]));
            }
        }
    }
}
