namespace Client.Config;

/// <summary>Finds what describes a unit; a missing one is reported.</summary>
public sealed partial class NManagerActor
{
    public NHeroInfo? GetHeroInfo(int id) => Found(NGlobal.HeroInfoList[id], id, "HeroInfoList");

    public NMonsterInfo? GetMonsterInfo(int id) => Found(NGlobal.MonsterInfoList[id], id, "MonsterInfoList");

    private static T? Found<T>(T? found, int id, string place) where T : class
    {
        if (found == null)
            Log.Error($"Can not find {id} in {place}!");
        return found;
    }
}
