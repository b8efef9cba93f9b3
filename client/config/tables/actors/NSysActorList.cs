namespace Client.Config;

public sealed class NSysActorList : NData<NSysActor>
{
    private const int HighestId = 999_999;

    /// <summary>The ids of heroes in some battles have one more digit at their end.</summary>
    public override NSysActor? this[int id]
    {
        get => base[id > HighestId ? id / 10 : id];
        set => base[id] = value;
    }

    /// <summary>The extra property in a hero's place, counted from 1.</summary>
    public int ExtraPropertyIdByIndex(int actorId, int index) => this[actorId]!.ExtraPropertyIds[index - 1];

    public int GetQualificationByActorId(int actorId) => this[actorId]!.DefaultQualification;
}
