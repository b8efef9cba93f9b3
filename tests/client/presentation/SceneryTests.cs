/*
 * Builds a small scene from a table in a text and checks where its pieces stand, which meshes they
 * carry and how they are unloaded. Texts answers every path with the same table, NSceneAssemble
 * reads it in Init and then hangs the pieces under a node, block by block. Block sets the size of
 * a step before the first AssembleBlock.
 */
using System.Numerics;

namespace Client.Tests.Presentation;

public class SceneryTests
{
    [Fact]
    public void Pieces_stand_where_their_table_says_and_have_places_of_their_own_in_the_light_map()
    {
        var stage = new Stage();
        List<string> logged = [];
        Log.Write = (_, text) => logged.Add(text);
        // One place for each of the mesh's 24 vertices, from 0.5,0 to 0.5,23, so the last one to
        // be found in Uv2 is (0.5, 23).
        string places = string.Join(";", Enumerable.Range(0, 24).Select(static i => $"0.5,{i}"));
        NLoadResource.Source = new Texts(
            "ID@ElementName@TemplateID@Pos@Quat@Scale@LightmapIndex@LightmapTilingOffset@UV2@TransType@Color\n"
            + $"1@lit@none@1,2,3@0,0,0,1@2,2,2@1@0.5,0.5,0,0@{places};@ETT_Trans@\n"
            + "2@plain@none@0,0,0@0,0,0,1@1,1,1@0@1,1,0,0@0,0;1,1@ETT_Trans@\n");
        var assembler = new NSceneAssemble();
        assembler.Init(new() { NormalStaticName = "pieces" });
        assembler.Block(2);
        var group = new Node("group");
        assembler.AssembleBlock("pieces", group);
        // With blocks of two the first call does half of the work, and a second one is needed to
        // end it.
        Assert.Equal((0.5f, false), (assembler.Ratio(), assembler.AssembleEnd()));
        assembler.AssembleBlock("pieces", group);
        Assert.True(assembler.AssembleEnd());

        var (lit, plain) = (group.Children[0], group.Children[1]);
        Assert.Equal((new Double3(1, 2, 3), new Vector3(2)), (lit.LocalPosition, lit.LocalScale));
        var mesh = lit.GetBelow<MeshRenderer>()!;
        Assert.Equal((1, new Vector2(0.5f, 23)), (mesh.LightmapIndex, mesh.Mesh!.Uv2[^1]));
        Assert.Same(mesh.Mesh, group.Children[2].GetBelow<MeshRenderer>()!.Mesh);
        // The second row gives two places for 24 vertices. Its first would be (0, 0), so (1, 0)
        // shows that the list wasn't taken over; the log tells why.
        Assert.Equal(Vector2.UnitX, plain.GetBelow<MeshRenderer>()!.Mesh!.Uv2[0]);
        Assert.Contains("none: uv2 size is not same, config uv2 length:2, pMesh.mesh.uv2 length:24", logged);

        assembler.UnloadTransform("pieces");
        stage.Run(0.05);
        Assert.Empty(group.Children);
    }

    private sealed class Texts(string text) : ITextSource
    {
        public Task<string> Load(string path) => Task.FromResult(text);
    }
}
