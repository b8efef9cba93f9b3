/*
 * Covers what lock-step play rests on: FrameData gives out frames in order, whatever order they
 * arrive in, and TurnData turns a launch into whole numbers for sending.
 */
namespace Client.Tests;

public class LockStepTests
{
    [Theory]
    [InlineData("in order", new[] { 1, 2, 3 }, new[] { 1, 2, 3 }, new int[0])]
    [InlineData("late and twice", new[] { 3, 2, 2, 1, 1 }, new[] { 1, 2, 3 }, new[] { 1, 1, 1 })]
    [InlineData("one missing", new[] { 1, 3, 4 }, new[] { 1 }, new int[0])]
    public void Frames_are_played_in_order_and_missing_ones_asked_for(string how, int[] arriving, int[] played, int[] asked)
    {
        var again = new List<int>();
        var frames = new FrameData<int>(again.Add);
        foreach (int frame in arriving)
            frames.AddOneFrame(frame, frame);

        var taken = new List<int>();
        while (frames.LockFrameTurn(out int frame))
            taken.Add(frame);

        Assert.True(played.SequenceEqual(taken) && asked.SequenceEqual(again), $"{how}: {string.Join(' ', taken)}, asked for {string.Join(' ', again)}");
        // Frame 1 has been taken already, so a late copy must not come out again.
        frames.AddOneFrame(1, 1);
        Assert.False(frames.LockFrameTurn(out _));
    }

    [Fact]
    public void A_launch_is_sent_in_thousandths_rounded_down()
    {
        var turn = new TurnData();
        // -0.0002 is -0.2 thousandths and goes down to -1, not to 0; 60 becomes 60000.
        turn.Aim(new(FP.FromFloat(-0.0002f), 60), hero: 2);
        Assert.Equal((-1, 60000, 2), (turn.DirX, turn.DirY, turn.ItemIndex));
    }
}
