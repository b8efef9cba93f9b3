namespace Client.Tests.Config;

public class GameDataTests
{
    [Fact]
    public void The_demo_loads_into_the_slots_of_the_root_object()
    {
        GameData.Load();
        Assert.Equal("Model/corin", NGlobal.HeroInfoList[110001]!.ModelPrefab);
    }
}
