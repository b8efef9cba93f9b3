/*
 * Links a shader once, looks up where its variables are and fills them before each draw. Of keeps
 * the program in shader.Uploaded, so all materials with that shader share it. Canvas calls Use
 * first, since values go to whichever program is enabled, then SetView and SetPlace. Each texture
 * property has a fixed slot from the constructor on, and Use only puts the material's texture
 * there.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Desktop;

/// <summary>A linked shader and the places of its variables.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    /// <summary>
    /// Bones beyond this number aren't sent.
    /// </summary>
    private const int MaxBones = 32;

    private readonly uint _id;
    private readonly Property[] _properties;
    /// <summary>
    /// A location is -1 if the shader has no such variable. OpenGL ignores values set there, so
    /// most of these need no test.
    /// </summary>
    private readonly int _mvp, _model, _bones, _boneCount, _eye, _sun, _screen, _clock;
    private readonly Matrix4x4[] _turned = new Matrix4x4[MaxBones];

    private ShaderProgram(Shader shader)
    {
        fixed (byte* vertex = Text(shader.VertexCode), fragment = Text(shader.FragmentCode))
            _id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
            Log.Error($"The shader '{shader.Name}' doesn't compile; what it draws looks wrong.");

        (_mvp, _model) = (Find("mvp"), Find("matModel"));
        (_bones, _boneCount) = (Find("boneMatrices"), Find("boneCount"));
        (_eye, _sun, _screen, _clock) = (Find("eye"), Find("sun"), Find("screen"), Find("clock"));

        // Slot sets values below, and they would otherwise reach another program.
        Rlgl.EnableShader(_id);
        int slots = 0;
        // Only textures use up slots: a texture, a number and a texture get 0, -1 and 1.
        _properties = [.. shader.Properties.Select(p => new Property(p.Key, Find(p.Value.Variable), Slot(p.Value), p.Value.Default))];

        int Slot(ShaderProperty property)
        {
            if (!property.Default.IsTexture)
                return -1;

            // The program keeps this number, so the variable is told its slot only once.
            Set(Find(property.Variable), slots);
            return slots++;
        }
    }

    public static ShaderProgram Of(Shader shader) => (ShaderProgram)(shader.Uploaded ??= new ShaderProgram(shader));

    /// <summary>Makes this the program that draws, with a material's values; false while one of its textures is on its way.</summary>
    public bool Use(Material material, TextureCards textures)
    {
        Rlgl.EnableShader(_id);
        foreach (var property in _properties)
        {
            // The default fills in for what the material lacks. Otherwise the program would keep
            // the value of the material drawn before.
            var value = material.TryGet(property.Name, out var own) ? own : property.Default;
            if (property.Slot < 0)
            {
                var numbers = value.Numbers;
                // The count picks the type, so 3 sends only the first three numbers, as a Vec3.
                Rlgl.SetUniform(property.Location, &numbers, (int)TypeOf(value.Count), 1);
                continue;
            }

            uint texture = textures.Find(value.Texture ?? Texture.White);
            // What was set up to here stays set. That does no harm, as the next Use goes through
            // the properties from the start.
            if (texture == 0)
                return false;

            // A texture is bound to the active slot, so the slot has to be chosen first.
            Rlgl.ActiveTextureSlot(property.Slot);
            Rlgl.EnableTexture(texture);
        }

        return true;
    }

    public void SetView(Camera camera)
    {
        var (eye, sun) = ((Vector3)camera.Node.Position, camera.Sun);
        var screen = new Vector2(camera.Width, camera.Height);
        Rlgl.SetUniform(_eye, &eye, (int)ShaderUniformDataType.Vec3, 1);
        Rlgl.SetUniform(_sun, &sun, (int)ShaderUniformDataType.Vec3, 1);
        Rlgl.SetUniform(_screen, &screen, (int)ShaderUniformDataType.Vec2, 1);
        // Starts again each hour to keep the number small. Near 3600 a float has steps of about
        // 0.0002, but near 1,000,000 they are 0.06, and motion would jerk.
        float clock = (float)(Time.Now % 3600);
        Rlgl.SetUniform(_clock, &clock, (int)ShaderUniformDataType.Float, 1);
    }

    public void SetPlace(in Matrix4x4 place, in Matrix4x4 toClip, ReadOnlySpan<Matrix4x4> bones)
    {
        // The library expects matrices for column vectors.
        Rlgl.SetUniformMatrix(_mvp, Matrix4x4.Transpose(place * toClip));
        if (_model >= 0)
            Rlgl.SetUniformMatrix(_model, Matrix4x4.Transpose(place));
        if (_boneCount < 0)
            return;

        int count = Math.Min(bones.Length, MaxBones);
        // Sent even when it is 0: the program remembers the last count, and a mesh without bones
        // would be bent by those of the mesh before.
        Set(_boneCount, count);
        if (count == 0)
            return;

        for (int i = 0; i < count; i++)
            _turned[i] = Matrix4x4.Transpose(bones[i]);
        fixed (Matrix4x4* turned = _turned)
            Rlgl.SetUniformMatrices(_bones, turned, count);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    /// <summary>
    /// Relies on Float, Vec2, Vec3 and Vec4 following one another, so 1 gives Float and 4 gives
    /// Vec4.
    /// </summary>
    private static ShaderUniformDataType TypeOf(int numbers) => ShaderUniformDataType.Float + (numbers - 1);

    /// <summary>
    /// The library reads text up to a zero byte, which C# strings don't bring along.
    /// </summary>
    private static byte[] Text(string code) => Encoding.UTF8.GetBytes(code + "\0");

    private static void Set(int location, int value) => Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Int, 1);

    private int Find(string variable)
    {
        fixed (byte* name = Text(variable))
            return Rlgl.GetLocationUniform(_id, (sbyte*)name);
    }

    /// <summary>One value that materials set; textures also have a slot, others -1.</summary>
    private readonly record struct Property(string Name, int Location, int Slot, ShaderValue Default);
}
