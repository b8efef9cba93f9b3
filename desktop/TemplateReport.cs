/*
 * Checks the .ui files under one content folder, prints their faults and the lobby panels there
 * that lack a template, and returns false only if a fault has the level Error.
 */
using Client.Scene;

namespace Desktop;

/// <summary>Tells the writers of templates what is left to do.</summary>
internal static class TemplateReport
{
    /// <summary>False if a template has a fault that players would meet.</summary>
    public static bool Write(string folder)
    {
        InterfaceWords.Register();
        Classes.Add(typeof(TemplateReport).Assembly);
        _ = new Loop();
        TemplateScene.LoadTables();
        string root = ContentFolders.Templates ?? "content";
        // An address is the path from the root without its ending: Frame/Interface.ui under the
        // root becomes Frame/Interface.
        var faults = Templates.Check(Directory.EnumerateFiles(Path.Combine(root, folder), "*.ui", SearchOption.AllDirectories)
            .Select(f => Path.ChangeExtension(Path.GetRelativePath(root, f), null))
            .Order());
        foreach (var fault in faults)
            Console.WriteLine(fault);

        string[] panels = [.. LobbyPanels.All.Select(static panel => panel.Address)];
        // Only panels under the folder can be missing here, while the last line printed counts the
        // panels of the whole lobby.
        string[] missing = [.. panels.Where(p => p.StartsWith(folder, StringComparison.Ordinal) && !Templates.Exist(p))];
        foreach (var panel in missing)
            Console.WriteLine($"{panel}: no template yet");
        Console.WriteLine($"{faults.Count} faults, {missing.Length} of the lobby's {panels.Length} panels without a template");
        return faults.All(static f => f.Level != LogLevel.Error);
    }
}
