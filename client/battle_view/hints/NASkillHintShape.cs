/*
 * Keeps the state machine that the concrete hint shapes share. SetActive only records the wish and
 * starts a fade; Update then carries the fade on frame by frame and, once it is over, lets a shown
 * shape breathe. Both work by writing one alpha value to the materials below the node.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>A shape on the ground that tells where a skill will act. It fades in, breathes while it is shown, and fades out.</summary>
public abstract class NASkillHintShape : Component
{
    private const float FadeTime = 0.2f;

    private float _elapsed;
    private float _breath;
    private double _breathStart;
    private bool _fading;
    private bool _shown;

    /// <summary>Taken from its pool.</summary>
    public bool Used { get; set; }

    /// <summary>Shapes lie one below the other, so that those that overlap don't flicker.</summary>
    protected abstract float Depth { get; }

    protected virtual bool Breathes => true;

    /// <summary>
    /// Collected at first use and then kept, so renderers added below the node later are not
    /// reached.
    /// </summary>
    private Material[] Materials => field ??= [.. Node.GetAllBelow<Renderer>(alsoInactive: true).SelectMany(static r => r.Materials)];

    public void Show(TSVector2 direction, TSVector2 place)
    {
        SetDir(direction);
        SetPos(place);
        SetActive(true);
    }

    public void SetDir(TSVector2 vDir) => Node.LocalEuler = new(0, GroundShapes.Yaw(vDir), 0);

    public virtual void SetPos(TSVector2 vPos) => Node.Position = vPos.OnGround() - new Vector3(0, Depth, 0);

    public virtual void SetActive(bool bActive)
    {
        // Runs before the early return, so hiding gives up the claim at once, while the fade still
        // plays. Showing never sets it; whoever takes the shape must.
        Used &= bActive;
        if (bActive == _shown)
            return;

        _shown = bActive;
        _elapsed = 0;
        _fading = true;
        if (bActive)
        {
            // Cleared before the node appears, so that it can't flash up with its former alpha.
            SetAlpha(0);
            Node.SetActive(true);
        }
    }

    protected override void Update()
    {
        // Breathing swings between 0.3 and 1 about every 3.14 seconds. It starts at the cosine's
        // peak, alpha 1, which is where the fade in ended, so there is no jump.
        if (_fading)
            Fade();
        else if (_shown && Breathes)
            SetAlpha(_breath = (MathF.Cos(2 * (float)(Time.Now - _breathStart)) + 1) * 0.35f + 0.3f);
    }

    protected void SetMaterial(Color pCol, string sTexture = "")
    {
        foreach (var material in Materials)
        {
            material.Set("_Color", pCol);
            if (sTexture.Length > 0)
                material.MainTexture = Texture.Load($"Mark/{sTexture}");
        }
    }

    protected void SetFloat(string property, float value)
    {
        foreach (var material in Materials)
            material.Set(property, value);
    }

    private void Fade()
    {
        float ratio = _elapsed / FadeTime;
        // Fading out starts from the last breath, not from 1, so a shape hidden at 0.5 begins
        // there.
        SetAlpha(_shown ? MathF.Min(1, ratio) : (1 - ratio) * _breath);
        if (_elapsed > FadeTime)
        {
            _fading = false;
            _breathStart = Time.Now;
            if (!_shown)
                Node.SetActive(false);
        }

        _elapsed += Time.Delta;
    }

    private void SetAlpha(float alpha) => SetFloat("_Alpha", alpha);
}
