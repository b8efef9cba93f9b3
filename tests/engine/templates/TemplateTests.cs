using System.Numerics;

namespace Engine.Tests;

public class TemplateTests
{
    private readonly Loop _loop = new();
    private readonly TextFiles _files = new();
    private readonly List<string> _log = [];

    public TemplateTests()
    {
        // Templates name components by class, so the assembly that holds the test components must
        // be known before the first Create.
        Classes.Add(typeof(TestPanel).Assembly);
        // Lets a template write key= for the field treeEventKey, as Box does.
        Kinds.Shorten("key", "treeEventKey");
        // Keeps only messages that mention a .ui file, so that other log output can't upset the
        // checks for an empty log.
        Log.Write = (_, text) => _log.AddRange(text.Contains(".ui") ? [text] : []);
    }

    /// <summary>
    /// Two more spaces of indent make a line a child of the one above, and a line with + puts
    /// another component on that node. The size is written as 180x64, the place as -110,-125 and
    /// the depth as ^3. A name with *3 makes three numbered nodes, each moved on by step.
    /// </summary>
    private const string Box = """
        UIBox TestPanel timetoclose=2.5
          mask          sprite shade sliced 1400x2000 ^-1 #000000A0 hit   // dims the rest
          titleLabel    label "Two \"quoted\" words" 30 0,145 ^3 top overflow=height
          enterButton   sprite btn 180x64 -110,-125 hit
            + TestLeaf key=_enter click=[ClosePanel UIBox:WaitAndClose] states=[{eventState=1 eventKey=_a shown=mask} {eventState=2}]
            caption     label 24
          row           node turn=90 scale=2
            stars*3     sprite star 16x16 8,0 step=20,0
          cell          item TestLeaf 120x50 hit
            label       label 18
        """;

    [Fact]
    public void A_template_becomes_a_tree_whose_fields_are_bound_by_name()
    {
        _files["UI/UIBox.ui"] = Box;
        var box = Templates.Create("UI/UIBox")!.Get<TestPanel>()!;
        Assert.Empty(_log);

        Assert.Equal("Two \"quoted\" words", box.titleLabel.Text);
        Assert.Equal((30, 3, Pivot.Top, LabelOverflow.ResizeHeight), (box.titleLabel.FontSize, box.titleLabel.Depth, box.titleLabel.Pivot, box.titleLabel.Overflow));
        Assert.Equal(new Double3(0, 145, 0), box.titleLabel.Node.LocalPosition);
        Assert.Equal(2.5f, box.timetoclose);
        Assert.Null(box.backButton);
        // TestPanel requires a TestRoot, so the template needn't name one; it is added to the same
        // node.
        Assert.Same(box.Get<TestRoot>(), box.treeRoot);
        Assert.Equal(["stars0", "stars1", "stars2"], box.stars.Select(s => s.Node.Name));
        // The third star stands at 8 + 2 * 20 = 48.
        Assert.Equal(new Double3(48, 0, 0), box.stars[2].Node.LocalPosition);
        // The row is turned by 90 degrees, which takes its right side (1, 0, 0) to (0, 1, 0). The
        // star's scale includes the row's 2, which gives (0, 2, 0).
        Assert.Equal(0, Vector3.Distance(new(0, 2, 0), box.stars[0].Node.Parent!.Right * box.stars[0].Node.Scale), 1e-4);

        var mask = box.Node.Child("mask")!;
        // The last two digits of #000000A0 are the alpha: A0 is 160.
        Assert.Equal((SpriteType.Sliced, 160), (mask.Get<Sprite>()!.Type, mask.Get<Sprite>()!.Color.A));
        Assert.Equal(new(1400, 2000), mask.Get<Hitbox>()!.Size);

        var leaf = box.enterButton.Get<TestLeaf>()!;
        Assert.Equal("_enter", leaf.treeEventKey);
        Assert.Same(box.treeRoot, leaf.treeRoot);
        // The second state sets only its number, so its key and node keep their defaults.
        Assert.Equal([(1, "_a", mask), (2, "", null)], leaf.states.Select(s => (s.eventState, s.eventKey, s.shown)));
        leaf.Click.Run();
        // ClosePanel runs at once, but WaitAndClose counts only after its wait of 0.1, which this
        // step lets pass.
        _loop.Step(0.1);
        Assert.Equal((1, 1), (box.Closed, box.Waited));

        var item = box.Node.Child("cell")!;
        // A node written as an item starts inactive.
        Assert.False(item.ActiveSelf);
        Assert.Same(item.Child("label")!.Get<Label>(), item.Get<TestLeaf>()!.label);
        // The only node called label lies under the cell, not under this button, so the optional
        // field stays empty.
        Assert.Null(leaf.label);
    }

    [Fact]
    public void Instances_and_copies_work_with_their_own_parts_and_what_lies_outside_stays()
    {
        _files["UI/UIBox.ui"] = Box;
        var first = Templates.Create("UI/UIBox")!.Get<TestPanel>()!;
        var second = Templates.Create("UI/UIBox")!.Get<TestPanel>()!;
        // The callback was bound within the second instance, so the first panel's count must stay
        // at 0.
        second.enterButton.Get<TestLeaf>()!.Click.Run();
        Assert.Equal((0, 1), (first.Closed, second.Closed));

        var leaf = first.enterButton.Get<TestLeaf>()!;
        leaf.offset = new(1, 2, 3);
        leaf.runs = 5;
        leaf.states[0].eventKey = "_b";
        // One state now refers to a node inside the button and the other still to the mask outside
        // it. Cloning the button has to treat the two differently.
        leaf.states[1].shown = leaf.Node.Child("caption");
        var copy = first.enterButton.Clone().Get<TestLeaf>()!;
        Assert.Same(first.Node, copy.Node.Parent);
        Assert.Equal(leaf.Node.LocalPosition, copy.Node.LocalPosition);
        // Authored values are copied, while runs isn't authored and starts at 0 again.
        Assert.Equal((new(1, 2, 3), 0), (copy.offset, copy.runs));
        Assert.Same(first.treeRoot, copy.treeRoot);
        // The mask lies outside the cloned button, so both share it. The caption lies inside, so
        // the copy refers to its own caption.
        Assert.Same(leaf.states[0].shown, copy.states[0].shown);
        Assert.Same(copy.Node.Child("caption"), copy.states[1].shown);

        // The states are objects of their own in the copy, so a change there must not reach the
        // one it was cloned from.
        copy.states[0].eventKey = "_c";
        Assert.Equal("_b", leaf.states[0].eventKey);
        copy.Click.Run();
        Assert.Equal(1, first.Closed);
    }

    [Fact]
    public void A_used_template_keeps_its_names_to_itself_and_takes_changes()
    {
        // Each line here defines a style: its first word, used later on a label, stands for the
        // font, colour and effect that follow.
        _files["Frame/Styles.ui"] = "title font=title #FFF6E4 effect=outline";
        _files["Frame/Card.ui"] = """
            Card sprite card 100x50
              caption label 18 ^1 title
              button  sprite btn ^2 hit
                + TestLeaf click=ClosePanel
            """;
        // The card's own button and caption don't clash with the panel's button node or with the
        // second card, because the names inside a used template stay inside it. Lines indented
        // below use add children to the card, and settings such as caption= reach the card's
        // existing nodes.
        _files["UI/UIBox.ui"] = """
            UIBox TestPanel
              use Frame/Card 200x100 0,30 ^10 caption="Mail" button=[off 5,6]
                titleLabel label
              enterButton use Frame/Card
              stars0 sprite
              button node
            """;
        var box = Templates.Create("UI/UIBox")!.Get<TestPanel>()!;
        Assert.Empty(_log);
        var card = box.Node.Child("Card")!;
        // A size given to a used template becomes a scale: 200x100 over the card's 100x50 is 2.
        Assert.Equal((new Vector3(2), new Double3(0, 30, 0), 10), (card.LocalScale, card.LocalPosition, card.Get<Sprite>()!.Depth));
        var caption = card.Child("caption")!.Get<Label>()!;
        // The depth given to the card is added to that of its parts: 10 + 1 = 11.
        Assert.Equal(("Mail", 11, new Color(0xFF, 0xF6, 0xE4), LabelEffect.Outline), (caption.Text, caption.Depth, caption.Color, caption.Effect));
        Assert.Same(card.Child("titleLabel"), box.titleLabel.Node);
        var button = card.Child("button")!;
        Assert.Equal((false, new Double3(5, 6, 0)), (button.ActiveSelf, button.LocalPosition));
        // What is looked for above, the TestRoot as well as ClosePanel, is found beyond the edge
        // of the used template.
        Assert.Same(box.treeRoot, button.Get<TestLeaf>()!.treeRoot);
        button.Get<TestLeaf>()!.Click.Run();
        Assert.Equal(1, box.Closed);
        // Created by itself, the card has no TestRoot above it, so the reference stays null.
        Assert.Null(Templates.Create("Frame/Card")!.Descendant("button")!.Get<TestLeaf>()!.treeRoot);
    }

    [Fact]
    public void A_template_can_be_a_variant_of_another()
    {
        _files["Frame/Card.ui"] = """
            Card sprite card 100x50
              caption label "Card" 18 ^1
              button  sprite btn ^2
            """;
        _files["Frame/Letter.ui"] = """
            Letter use Frame/Card 200x100 caption=[0,9 "Letter"] button=off
              stamp sprite btn
            """;
        _files["UI/UIBox.ui"] = """
            UIBox node
              letter use Frame/Letter 5,0 caption="Mail" stamp=7,0
            """;
        var letter = Templates.Create("UI/UIBox")!.Child("letter")!;
        Assert.Empty(_log);
        // The scale of 2 comes from the variant, 200x100 over 100x50, while the place comes from
        // the outermost use.
        Assert.Equal((new Vector3(2), new Double3(5, 0, 0)), (letter.LocalScale, letter.LocalPosition));
        // Settings combine layer by layer: the text is replaced by the outermost Mail, but the
        // place 0,9 set by the variant stays.
        Assert.Equal(("Mail", new Double3(0, 9, 0)), (letter.Child("caption")!.Get<Label>()!.Text, letter.Child("caption")!.LocalPosition));
        // The button stays off as the variant wrote it, and the outer template can also place the
        // stamp, which only the variant has.
        Assert.Equal((false, new Double3(7, 0, 0)), (letter.Child("button")!.ActiveSelf, letter.Child("stamp")!.LocalPosition));
    }

    [Fact]
    public void Scripts_gather_marked_nodes_and_inner_scripts_down_to_the_next_script()
    {
        Kinds.Add("lua", line => line.Replace(line.Words[0], "TestScript", "ClassName=" + line.Words.ElementAtOrDefault(2)));
        _files["UI/UIMail.ui"] = """
            UIMail TestScript
              box node
                @empty label
                @take  sprite
              cell TestScript
                @title label
            """;
        var mail = Templates.Create("UI/UIMail")!.Get<TestScript>()!;
        // Nodes marked with @ go to the nearest script above them. So title belongs to the script
        // on the cell, and the outer script gathers that script itself instead.
        Assert.Equal(["empty", "take"], mail.GameObjects.Select(n => n.Name));
        Assert.Equal(["title"], Assert.Single(mail.LuaScripts).GameObjects.Select(n => n.Name));
    }

    [Theory]
    [InlineData("  stars0 sprite\n  titleLabel label", "UI/UIBox.ui:1 TestPanel.enterButton: no node 'enterButton'")]
    [InlineData("  stars0 sprite\n  enterButton node\n  titleLabel sprite", "UI/UIBox.ui:1 TestPanel.titleLabel: no node 'titleLabel' with a Label")]
    [InlineData(All + "\n  titleLabel label", "UI/UIBox.ui:1 TestPanel.titleLabel: there are two nodes 'titleLabel' side by side")]
    [InlineData(All + "\n  stars2 sprite", "UI/UIBox.ui:1 TestPanel.stars: no node 'stars1' before the next one")]
    [InlineData(All + "\n  a knob", "UI/UIBox.ui:5 'knob' is neither a kind of node nor a component")]
    [InlineData(All + "\n  a node\n    + Knob", "UI/UIBox.ui:6 there is no component 'Knob'")]
    [InlineData(All + "\n  a sprite x glow=3", "UI/UIBox.ui:5 Sprite.glow: there is no such property")]
    [InlineData(All + "\n  a sprite x shiny", "UI/UIBox.ui:5 'shiny' is neither a value, a style nor a component")]
    [InlineData(All + "\n  a sprite x depth=top", "UI/UIBox.ui:5 Sprite.Depth: 'top' can't be read as Int32")]
    [InlineData(All + "\n  a TestLeaf click=Fly", "UI/UIBox.ui:5 TestLeaf.Click: no operation 'Fly' here or above")]
    [InlineData(All + "\n  a TestLeaf click=Refresh", "UI/UIBox.ui:5 TestLeaf.Click: no operation 'Refresh' here or above")]
    [InlineData(All + "\n  a TestLeaf click=OnClick", "UI/UIBox.ui:5 TestLeaf.Click: 'OnClick' is an operation of this TestLeaf itself, which would call it for ever")]
    [InlineData(All + "\n  a TestLeaf label=enterButton", "UI/UIBox.ui:5 TestLeaf.label: the node 'enterButton' has no Label")]
    [InlineData(All + "\n  use Frame/None", "UI/UIBox.ui:5 there is no template 'Frame/None'")]
    [InlineData(All + "\n  use UI/UIBox", "UI/UIBox.ui:5 'UI/UIBox' uses itself")]
    [InlineData(All + "\n   a node", "UI/UIBox.ui:5 a line may stand 2 spaces further in than the one it belongs to")]
    [InlineData(All + "\n  a label \"x", "UI/UIBox.ui:5 a quotation mark isn't closed")]
    [InlineData(All + "\n  clip Open 0.2\n    a/b.alpha 0:0 1:1", "UI/UIBox.ui:6 there is no 'a/b.alpha' to move")]
    public void A_fault_names_its_file_line_and_reason(string lines, string expected)
    {
        _files["UI/UIBox.ui"] = "UIBox TestPanel\n" + lines;
        // Only the first fault is compared; any that follow from it don't matter here.
        Assert.Equal(expected, Templates.Check(["UI/UIBox"])[0].ToString());
    }

    /// <summary>
    /// The least that satisfies the fields TestPanel must have, so that a case built on it fails
    /// for its appended lines alone. A single stars0 is enough for the array.
    /// </summary>
    private const string All = "  titleLabel label\n  enterButton node\n  stars0 sprite";

    [Fact]
    public void A_panel_without_a_template_opens_with_stand_ins()
    {
        // There is no such template, so the name leads to the component TestPanel, and nodes are
        // made up for the fields it needs. The array gets one element.
        var panel = Templates.Create("UI/TestPanel")!.Get<TestPanel>()!;
        Assert.Equal(["UI/TestPanel.ui there is no such template"], _log);
        Assert.NotNull(panel.titleLabel);
        Assert.NotNull(panel.enterButton);
        Assert.Single(panel.stars);

        // With Skeletons off, the missing template gives null.
        Templates.Skeletons = false;
        Assert.Null(Templates.Create("UI/Nothing"));
    }

    [Fact]
    public void A_template_s_clips_play()
    {
        _files["UI/Window.ui"] = """
            Window sprite
              clip Open 0.4 auto
                alpha      0:0 0.2:1
                hand.turn  0:0 0.4:360
                scale      0:0.5 0.2:1.5 0.4:1
              hand node
            """;
        var window = Templates.Create("UI/Window")!;
        _loop.Step(0.1);
        // At 0.1 the alpha is halfway to its key at 0.2, and the hand a quarter of the way to 360
        // at 0.4, which is 90. The clip starts without a call because it is marked auto.
        Assert.Equal(0.5f, window.Get<Sprite>()!.Alpha, 3);
        Assert.Equal(90, window.Child("hand")!.LocalEuler.Z, 3);
        // These steps bring the time to 0.5, past the clip's length of 0.4, so the scale rests at
        // its last key, 1, and the player has stopped.
        for (int i = 0; i < 4; i++)
            _loop.Step(0.1);
        Assert.Equal((Vector3.One, false), (window.LocalScale, window.Get<ClipPlayer>()!.IsPlaying));
    }

    [Fact]
    public void A_list_is_dragged_by_its_buttons_and_by_its_gaps()
    {
        // With OrthoSize 480 and (320, 480) as the middle of the screen, one world unit is one
        // screen unit, so the touches below can be read as places in the list.
        new Node("camera") { LocalPosition = new(0, 0, -10) }.Add(new Camera { Orthographic = true, OrthoSize = 480, Mask = 1 << Layers.Of("UI") });
        _files["UI/List.ui"] = """
            List panel
              list scroll y 200x100 0,50 ^5
                button*4 button btn 60x40 0,-20 step=0,-50
            """;
        var top = Templates.Create("UI/List")!;
        _loop.Step(0.03);
        var list = top.Descendant("list")!;
        // The list's middle is written at 50 and it is 100 high, so its node sits on the upper
        // edge, at 100. The clip area therefore reaches from -100 up to 0.
        Assert.Equal(new Double3(0, 100, 0), list.Position);
        Assert.Equal(new(-100, -100, 200, 100), list.Get<Panel>()!.ClipArea);

        // World (0, 80) is the middle of the first button: 20 below the list's upper edge at 100.
        Drag(new(320, 480 + 80));
        Assert.Equal(40, list.LocalPosition.Y, 3);
        // At X = -90 the finger is beside the buttons, which reach only from -30 to 30, yet still
        // inside the list's 200. The four buttons take up 190 against 100 in view, so 80 in all
        // stays short of the 90 that overhang.
        Drag(new(320 - 90, 480 + 80));
        Assert.Equal(80, list.LocalPosition.Y, 3);

        // Each change of the touch gets a step of its own, so that the loop sees press, move and
        // release one after another. The finger rests for 30 steps, 0.9 in all, before it lifts.
        void Drag(Vector2 from)
        {
            Touches.Press(0, from);
            _loop.Step(0.03);
            Touches.Move(0, from + new Vector2(0, 40));
            _loop.Step(0.03);
            for (int i = 0; i < 30; i++)
                _loop.Step(0.03);
            Touches.Release(0);
            _loop.Step(0.03);
        }
    }

    [Fact]
    public void Effects_and_models_are_written_with_places_in_space()
    {
        _files["Effect/hit.ui"] = """
            hit node
              burst fx spark 24 0,0.5,1 life=0.2..0.5 color=#FFD060>#FF400000 shader=Particle/Add flat
              figure model Figure/none 0,0,2 turn=0,180,0
                ring node 0,1,0 in=body
            """;
        var first = Templates.Create("Effect/hit")!;
        var second = Templates.Create("Effect/hit")!;
        Assert.Empty(_log);
        var burst = first.Child("burst")!.Get<ParticleSystem>()!;
        Assert.Equal((24, new Between(0.2f, 0.5f), Facing.Flat, "Particle/Add"), (burst.Burst, burst.Life, burst.Facing, burst.ShaderName));
        Assert.Equal(new Double3(0, 0.5, 1), burst.Node.LocalPosition);
        // Each instance has its own particle material, so changing one effect leaves the other
        // alone. The model's mesh and material, checked below, are shared instead.
        Assert.NotSame(burst.SharedMaterials[0], second.Child("burst")!.Get<ParticleSystem>()!.SharedMaterials[0]);

        var body = second.Child("figure/body")!;
        // Through in=body the ring hangs under the model's body, as its last child, and not
        // directly under figure.
        Assert.Equal("ring", body.Children[^1].Name);
        Assert.Same(first.Child("figure/body")!.Get<MeshRenderer>()!.Mesh, body.Get<MeshRenderer>()!.Mesh);
        Assert.Same(first.Child("figure/body")!.Get<MeshRenderer>()!.SharedMaterials[0], body.Get<MeshRenderer>()!.SharedMaterials[0]);
    }
}
