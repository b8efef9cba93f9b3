using System.Globalization;
using Protocol;

namespace Trials;

/// <summary>
/// Finds out who is how strong, by the computer's play.
///
/// "balance 10 5 21" tells for kinds of levels, or for levels by their ids, the least power that wins most battles, the one they
/// ask for, and what a team with that power keeps and how long it takes. "balance road" and "balance cloister" do so for the teams
/// that hold those.
///
/// "balance heroes" lets teams drawn at random fight each other and tells how often each hero wins; "balance campaign" lets them
/// fight the campaign's levels. A seed and a number of fights can follow.
/// </summary>
internal static class Balance
{
    public static void Run(string[] args)
    {
        string content = Environment.GetEnvironmentVariable("CONTENT") ?? "artifacts/content";
        NLoadResource.Source = new TextFolder(content);
        NLoadResource.LoadAsync(_ => { }).Wait();
        Log.Write = static (_, _) => { };
        NGlobal.MGame.AutoAttack = true;
        var town = new Server.Rules(new(content));
        var growth = new Growth(town);
        switch (args.FirstOrDefault())
        {
            case "heroes":
                Table().Duels();
                break;
            case "campaign":
                Table().Levels([.. NGlobal.MapInfoList.ElementList.Where(static map => map.type == (int)LevelType.ELTypeOrdinary)]);
                break;
            case "road":
                new HolderBalance(growth, town).Road();
                break;
            case "cloister":
                new HolderBalance(growth, town).Cloister();
                break;
            default:
                new LevelBalance(growth).Levels([.. args.Select(Number)]);
                break;
        }

        HeroTable Table() => new(growth, seed: args.Length > 1 ? Number(args[1]) : 1, fights: args.Length > 2 ? Number(args[2]) : 2000);
    }

    private static int Number(string word) => int.Parse(word, CultureInfo.InvariantCulture);
}
