/*
 * Walks through the lines of a recipe and fills one Figure with bones and faces. Read starts at
 * the root bone; Children hands each line to Read and ReadOnce, which pick the method for its
 * kind, and groups and bones lead back to Children. What holds for a branch travels in a Place, a
 * value that is copied with changes, so nothing leaks to its neighbours. A bone is added when a
 * line first names it, after its parent, which is the order Figure.In relies on.
 */
using System.Numerics;

namespace Content;

/// <summary>
/// Turns a recipe into a figure. A line is a shape, a <c>group</c> of shapes, a <c>use</c> of another recipe or a bone.
/// A bone that exists already is continued, so a figure can take a whole body and add to its parts.
/// </summary>
public sealed class FigureReader
{
    private readonly Recipes _recipes;
    private readonly Figure _figure;

    /// <summary>
    /// Matrix leads from a line's space to that of Bone, not to the figure's. Flipped is kept
    /// beside it and is not yet part of it.
    /// </summary>
    private readonly record struct Place(Bone Bone, Matrix4x4 Matrix, bool Flipped, Colours Colours, int Depth);

    private FigureReader(Recipes recipes, Line recipe)
    {
        _recipes = recipes;
        _figure = new Figure(recipe);
    }

    public static Figure Read(Recipes recipes, Line recipe)
    {
        var reader = new FigureReader(recipes, recipe);
        reader.Children(recipe, new Place(reader._figure.Bones[0], Matrix4x4.CreateScale(recipe.Get("size", 1f)), false, new Colours(), 0));
        return reader._figure;
    }

    private void Children(Line line, Place place)
    {
        // Taken out before the loop, so the names hold for all the children wherever the line
        // stands among them.
        var colours = line.Children.FirstOrDefault(child => child.Name == "colours");
        if (colours is not null)
            place = place with { Colours = place.Colours.With(colours) };

        foreach (var child in line.Children)
        {
            if (child != colours)
                Read(child, place);
        }
    }

    private void Read(Line line, Place place)
    {
        // A mirrored line is read twice, first flipped and then as it stands. Flipping toggles, so
        // a mirror inside a mirror yields both sides again.
        if (line.Has("mirror"))
            ReadOnce(line, place with { Flipped = !place.Flipped });

        ReadOnce(line, place);
    }

    private void ReadOnce(Line line, Place place)
    {
        // The line's own placing comes first, then that of its surroundings. Joint gets the plain
        // place instead, because it reads at, turn and size by itself.
        var inner = place with { Matrix = Local(line) * place.Matrix };
        if (Shapes.IsShape(line.Name))
            Shape(line, inner);
        else if (line.Name == "felt")
            Felt(line, inner);
        else if (line.Name == "track")
            Track(line, inner);
        else if (line.Name == "scatter")
            Scatter(line, inner);
        else if (line.Name == "group")
            Children(line, inner);
        else if (line.Name == "use")
            Use(line, inner);
        else
            Joint(line, place);
    }

    private void Felt(Line line, Place place)
    {
        var over = line.Numbers(line.Word(1));
        var (even, odd) = (place.Colours.Find(line.Word(2), line), place.Colours.Find(line.Word(3), line));
        place.Bone.Faces.AddRange(Content.Felt.Lay(over[0], over[1], new Paint(even, Line: 0, Baked: true), new Paint(odd, Line: 0, Baked: true), place.Matrix));
    }

    private static void Track(Line line, Place place)
    {
        var (road, stones) = Content.Track.Build(line.ToNumber(line.Word(1)), [.. line.Words.Skip(4).Select(line.Numbers).Select(p => new Vector2(p[0], p[1]))]);
        var (ground, mark) = (place.Colours.Find(line.Word(2), line), place.Colours.Find(line.Word(3), line));
        place.Bone.Faces.AddRange(Face.Of(road.Placed(place.Matrix), new Paint(ground, Line: 0)));
        // With one colour for both, the stones would not show and are left out.
        if (ground != mark)
            place.Bone.Faces.AddRange(stones.SelectMany(stone => Face.Of(stone.Placed(place.Matrix), new Paint(mark, Line: 0))));
    }

    /// <summary>Strews copies of its children over an ellipse, each turned and sized by chance, always the same for one seed.</summary>
    private void Scatter(Line line, Place place)
    {
        // A fixed seed repeats the same numbers, so the order of the draws counts too: angle,
        // distance, size, turn. Another order would strew every recipe differently.
        var chance = new Random((int)line.Get("seed", 1f));
        var over = line.Numbers(line.Word(2));
        var inside = line.Get("inside", 0f);
        for (var i = 0; i < line.ToNumber(line.Word(1)); i++)
        {
            var angle = chance.NextSingle() * MathF.Tau;
            // The root spreads copies evenly over the area instead of crowding the middle. With
            // inside at 0.5, draws of 0, 0.5 and 1 give about 0.5, 0.79 and 1.
            var distance = MathF.Sqrt(inside * inside + (1 - inside * inside) * chance.NextSingle());
            var matrix = Matrix4x4.CreateScale(0.7f + 0.6f * chance.NextSingle()) * Matrix4x4.CreateRotationY(chance.NextSingle() * MathF.Tau)
                * Matrix4x4.CreateTranslation(MathF.Sin(angle) * distance * over[0], 0, MathF.Cos(angle) * distance * over[1]);
            // Children take turns, so with three of them copies 0, 3 and 6 show the first. At
            // least one child is needed.
            Read(line.Children[i % line.Children.Count], place with { Matrix = matrix * place.Matrix });
        }
    }

    private void Use(Line line, Place place)
    {
        // Ends a recipe that would lead back to itself forever. Nine uses inside one another pass;
        // the tenth fails.
        if (place.Depth > 8)
            throw line.Fault($"'{line.Word(1)}' uses itself");

        var used = _recipes.Find(line.Word(1), line);
        // Colours given around or on the use line win; the recipe's own colours line fills in
        // names that are still missing. That is why the loop below skips that line and does not go
        // through Children.
        var colours = place.Colours.With(line);
        var own = used.Children.FirstOrDefault(child => child.Name == "colours");
        if (own is not null)
            colours = colours.With(own, defaults: true);

        foreach (var child in used.Children)
        {
            if (child != own)
                Read(child, place with { Colours = colours, Depth = place.Depth + 1 });
        }
    }

    private void Joint(Line line, Place place)
    {
        // The flipped reading of "foot_r" becomes "foot_l", while a name without a side continues
        // the same bone.
        var name = place.Flipped ? line.Name.Replace("_r", "_l") : line.Name;
        var bone = _figure.Bones.Find(b => b.Name == name);
        // The parent is fixed when the bone is made; a later line that continues it elsewhere does
        // not move it to another parent.
        if (bone is null)
        {
            bone = new Bone(name, place.Bone);
            _figure.Bones.Add(bone);
        }

        var side = place.Flipped ? -1 : 1;
        // Place and turn change just when the line sets them, so continuing a bone keeps its rest.
        if (line.Sets("at"))
        {
            var at = Vector3.Transform(line.Get("at", Vector3.Zero), place.Matrix);
            bone.At = at with { X = at.X * side };
        }

        if (line.Sets("turn"))
        {
            var turn = Turn(line);
            // Mirroring left to right keeps the turn about x and reverses those about y and z.
            bone.Turn = turn with { Y = turn.Y * side, Z = turn.Z * side };
        }

        // the figure's size reaches the shapes of every bone, places of groups do not; what is as wide as the body has its radius
        var scale = line.Has("body") ? _figure.Recipe.Get("radius", 1f) : new Vector3(place.Matrix.M11, place.Matrix.M12, place.Matrix.M13).Length();
        // Starts a fresh matrix with nothing but scale. The bone now holds the place and turn, and
        // passing on the old matrix would apply them twice.
        Children(line, place with { Bone = bone, Matrix = Matrix4x4.CreateScale(scale * line.Get("size", Vector3.One)) });
    }

    private static void Shape(Line line, Place place)
    {
        var colour = place.Colours.Find(line.Word(Shapes.ColourWord(line.Name)), line);
        var glow = line.Has("glow") ? 1 : line.Get("glow", 0f);
        var paint = new Paint(colour, line.Get("alpha", 1f), line.Has("plain") ? 0 : 1, glow);
        // The flip comes last, so it mirrors the finished placing across the middle of the bone's
        // space.
        var matrix = place.Flipped ? place.Matrix * Matrix4x4.CreateScale(-1, 1, 1) : place.Matrix;
        place.Bone.Faces.AddRange(Face.Of(Shapes.Build(line).Placed(matrix), paint));
    }

    /// <summary>
    /// Scales, then turns, then shifts, so at is not affected by the line's own size or turn.
    /// Values that are missing change nothing.
    /// </summary>
    public static Matrix4x4 Local(Line line) =>
        Matrix4x4.CreateScale(line.Get("size", Vector3.One)) * Matrix4x4.CreateFromQuaternion(Turn(line)) * Matrix4x4.CreateTranslation(line.Get("at", Vector3.Zero));

    private static Quaternion Turn(Line line)
    {
        var degrees = line.Get("turn", Vector3.Zero) * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(degrees.Y, degrees.X, degrees.Z);
    }
}
