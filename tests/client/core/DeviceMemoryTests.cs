/*
 * Checks that settings and past logins survive a restart, which is played by opening the same file
 * again through the static Preferences. Each test gets a file in a folder of its own, and Dispose
 * detaches Preferences before it deletes that folder.
 */
namespace Client.Tests.Core;

/// <summary>What a device keeps from one start of the program to the next.</summary>
public sealed class DeviceMemoryTests : IDisposable
{
    private const int Sounds = 32768;
    private const int Music = 65536;

    private readonly string _file = Path.Combine(Path.GetTempPath(), $"settings{Guid.NewGuid():N}", "settings.json");

    public DeviceMemoryTests() => Preferences.Open(_file);

    public void Dispose()
    {
        Preferences.Open(null);
        if (Directory.Exists(Path.GetDirectoryName(_file)))
            Directory.Delete(Path.GetDirectoryName(_file)!, recursive: true);
    }

    [Fact]
    public void Settings_outlive_the_program_once_they_are_saved()
    {
        var game = new NManagerGame();
        Assert.Equal((true, false, false), (game.PopSetValue(Sounds), game.PopSetValue(4), game.PopSetValue(256)));

        game.PushSetValue(Music, false);
        Assert.False(game.PopSetValue(Music));
        // A pushed value lives in the manager that got it, so a restart before SaveSetValue still
        // reads the default.
        Assert.True(Restarted().PopSetValue(Music));

        game.SaveSetValue();
        Assert.Equal((false, true), (Restarted().PopSetValue(Music), Restarted().PopSetValue(Sounds)));
    }

    /// <summary>
    /// The backup holds 1 in both cases: after one save it already has that save, after two it has
    /// the one before the last.
    /// </summary>
    [Theory]
    [InlineData(1), InlineData(2)]
    public void A_damaged_file_of_settings_is_put_aside_for_the_one_before(int saves)
    {
        for (int value = 1; value <= saves; value++)
        {
            Preferences.Set("a", value);
            Preferences.Save();
        }

        File.WriteAllText(_file, "{\"a\":");
        // The program may end before it saves anything.
        foreach (int _ in new[] { 1, 2 })
        {
            // Opening twice without a save shows that the recovery doesn't use up the backup.
            Preferences.Open(_file);
            Assert.Equal(1, Preferences.GetInt("a"));
        }

        Preferences.Save();
        Preferences.Open(_file);
        Assert.Equal((1, "{\"a\":", null), (Preferences.GetInt("a"), File.ReadAllText(_file + ".broken"), Preferences.Lost));

        // With no backup left, the empty file counts as damaged, and Lost names where it was put.
        File.Delete(_file + ".old");
        File.WriteAllText(_file, "");
        Preferences.Open(_file);
        Assert.Equal(_file + ".broken", Preferences.Lost);
    }

    /// <summary>
    /// An account's entries come before its name between asterisks. A known zone is updated in
    /// place, a new one is appended, and entries without a name go to the account that logs in.
    /// </summary>
    [Theory]
    [InlineData("", "ABC", "7", "7|1001|30;*ABC*")]
    [InlineData("7|1001|29;*ABC*", "ABC", "7", "7|1001|30;*ABC*")]
    [InlineData("7|1001|30;*ABC*", "ABC", "8", "7|1001|30;8|1001|30;*ABC*")]
    [InlineData("7|1001|30;*ABC*", "XYZ", "7", "7|1001|30;*ABC*7|1001|30;*XYZ*")]
    [InlineData("7|1001|29;", "ABC", "7", "7|1001|30;*ABC*")]
    public void The_list_of_last_logins_has_one_entry_for_each_account_and_zone(string before, string account, string zone, string after)
    {
        NManagerPlatform.Instance.SetLocalUserInfo(before);
        NGlobal.LoginUID = account;
        new NManagerGame().SaveLastLogin(zone, "1001", "30");
        Assert.Equal(after, NManagerPlatform.Instance.GetLocalUserInfo());
    }

    private NManagerGame Restarted()
    {
        Preferences.Open(_file);
        return new();
    }
}
