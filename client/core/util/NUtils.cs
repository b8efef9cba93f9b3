namespace Client.Core;

public static partial class NUtils
{
    /// <summary>
    /// What to add to a number to write a digit in front of it: 20000 for 1203 and 2.
    /// Texts of table rows are keyed so: digit 1 is the name, 2 the description.
    /// </summary>
    public static int NumberOffset(int number, int factor)
    {
        var offset = factor * 10;
        for (var rest = number; rest >= 10; rest /= 10)
            offset *= 10;
        return offset;
    }
}
