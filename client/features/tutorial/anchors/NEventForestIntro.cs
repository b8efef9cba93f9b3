using System.Globalization;

namespace Client.Features;

/// <summary>Hands the tutorial's notices on to its panel, under a key for each step.</summary>
public sealed class NEventForestIntro : NForestLeaf
{
    public const string Notice = "_introEvent";

    public NEventForestIntro() => forestEventKey = Notice;

    public static string KeyOf(int introId) => string.Create(CultureInfo.InvariantCulture, $"{Notice}_{introId}");

    protected override void ForestData(string eventKey, object? data)
    {
        if (data is SIntroData notice)
            treeRoot?.Push(KeyOf(notice.IntroId), notice);
    }
}
