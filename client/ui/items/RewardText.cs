using System.Globalization;

namespace Client.Ui;

/// <summary>A reward as tables and the server write it: "type,id,count".</summary>
internal static class RewardText
{
    public static (int Type, int Id, int Count) Read(string text)
    {
        var pieces = text.Split(',');
        return (Number(0), Number(1), Number(2));

        int Number(int place) => place < pieces.Length && int.TryParse(pieces[place], CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
