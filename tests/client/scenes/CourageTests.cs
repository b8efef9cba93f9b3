/*
 * Sets clock, hearts and courage by hand, builds a small panel from a text template and checks
 * that courage has grown with the time and that its labels tell what is still to come.
 */
namespace Client.Tests;

public sealed class CourageTests
{
    private const int Now = 1_700_000_000;

    [Fact]
    public void Courage_grows_back_by_the_clock_and_is_told_with_the_time_to_come()
    {
        var stage = new Stage(("Courage", """
            Courage NTreeRoot
              + NEventRecoveCourageTime
              count NEventShowCouragePoint key=count
                labelCouragePoint    label "" 17
              tip   NEventCourageTips key=tip
                tipObject            node off
                  labelTime          label "" 17
                  background         sprite 270x10
                  labelBuyHeart      label "" 17
                  labelNextHeartTime label "" 17
                  labelFullHeartTime label "" 17
            """));
        GameData.Load();
        Time.UtcNow = DateTime.UnixEpoch.AddSeconds(Now);
        var game = NGlobal.MGame;
        game.syncHeart = new() { Heart = 1, MaxHeart = 10, HeartFullTime = Now + 9000, CurrentTime = Now };
        // Courage is full in 1000 seconds. At 360 seconds a point three points are still missing,
        // so the 5 told here become 10 - 3 = 7. The next point comes after 1000 - 2 * 360 = 280
        // seconds, which is 00:04:40, and the last after 00:16:40.
        game.syncCourage = new() { CouragePoint = 5, MaxCourage = 10, CourageFullTime = Now + 1000, DailyCount = 2, DailyCurrentCount = 1 };

        var panel = Templates.Create("Courage", stage.Container._panelParent)!;
        stage.Run(0.1);
        Assert.Equal(7, game.syncCourage.CouragePoint);

        // The names pushed are the keys in the template; the labels are read after another run of
        // the stage.
        panel.Get<NTreeRoot>()!.Push("count");
        panel.Get<NTreeRoot>()!.Push("tip");
        stage.Run(0.1);
        Assert.Equal("7 / 10", Text("labelCouragePoint"));
        // Another second may have begun meanwhile.
        Assert.Matches("00:04:(40|39)$", Text("labelNextHeartTime"));
        // Although the label is named after hearts, it shows the time of courage: the hearts' 9000
        // seconds would be 02:30:00.
        Assert.Matches("00:16:(40|39)$", Text("labelFullHeartTime"));

        string Text(string label) => panel.Descendant(label)!.Get<Label>()!.Text;
    }
}
