using System.Globalization;

namespace Content;

/// <summary>
/// Writes the template around a figure: which clip shows each state of the game's list of animation states,
/// and where names, numbers and effects hang.
/// </summary>
public static class Holder
{
    /// <summary>How much wider than the body's radius the soft shadow is.</summary>
    private const float ShadowSize = 3.2f;

    // in the order of the states; a state without a clip of its own may share one of the same layer
    private static readonly string[] _states =
    [
        "Idle", "Aim", "Run", "Run", "Pose1", "Skill01", "Skill02", "Skill03", "Pose1", "Pose1", "Pose1", "Hit",
        "Spawn", "Spawn", "Escape", "Lose", "Win", "DeadHit", "Hit", "Skill07", "Skill08", "Spawn01", "Escape01",
    ];

    public static string Write(Figure figure, Clip[] clips)
    {
        var known = clips.Select(clip => clip.Name).ToHashSet();
        var holds = known.Contains("Skill03");
        var states = _states.Select(Shown).ToArray();
        var height = figure.Faces.Max(face => MathF.Max(face.A.Y, MathF.Max(face.B.Y, face.C.Y)));
        var shadow = figure.Recipe.Get("radius", 0.6f) * ShadowSize;
        return string.Create(CultureInfo.InvariantCulture, $"""
            {figure.Name} NModel m_pAnims=[{string.Join(' ', states)}] m_pAnimModes=[{string.Join(' ', states.Select(clip => Mode(clip, holds)))}]
              m_pUIPos node 0,{height + 0.1f:0.##},0
              m_pActionPoss0 node 0,{height / 2:0.##},0
              m_pShadow MeshRenderer 0,0.02,0 scale={shadow:0.##} mesh=square shader=JQ/Character/Shadow picture=Mark/shadow
                + GroundShadow width={shadow:0.##}

            """);

        string Shown(string state) => known.Contains(state) ? state : state is "Skill02" or "Skill03" ? "Pose1" : "\"\"";
    }

    /// <param name="holds">It stays in the poses of its skills.</param>
    private static string Mode(string clip, bool holds) => clip switch
    {
        "Skill01" or "Skill02" or "Skill03" when holds => "ClampForever",
        "Idle" or "Aim" or "Run" or "Win" => "Loop",
        "Lose" or "Escape" or "Escape01" => "ClampForever",
        _ => "Once",
    };
}
