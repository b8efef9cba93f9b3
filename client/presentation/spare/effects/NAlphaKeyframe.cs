/*
 * Each Update writes m_fValue into the W of the material's _TintColor and leaves the other three
 * numbers alone.
 */
namespace Client.Presentation;

/// <summary>Lets a clip fade the tint of a mesh or of particles.</summary>
public sealed class NAlphaKeyframe : Component
{
    private const string Tint = "_TintColor";

    private Material? m_pMatInstance;

    [Authored] public float m_fValue { get; set; } = 1;

    protected override void Start()
    {
        m_pMatInstance = Get<Renderer>()?.Material;
        if (m_pMatInstance?.Has(Tint) == true)
            return;

        Log.Warning($"{Node.Name} has no {Tint}!");
        Enabled = false;
    }

    /// <summary>
    /// Start disables the component if the material or its tint is missing, which the ! relies on.
    /// </summary>
    protected override void Update() => m_pMatInstance!.Set(Tint, m_pMatInstance.Get(Tint).Numbers with { W = m_fValue });
}
