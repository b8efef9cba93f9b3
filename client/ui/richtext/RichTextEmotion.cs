using System.Collections;
using System.Globalization;

namespace Client.Ui;

/// <summary>
/// Lets the sprite on its node move. The further pictures of "smile0" are called "smile1", "smile2" and so on; one whose number
/// is missing leaves the picture before it in place.
/// </summary>
public sealed class RichTextEmotion : Component
{
    private readonly Dictionary<int, string> mDict = [];
    private Sprite? mSprite;
    private int max;
    private int cur;

    /// <summary>Seconds for each picture.</summary>
    [Authored] public float tickTime { get; set; } = 0.25f;

    protected override void Start()
    {
        mSprite = Get<Sprite>();
        if (mSprite is not { SpriteName.Length: > 0 } sprite)
            return;

        mDict[0] = sprite.SpriteName;
        string prefix = sprite.SpriteName[..^1];
        foreach (var art in Sprites.Atlas.All)
        {
            if (!art.Name.StartsWith(prefix, StringComparison.Ordinal)
                || !int.TryParse(art.Name.AsSpan(prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number)
                || number <= 0)
            {
                continue;
            }

            max = Math.Max(max, number);
            mDict.TryAdd(number, art.Name);
        }

        OnEnable();
    }

    protected override void OnEnable()
    {
        StopRoutines();
        if (max > 0)
            StartRoutine(ChangeSprite());
    }

    private IEnumerator ChangeSprite()
    {
        while (Enabled)
        {
            cur = (cur + 1) % (max + 1);
            if (mDict.TryGetValue(cur, out var name))
                mSprite!.SpriteName = name;
            yield return tickTime;
        }
    }
}
