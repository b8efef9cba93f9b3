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
        Assert.Same(battle, scenes.CurrentSceneData<LevelSceneData>("Level", "sceneData"));
        Assert.Null(scenes.CurrentSceneData<object>("sceneData"));
    }
}
