namespace Client.Ui;

/// <summary>The colours of numbers that tell what there is of what is needed, readable on dark grounds.</summary>
internal static class Amounts
{
    public const string Enough = "[87E87F]", TooLittle = "[FF8C7A]";
}
