namespace Client.Features;

/// <summary>The places of expeditions, and what each brings to teams of different strengths.</summary>
public sealed class NSysAutoJunglingList : NData<NSysAutoJungling>
{
    public List<NSysAutoJungling>? GetAutoJunglingListByID(int junglingid) =>
        ElementList.FindAll(band => band.JunglingID == junglingid) is { Count: > 0 } bands ? bands : null;

    public NSysAutoJungling? GetAutoJunglingItem0(int junglingid) => ElementList.Find(band => band.JunglingID == junglingid);

    /// <summary>What a team of a strength gets, with its place among the bands; too weak a team gets the first one.</summary>
    public NSysAutoJungling? GetAutoJungling(int junglingid, int power)
    {
        if (GetAutoJunglingListByID(junglingid) is not { } bands)
            return null;

        foreach (var (place, band) in bands.Index())
        {
            bool fits = power != 0 && band.FightNumDown <= power && power <= band.FightNumUp;
            band.Level = fits ? place + 1 : 0;
            if (fits)
                return band;
        }

        return bands[0];
    }

    public int GetIDCount() => GetIDList().Count;

    public List<int> GetIDList() => [.. ElementList.Select(static band => band.JunglingID).Distinct()];
}
