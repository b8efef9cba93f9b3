/*
 * Turns a table row of 31 star columns into a lookup by hero and star. LoadData fills one array
 * per row, NSysActorStarConfigList finds the row by hero, and the row turns the star into an
 * index. A missing row and a star outside the columns both give 0, so a caller can't tell them
 * from a stored 0.
 */
namespace Client.Features;

/// <summary>What each star is worth to a hero.</summary>
public sealed partial class NSysActorStarConfig : NDataElement
{
    /// <summary>
    /// The position carries the meaning: STAR_TWENTY at index 19 answers for star 20, so a new
    /// column belongs at the end.
    /// </summary>
    private static readonly string[] Columns =
    [
        "STAR_ONE", "STAR_TWO", "STAR_THREE", "STAR_FOUR", "STAR_FIVE", "STAR_SIX",
        "STAR_SEVEN", "STAR_EIGHT", "STAR_NINE", "STAR_TEN", "STAR_ELEVEN", "STAR_TWELVE",
        "STAR_THIRTEEN", "STAR_FOURTEEN", "STAR_FIFTEEN", "STAR_SIXTEEN", "STAR_SEVENTEEN", "STAR_EIGHTEEN",
        "STAR_NINETEEN", "STAR_TWENTY", "STAR_TWENTYONE", "STAR_TWENTYTWO", "STAR_TWENTYTHREE", "STAR_TWENTYFOUR",
        "STAR_TWENTYFIVE", "STAR_TWENTYSIX", "STAR_TWENTYSEVEN", "STAR_TWENTYEIGHT", "STAR_TWENTYNINE", "STAR_THIRTY",
        "STAR_THIRTYONE",
    ];

    private readonly float[] _values = new float[Columns.Length];

    [Column("ACTOR")] public int ActorId { get; init; }

    public override void LoadData(NCSVElement element)
    {
        for (var i = 0; i < _values.Length; i++)
            _values[i] = element.Read(Columns[i], 0, CellFormats.ReadSingle);
    }

    /// <summary>
    /// Stars count from 1: star 1 reads index 0 and star 31 reads index 30, while 0 and 32 give 0.
    /// </summary>
    public float GetConfigByStar(int star) => star >= 1 && star <= _values.Length ? _values[star - 1] : 0;
}

public sealed class NSysActorStarConfigList : NData<NSysActorStarConfig>
{
    public float GetConfigByActorIdAndStar(int actorId, int star) =>
        ElementList.Find(row => row.ActorId == actorId)?.GetConfigByStar(star) ?? 0;
}
