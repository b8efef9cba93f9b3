namespace Client.Game;

public sealed partial class NManagerGame
{
    /// <summary>
    /// Notes for the list of servers who played where: "zone|icon|level;" for each zone of an account, then "*account*".
    /// </summary>
    public void SaveLastLogin(string zid, string icon, string level)
    {
        string account = NGlobal.LoginUID, entry = $"{zid}|{icon}|{level}";
        var groups = ReadLastLogins(NManagerPlatform.Instance.GetLocalUserInfo(), account);

        int own = groups.FindIndex(group => group.Account == account);
        if (own < 0)
        {
            groups.Add((account, [entry]));
        }
        else
        {
            var entries = groups[own].Entries;
            int zone = entries.FindIndex(e => e.Split('|')[0] == zid);
            if (zone < 0)
                entries.Add(entry);
            else
                entries[zone] = entry;
        }

        NManagerPlatform.Instance.SetLocalUserInfo(string.Concat(
            groups.Select(group => string.Concat(group.Entries.Select(e => e + ";")) + $"*{group.Account}*")));
    }

    private static List<(string Account, List<string> Entries)> ReadLastLogins(string text, string account)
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
