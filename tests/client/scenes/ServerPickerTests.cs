/*
 * Feeds the developer's server picker a small configuration file and reads back its list and input
 * fields. Each entry has the form name@address@port@zone, and the last server used comes from
 * NPersistence. The picker is assembled by hand from bare components, and the stage must run
 * before its fields are read. The static data folder is put back at the end.
 */
namespace Client.Tests;

public sealed class ServerPickerTests : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("picker").FullName;
    private readonly string _before = NManagerPlatform.DataFolder;

    public void Dispose()
    {
        NManagerPlatform.DataFolder = _before;
        Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void A_developer_finds_the_last_server_among_those_of_the_file()
    {
        var stage = new Stage();
        NManagerPlatform.DataFolder = Directory.CreateDirectory(Path.Combine(_home, "data")).FullName;
        // Config lies beside the data folder, not in it, as the picker looks for it from there.
        Directory.CreateDirectory(Path.Combine(_home, "Config"));
        // Five lines give two choices: the second "near" adds nothing, and after the malformed
        // "broken@10" even the sound "late" is not taken.
        File.WriteAllLines(Path.Combine(_home, "Config/EditorLoginConfig.txt"),
            ["near@10.0.0.1@7000@1", "far@10.0.0.2@7001@2", "near@10.0.0.3@7002@3", "broken@10", "late@10.0.0.4@7003@4"]);
        NPersistence.HostAndPort = "10.0.0.2:7001";

        var picker = stage.Interface.Add(new NUIIpHost
        {
            ipInput = Add<Input>(), portInput = Add<Input>(), nameInput = Add<Input>(), zoneIdInput = Add<Input>(),
            popList = Add(new NChooseBox { showText = Add<Label>(), leftBtn = Add<Button>(), rightBtn = Add<Button>() }),
        });
        stage.Run(0.1);
        // The list's first entry does not come from the file, hence the skip.
        Assert.Equal(["near", "far"], picker.popList.strList.Skip(1));
        Assert.Equal((0, "10.0.0.2", "7001"), (picker.popList.nowIndex, picker.ipInput.Value, picker.portInput.Value));

        picker.zoneIdInput.Value = "2";
        picker.UpdateUI();
        Assert.Equal("far", picker.popList.GetNowText());

        picker.popList.OnLeft();
        picker.OnSelectPopupListChanged();
        Assert.Equal(("10.0.0.1", "7000", "1"), (picker.ipInput.Value, picker.portInput.Value, picker.zoneIdInput.Value));

        T Add<T>(T? part = null) where T : Component, new() => new Node("part", stage.Interface).Add(part ?? new T());
    }
}
