/*
 * Changes a figure's look by swapping shaders and setting values on the model's materials.
 * DressForSide gives the first dress, AbsorbAnger lends another for some seconds, and Melt
 * replaces it for good. Brightness has a lasting level in _brightness, which SetColorMultiply and
 * Dim write, and Flash covers it briefly without changing it. Delayed calls and the dimming
 * routine run on _timer.
 */
using System.Collections;

namespace Client.BattleView;

/// <summary>What a figure is drawn with, and how that changes.</summary>
public sealed partial class FigureLooks
{
    private const float DimTime = 0.25f;
    private const float Dimmed = 0.6f;
    private const float FlashTime = 0.08f;
    private const float Flashed = 2.4f;

    private readonly BodyTimer _timer;
    private float _brightness = 1;

    /// <summary>
    /// Gathered afresh at each use, so a model that comes later is included; without a model it is
    /// empty and the loops do nothing.
    /// </summary>
    private IEnumerable<Material> Materials => _model?.Renderers.SelectMany(static r => r.Materials) ?? [];

    public override void AbsorbAnger(FP seconds)
    {
        PlayEffect("OnAbsorb");
        if (NGlobal.MUsefulObject is not { } useful)
            return;

        UseShader(useful.m_pAttackShader, useful.m_pAngerShader);
        foreach (var material in Materials)
            material.Set("_RimColor", useful.m_pAngerRimCol);
        // Absorbing again restarts the wait: two calls of 2 seconds, 1.5 apart, calm down at 3.5.
        _timer.CancelInvoke(CalmDown);
        _timer.Invoke(CalmDown, seconds.AsFloat());
    }

    public override void SetColorMultiply(bool bright)
    {
        // A dimming still under way would overwrite the new brightness in the next frame.
        _timer.StopRoutines();
        if (bright)
            Multiply(_brightness = 1);
        else
            _timer.StartRoutine(Dim());
    }

    /// <summary>The figure stays behind for a moment and dissolves.</summary>
    public override void Melt()
    {
        _effects.Clear();
        GiveBack();
        _ring?.Node.Destroy();
        foreach (var silhouette in _body.GetAllBelow<Silhouette>())
            silhouette.Destroy();
        Move.Stop(_body);
        // Moved out from under the actor's node, so that the body can outlast it while it melts.
        _body.SetParent(_actor.Node.Parent);
        if (NGlobal.MUsefulObject is { } useful)
        {
            foreach (var material in Materials)
            {
                // Compared before the shader is replaced: shadows get the simple melt, all other
                // parts the full one.
                material.Shader = material.Shader == useful.m_pShadowShader ? useful.m_pSimpleMeltShader : useful.m_pMeltShader;
                material.Set("_MeltTex", useful.m_pMeltTex);
            }
        }

        _body.Add(new Melting { Model = _model, Seconds = NGlobal.ParameterInfo.DeadDuration.AsFloat() });
    }

    /// <summary>Monsters wear the other side's shader; all others a silhouette of their own colour.</summary>
    private void DressForSide()
    {
        if (_actor is NActorMonster)
        {
            if (NGlobal.MUsefulObject is { } useful)
                UseShader(useful.m_pAttackShader, useful.m_pDefenceShader);
            return;
        }

        foreach (var material in Materials)
            material.Set("_Silhouette", NGlobal.ParameterInfo.SilhouetteColor);
        if (_actor is NActorHero)
            ShowThroughFoes();
    }

    /// <summary>Foes that arrive may stand where a hero does, and a large one hides him.</summary>
    private void ShowThroughFoes()
    {
        // One material serves all the silhouettes, so a change to it shows on each of them.
        var material = new Material("JQ/Character/Hidden");
        material.Set("_Silhouette", NGlobal.ParameterInfo.SilhouetteColor);
        material.Set("_Outline", 0);
        foreach (var figure in _model?.Renderers.OfType<SkinnedRenderer>() ?? [])
            _body.Add(new Silhouette { Figure = figure, Material = material });
    }

    /// <summary>Changes the parts that wear one shader; a shadow keeps its own.</summary>
    private void UseShader(Shader from, Shader to)
    {
        foreach (var material in Materials)
        {
            if (material.Shader == from)
                material.Shader = to;
        }
    }

    private void CalmDown()
    {
        // Only parts still wearing the anger shader change back; those that Melt has changed
        // meanwhile stay as they are.
        if (NGlobal.MUsefulObject is { } useful)
            UseShader(useful.m_pAngerShader, useful.m_pAttackShader);
    }

    private IEnumerator Dim()
    {
        for (float elapsed = 0; elapsed <= DimTime; elapsed += Time.Delta)
        {
            // Falls by 1 per second, so 0.9 after 0.1 seconds. Storing each step lets a flash that
            // ends midway return to the current level. The line after the loop sets 0.6, however
            // long the frames were.
            Multiply(_brightness = 1 - elapsed);
            yield return null;
        }

        Multiply(_brightness = Dimmed);
    }

    /// <summary>A blow lights the figure up.</summary>
    private void Flash()
    {
        Multiply(Flashed);
        // Blows at 0 and 0.05 seconds keep the light until 0.13; without this the first call would
        // end it at 0.08.
        _timer.CancelInvoke(EndFlash);
        _timer.Invoke(EndFlash, FlashTime);
    }

    private void EndFlash() => Multiply(_brightness);

    private void Multiply(float brightness)
    {
        foreach (var material in Materials)
            material.Set("_Multiply", brightness);
    }

    private sealed class BodyTimer : Component;
}
