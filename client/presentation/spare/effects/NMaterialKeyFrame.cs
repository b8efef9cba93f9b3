/*
 * Start fetches the material once, and each Update writes m_fValue to the property that
 * m_sProperty names.
 */
namespace Client.Presentation;

/// <summary>Lets a clip change a number of its node's material.</summary>
public sealed class NMaterialKeyFrame : Component
{
    private Material? m_pMatInstance;

    [Authored] public float m_fValue { get; set; } = 1;
    [Authored] public string m_sProperty { get; set; } = "";

    protected override void Start()
    {
        m_pMatInstance = Get<Renderer>()?.Material;
        // A missing material fails this test too, so the component is disabled before Update could
        // use it.
        if (m_pMatInstance?.Has(m_sProperty) == true)
            return;

        Log.Warning($"{Node.Name} has no {m_sProperty}!");
        Enabled = false;
    }

    protected override void Update() => m_pMatInstance!.Set(m_sProperty, m_fValue);
}
