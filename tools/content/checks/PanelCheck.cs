/*
 * Offers the check of all templates as a job whose inputs are the template files, and hands the
 * errors found to RecipeException. Faults points the static file source at the template folder and
 * mutes the log while Templates.Check goes through them one by one.
 */
using Client.Ui;
using Engine;

namespace Content;

/// <summary>Makes every template once, as the game does when somebody gets there.</summary>
public static class PanelCheck
{
    public static Job Job(Art art)
    {
        var folder = Path.GetFullPath(art.Find("../ui"));
        // A fixed order keeps the faults in the same order wherever the job runs.
        string[] files = [.. Directory.GetFiles(folder, "*.ui", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
        return new Job("Templates", files, _ => RecipeException.ThrowAny(Faults(folder, files)));
    }

    private static string[] Faults(string folder, string[] files)
    {
        // Both are kept before anything changes them, so that the finally block can put them back
        // even when a template throws.
        var (context, write) = (SynchronizationContext.Current, Log.Write);
        try
        {
            // Their pictures are only being made.
            Log.Write = static (_, _) => { };
            Files.Source = new FolderFiles(folder);
            _ = new Loop();
            InterfaceWords.Register();
            // Whatever uses a faulty template has its faults as well.
            string[] faults =
            [
                .. from file in files
                   let address = Path.ChangeExtension(Path.GetRelativePath(folder, file), null)
                   where address != "Frame/Styles" && !address.StartsWith("UI/Samples/", StringComparison.Ordinal)
                   from fault in Templates.Check([address])
                   where fault.Level == LogLevel.Error
                   select $"ui/{fault}",
            ];
            // The array above is filled inside the try. A lazy query would run only after the log
            // is back.
            return [.. faults.Distinct()];
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(context);
            Log.Write = write;
        }
    }
}
