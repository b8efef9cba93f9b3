/*
 * Runs the trial that the first argument names with the remaining arguments; an unknown or missing
 * name returns 2.
 */
using Trials;

string[] rest = [.. args.Skip(1)];
switch (args.FirstOrDefault())
{
    case "balance":
        Balance.Run(rest);
        return 0;
    case "soak":
        return Soak.Run(rest);
    case "taps":
        Taps.Run(rest);
        return 0;
    default:
        Console.Error.WriteLine("What is to be tried: balance, soak or taps? tools/README.md tells what they are.");
        return 2;
}
