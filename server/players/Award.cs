namespace Server;

/// <summary>Something that a mail, a box or a chapter gives. Only items have an id.</summary>
internal sealed record Award(CommonAwardType Type, int Id, int Count);
