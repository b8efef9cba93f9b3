namespace Client.Scene;

/// <summary>Notes on this device who played where, for the list of servers: "zone|icon|level;" for each zone of an account, then "*account*".</summary>
internal static class LastLogins
{
    public static void Save(string zone, string icon, string level)
    {
        string account = NGlobal.LoginUID, entry = $"{zone}|{icon}|{level}";
        var groups = Read(NManagerPlatform.Instance.GetLocalUserInfo(), account);

        int own = groups.FindIndex(group => group.Account == account);
        if (own < 0)
        {
            groups.Add((account, [entry]));
        }
        else
        {
            var entries = groups[own].Entries;
            int known = entries.FindIndex(e => e.Split('|')[0] == zone);
            if (known < 0)
                entries.Add(entry);
            else
                entries[known] = entry;
        }

        NManagerPlatform.Instance.SetLocalUserInfo(string.Concat(
            groups.Select(group => string.Concat(group.Entries.Select(e => e + ";")) + $"*{group.Account}*")));
    }

    /// <summary>The present account's note for a zone; empty if it hasn't played there.</summary>
    public static string Find(int zone)
    {
        string account = NGlobal.LoginUID, start = $"{zone}|";
        return Read(NManagerPlatform.Instance.GetLocalUserInfo(), account)
            .Where(group => group.Account == account).SelectMany(static group => group.Entries)
            .FirstOrDefault(entry => entry.StartsWith(start, StringComparison.Ordinal)) ?? "";
    }

    private static List<(string Account, List<string> Entries)> Read(string text, string account)
    {
        // Before there were accounts, the text was the entries of a single one.
        if (text.Length > 0 && text.Split('*').Length <= 2)
            text += $"*{account}*";

        var pieces = text.Split('*');
        var groups = new List<(string, List<string>)>();
        for (int i = 1; i < pieces.Length; i += 2)
            groups.Add((pieces[i], [.. pieces[i - 1].Split(';', StringSplitOptions.RemoveEmptyEntries)]));
        return groups;
    }
}
