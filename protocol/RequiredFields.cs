/*
 * Finds required fields that aren't set, at any depth, and reports them together in one exception.
 * Wire calls Check before it writes a message and after it has parsed one. Collect walks down only
 * through the fields that FieldsToWatch picks for a type, and LeadsToRequired decides which nested
 * messages are worth entering.
 */
using System.Collections;
using System.Collections.Concurrent;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Protocol;

/// <summary>Few messages have required fields, so the fields that lead to one are worked out once for each type.</summary>
internal static class RequiredFields
{
    /// <summary>
    /// Shared by all threads. Two of them may work out the same type at once, which does no harm,
    /// as both get the same fields.
    /// </summary>
    private static readonly ConcurrentDictionary<MessageDescriptor, FieldDescriptor[]> Watched = new();

    /// <summary>
    /// Types with nothing to watch return before a list is made.
    /// </summary>
    public static void Check(IMessage message)
    {
        if (FieldsToWatch(message.Descriptor).Length == 0)
            return;

        var missing = new List<string>();
        Collect(message, "", missing);
        if (missing.Count > 0)
            throw new MalformedMessageException(message.Descriptor.Name, "Message missing required fields: " + string.Join(", ", missing));
    }

    /// <summary>
    /// The path grows by a name and a dot at each level, so an unset id within a field item is
    /// listed as "item.id".
    /// </summary>
    private static void Collect(IMessage message, string path, List<string> missing)
    {
        foreach (var field in FieldsToWatch(message.Descriptor))
        {
            if (field.IsRepeated)
            {
                // A repeated field can't be required itself, so it is watched only for what its
                // elements hold. The path has no index: two elements without id give "items.id"
                // twice.
                foreach (IMessage element in (IList)field.Accessor.GetValue(message))
                    Collect(element, $"{path}{field.Name}.", missing);
            }
            else if (!field.Accessor.HasValue(message))
            {
                // An optional message that is absent is passed over, and so are the required
                // fields inside it; they count only once it is there.
                if (field.IsRequired)
                    missing.Add(path + field.Name);
            }
            else if (field.FieldType == FieldType.Message)
            {
                Collect((IMessage)field.Accessor.GetValue(message), $"{path}{field.Name}.", missing);
            }
        }
    }

    private static FieldDescriptor[] FieldsToWatch(MessageDescriptor type) => Watched.GetOrAdd(type, static type =>
        [.. type.Fields.InFieldNumberOrder().Where(field => field.IsRequired || LeadsToRequired(field, []))]);

    /// <summary>
    /// The set of seen types ends the search in messages that contain themselves, directly or
    /// through others. A type met again adds nothing, because its fields are looked through
    /// already.
    /// </summary>
    private static bool LeadsToRequired(FieldDescriptor field, HashSet<MessageDescriptor> seen) =>
        field.FieldType == FieldType.Message && seen.Add(field.MessageType)
        && field.MessageType.Fields.InFieldNumberOrder().Any(inner => inner.IsRequired || LeadsToRequired(inner, seen));
}
