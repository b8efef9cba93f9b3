/*
 * Builds the game's content into artifacts/content, or the folder given with --out. Only if all
 * jobs succeed is the content number written and the result checked, and only if the checks pass
 * are bundles packed from it. Faults go to the error stream and make the exit code 1.
 */
using System.Diagnostics;
using Content;
using Protocol;

var clock = Stopwatch.StartNew();
var root = AppContext.BaseDirectory;
// Climbs from the program's folder until content/art is below; at the drive's root it throws.
while (!Directory.Exists(Path.Combine(root, "content", "art")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("content/art");

string[] sources = [.. Directory.GetFiles(Path.Combine(root, "tools", "content"), "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
var target = args is ["--out", var folder] ? Path.GetFullPath(folder) : Path.Combine(root, "artifacts", "content");
var result = Builder.Run(target, AllJobs.Of(new Art(Path.Combine(root, "content", "art"))), sources);
var content = Path.Combine(root, "content");
// One fault can hold several lines; splitting them lets the same line from several jobs be told
// once.
string[] faults = [.. result.Faults.Order().SelectMany(static fault => fault.Split('\n')).Distinct()];
// What is packed reaches players, so it has to be whole.
if (faults.Length == 0)
{
    var state = new ContentState(content, target);
    state.WriteNumber();
    faults = Checks.Faults(content, target);
    if (faults.Length == 0)
        faults = [.. Builder.Run(Path.Combine(target, ContentPack.Folder), [BundleMaker.Job(state)], sources).Faults];
}

// A slip in what many rows are made of is in all of them.
const int Enough = 40;
foreach (var fault in faults.Take(Enough))
    Console.Error.WriteLine(fault);
if (faults.Length > Enough)
    Console.Error.WriteLine($"and {faults.Length - Enough} more");

if (result.Made > 0)
    Console.WriteLine($"content: {result.Made} made in {clock.Elapsed.TotalSeconds:0.0} s");

return faults.Length > 0 ? 1 : 0;
