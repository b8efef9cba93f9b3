namespace Client.Ui;

/// <summary>Shows a number with one sprite for each digit.</summary>
internal static class DigitSprites
{
    /// <summary>False when the number takes all sprites or has no room in them.</summary>
    /// <param name="name">What the names of the digits' sprites begin with.</param>
    public static bool Show(IReadOnlyList<Sprite> sprites, int number, string name)
    {
        string digits = Math.Abs((long)number).AsText();
        for (int i = 0; i < sprites.Count; i++)
        {
            sprites[i].Node.SetActive(i < digits.Length);
            if (i < digits.Length)
                sprites[i].SpriteName = name + digits[i];
        }

        return digits.Length < sprites.Count;
    }
}
