/*
 * Checks how scenes hand their data on and how a record of named values is read. Data for a scene
 * travels inside the loading scene's record, and whoever ends the loading opens the scene with it.
 */
namespace Client.Tests.Core;

public class SceneRecordTests
{
    [Fact]
    public void A_scene_gets_its_data_by_way_of_the_loading_scene()
    {
        _ = new Loop();
        var scenes = new NManagerScene();
        var battle = new LevelSceneData { levelid = 300101 };
        scenes.OpenGameScene(battle);
        Assert.Equal("SLoading", scenes.TopSceneName());

        scenes.OpenScene(scenes.CurrentSceneData<NIntent>("SLoading", "sceneNextData")!);
        Assert.Equal("Level", scenes.TopSceneName());
        Assert.Same(battle, scenes.CurrentSceneData<LevelSceneData>("sceneData"));

        scenes.OpenLobbyScene();
        // The level's data can still be had by the scene's name, though the lobby on top has none.
        Assert.Same(battle, scenes.CurrentSceneData<LevelSceneData>("Level", "sceneData"));
        Assert.Null(scenes.CurrentSceneData<object>("sceneData"));
    }

    [Fact]
    public void A_value_of_another_type_isnt_taken_for_a_missing_one()
    {
        var record = NIntent.With(("page", 5), ("age", null), ("name", "Anna"));
        // A number is read as an enum, and a null or absent value gives the type's default; a
        // value of the wrong type throws.
        Assert.Equal((ShopPageType.VIP_SHOP, 0, null), (record.Value<ShopPageType>("page"), record.Value<int>("age"), record.Value<string>("town")));
        Assert.Throws<InvalidCastException>(() => record.Value<int>("name"));
    }
}
