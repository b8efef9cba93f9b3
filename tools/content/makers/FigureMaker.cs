namespace Content;

/// <summary>Makes the models: figures with bones, clips and a palette, and still things under their full address.</summary>
public static class FigureMaker
{
    public static IEnumerable<Job> Jobs(Art art) =>
        art.Files("figures", "*.fig").Select(file => new Job(art.Short(file), [file, .. art.PartFiles], output => Make(art, file, output)));

    private static void Make(Art art, string file, Output output)
    {
        foreach (var recipe in art.Recipes.In(art.Short(file)))
        {
            var clips = Clips.Of(recipe);
            if (clips.Length == 0 && !recipe.Name.Contains('/'))
                continue;

            // Only levels and heroes need this one, so it isn't misspelt if nobody asks for it here.
            recipe.Sets("radius");
            var figure = recipe.Make(recipe => FigureReader.Read(art.Recipes, recipe));
            if (clips.Length == 0)
            {
                output.Write(recipe.Name + ".glb", ModelFile.Write(figure, clips, null));
                continue;
            }

            var palette = new Palette(figure.Faces);
            output.Write($"Figure/{recipe.Name}.glb", ModelFile.Write(figure, clips, palette));
            output.Write($"Model/{recipe.Name}.ui", Holder.Write(figure, clips));
            using var colours = palette.Draw();
            output.Write($"Figure/{recipe.Name}_colours.png", colours);
        }
    }
}
