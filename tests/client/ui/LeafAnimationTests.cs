/*
 * Checks components that change over time: chained clips, a chest, a turning dial, a filling
 * sprite, a colour tween and a flying coin. All of them stand in one template, which the
 * constructor builds afresh for each case and runs for a moment. A test then pushes a key or
 * starts a movement, advances the stage's time and looks at the state around the moment when it
 * should change. Since the durations stand in the template, changing one there shifts the times
 * the tests expect.
 */
using System.Numerics;

namespace Client.Tests;

public class LeafAnimationTests
{
    /// <summary>
    /// The first animation names the second as its next key, and the second's empty next key ends
    /// the chain. The nodes "fill" and "plain" hear the same key but differ in whether the sprite
    /// is filled.
    /// </summary>
    private const string Moves = """
        Moves NTreeRoot
          first NEventAnimation2 key=first m_nextEventKey=second
            clip Short 0.2
              position 0:0 0.2:10
            clip Long 0.6
              position 0:0 0.6:10
          second NEventAnimation2 key=second m_nextEventKey=
            clip Short 0.2
              position 0:0 0.2:10
          chest  sprite 10x10
            + NEventBoxAnimation key=chest m_box=chest m_boxAnim=lid particle=dust
          lid    node
            clip GodRoadBox 0.3
              position 0:0 0.3:10
          dust   fx
          dial   NEventRotate1 key=dial m_fromZValue=10 m_toZValue=90
          fill   sprite white filled 10x10
            + NEventSpriteFilled key=fill
          plain  sprite 10x10
            + NEventSpriteFilled key=fill
          tint   sprite 10x10
            + NUITweenColor from=#000000 to=#FFFFFF duration=1
          coin   NTweenPosControl 0,0
            offsetObj node
        """;

    private readonly Stage _stage = new(("Moves", Moves));
    private readonly Node _panel;
    private readonly NTreeRoot _root;

    public LeafAnimationTests()
    {
        _panel = Templates.Create("Moves", _stage.Container._panelParent)!;
        _root = _panel.Get<NTreeRoot>()!;
        _stage.Run(0.05);
    }

    [Theory]
    [InlineData("", 0.35, 0.45)]
    [InlineData("Long", 0.75, 0.85)]
    [InlineData("missing", 0.15, 0.25)]
    public void Touches_come_back_when_the_last_animation_of_a_chain_has_ended(string clip, double off, double on)
    {
        // An empty name plays the first clip, Short: 0.2 s and then 0.2 s for the second
        // animation, so touches return at about 0.4 s. Long makes it 0.6 + 0.2 = 0.8 s. An unknown
        // clip takes no time but still passes on to the second, which gives 0.2 s.
        _root.Push("first", clip);
        _stage.Run(off);
        Assert.False(Pointer.TouchEnabled);
        _stage.Run(on - off);
        Assert.True(Pointer.TouchEnabled);
    }

    [Fact]
    public void Touches_come_back_when_a_chain_is_cut_short()
    {
        _root.Push("first", "");
        _stage.Run(0.1);
        // At 0.1 s the chain is still running, and a hidden panel cannot finish it, so hiding must
        // give touches back. A push to the hidden panel must not take them away again.
        _panel.SetActive(false);
        Assert.True(Pointer.TouchEnabled);
        _root.Push("first", "");
        Assert.True(Pointer.TouchEnabled);
    }

    [Theory]
    [InlineData(1, "csbg025", "csbg025_1")]
    [InlineData(3, "csbg023", "csbg023_1")]
    [InlineData(7, "", "")]
    public void A_chest_opens_and_disappears(int index, string closed, string open)
    {
        var chest = _panel.Child("chest")!;
        // The index picks the closed picture at once and the open one later. Index 7 has no
        // picture, yet the chest must still disappear by 0.85 s.
        _root.Push("chest", index);
        Assert.Equal(closed, chest.Get<Sprite>()!.SpriteName);
        _stage.Run(0.55);
        Assert.Equal(open, chest.Get<Sprite>()!.SpriteName);
        _stage.Run(0.3);
        Assert.False(chest.ActiveSelf);
    }

    [Fact]
    public void A_new_value_starts_a_timed_change_anew()
    {
        var dial = _panel.Child("dial")!;
        // The first round stops half-way, so the second push must throw the dial back to 10
        // degrees and then take its full time to reach 90.
        foreach (double seconds in (double[])[0.5, 1.05])
        {
            _root.Push("dial");
            Assert.Equal(10, dial.LocalEuler.Z, 0.01f);
            _stage.Run(seconds);
        }

        Assert.Equal(90, dial.LocalEuler.Z, 0.01f);
    }

    [Fact]
    public void Only_sprites_that_can_be_filled_are()
    {
        _root.Push("fill");
        _stage.Run(0.5);
        // The cast cuts off decimals, so half-way must lie from 0.50 to just under 0.51. The plain
        // sprite keeps its full amount.
        Assert.Equal([50, 100], ((string[])["fill", "plain"]).Select(n => (int)(_panel.Child(n)!.Get<Sprite>()!.FillAmount * 100)));
    }

    [Theory]
    [InlineData(NUITweenColor.Style.Once, "between", "to", "to")]
    [InlineData(NUITweenColor.Style.Loop, "between", "from", "between")]
    [InlineData(NUITweenColor.Style.PingPong, "to", "from", "to")]
    [InlineData(NUITweenColor.Style.OncePingPong, "to", "from", "from")]
    public void Colours_change_once_or_again_and_there_or_back(NUITweenColor.Style style, params string[] every500ms)
    {
        var tween = _panel.GetBelow<NUITweenColor>()!;
        tween.style = style;
        tween.Play();
        foreach (string colour in every500ms)
        {
            // With a duration of 1 s the samples fall at 0.5, 1 and 1.5 s. Once and Loop are
            // half-way at the first, while both ping-pong styles have already reached the far
            // colour, so their way there and back fits into one duration.
            _stage.Run(0.5);
            // Red alone is enough, since black to white moves all channels alike. The margins
            // allow for frames that don't land exactly on an end.
            Assert.Equal(colour, tween.Get<Sprite>()!.Color.R switch { < 3 => "from", > 252 => "to", _ => "between" });
        }
    }

    [Fact]
    public void A_coin_flies_in_an_arc_and_may_be_sent_on_from_where_it_lands()
    {
        var coin = _panel.GetBelow<NTweenPosControl>()!;
        // The landing callback sends the coin back to the origin for another 0.5 s, this time with
        // no callback.
        coin.StartMoveByCurve(new(-120, 40, 0), 1, () => coin.StartMove(Vector3.Zero, 0.5f, null, islocal: true, 21));
        _stage.Run(0.5);
        // Half-way, the coin's own node is on the straight line at (-60, 20), while offsetObj
        // carries the arc, 100 high at its top.
        Assert.Equal((Vector3)coin.Node.LocalPosition, new(-60, 20, 0), (a, b) => Vector3.Distance(a, b) < 4);
        Assert.Equal(100, coin.offsetObj!.LocalPosition.Y, 1.0);
        Assert.Equal(-120, Angle(coin.offsetObj.LocalEuler.Z), 0.01f);

        _stage.Run(0.6);
        Assert.Equal(0, coin.offsetObj.LocalPosition.Y);
        // Having been sent on, the coin must still be visible at 1.1 s. It hides only after the
        // second flight, which ends at about 1.5 s.
        Assert.True(coin.Node.ActiveSelf);
        _stage.Run(0.6);
        Assert.False(coin.Node.ActiveSelf);
    }

    /// <summary>
    /// Brings angles above 180 into the negative half, so 240 compares as -120.
    /// </summary>
    private static float Angle(float degrees) => degrees > 180 ? degrees - 360 : degrees;
}
