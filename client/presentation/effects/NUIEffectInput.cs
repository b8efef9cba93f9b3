/*
 * Plays one tap effect, made in Start, at the place where the first touch in the list ends. Later
 * touches in the list are not looked at.
 */
namespace Client.Presentation;

/// <summary>Shows an effect where a finger leaves the interface.</summary>
[Requires(typeof(Panel))]
public sealed class NUIEffectInput : Component
{
    private const string Tap = "vfx_u_dianji_01";

    private Node? effect;
    private NParticleDepth? _depth;

    [Authored] public Camera uicamera { get; set; } = null!;

    protected override void Start()
    {
        effect = Templates.Create(NManagerEffect.EffectPath(Tap), Node);
        _depth = effect?.Get<NParticleDepth>();
        _depth?.parentPanel = Get<Panel>();
    }

    protected override void Update()
    {
        if (effect is null || Touches.All is not [{ Phase: TouchPhase.Ended } touch, ..])
            return;

        effect.Position = uicamera.ScreenToWorld(new(touch.Position, 0));
        effect.LocalPosition = effect.LocalPosition with { Z = 0 };
        // The queue is set before playing, not left to the component's own LateUpdate, so the
        // particles start at the panel's present depth.
        _depth?.HandUpdate();
        _depth?.Play();
    }
}
