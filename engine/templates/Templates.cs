namespace Engine;

/// <summary>Makes nodes from templates. An address is the file's path without its ending.</summary>
public static class Templates
{
    private static TemplateStore Store => Loop.Current.Part<TemplateStore>();

    /// <summary>Whether a panel without a template opens with plain stand-ins for all that its class needs.</summary>
    public static bool Skeletons
    {
        get => Store.Skeletons;
        set => Store.Skeletons = value;
    }

    /// <summary>A new instance below a parent, or at the top of the current scene; null if there is nothing to make it from.</summary>
    public static Node? Create(string address, Node? parent = null) => Store.Get(address)?.Clone(parent);

    /// <summary>Makes what instances are copied from, so that the first one takes no longer than others.</summary>
    public static void Prepare(string address) => Store.Get(address);

    public static bool Exist(string address)
    {
        using var file = Files.Open(address + TemplateStore.Ending);
        return file != null;
    }

    /// <summary>Makes every template once and lists all that is wrong in them.</summary>
    public static IReadOnlyList<Fault> Check(IEnumerable<string> addresses)
    {
        var store = new TemplateStore { Skeletons = false };
        var faults = new Faults();
        foreach (var address in addresses)
        {
            if (store.Make(address, faults) is { } top)
                TemplateCheck.Look(address, top, faults);
        }

        return faults.All;
    }
}
