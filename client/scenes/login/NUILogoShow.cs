using System.Collections;
using System.Numerics;

namespace Client.Scene;

/// <summary>Shows one logo after the other, then starts the client.</summary>
public sealed class NUILogoShow : Component
{
    private const float Before = 0.1f;

    /// <summary>The next logo comes before the last one has quite faded in.</summary>
    private const float Overlap = 0.5f;

    private int logoIndex;

    [Authored] public Texture[] logoTextures { get; set; } = [];

    /// <summary>The place of each logo.</summary>
    [Authored] public Vector3[] logoLocalPos { get; set; } = [];

    [Authored] public float logoshowTime { get; set; }
    [Authored] public Picture logoObj { get; set; } = null!;

    /// <summary>Fades in with each logo.</summary>
    [Authored] public Node logoIconObj { get; set; } = null!;

    protected override void Start() => StartRoutine(ShowLogo());

    private IEnumerator ShowLogo()
    {
        yield return Before;
        for (; logoIndex < logoTextures.Length; logoIndex++)
        {
            logoObj.Texture = logoTextures[logoIndex];
            logoObj.Node.LocalPosition = logoLocalPos[logoIndex];
            logoObj.MakePixelPerfect();
            FadeIn(logoObj.Node);
            FadeIn(logoIconObj);
            yield return Math.Max(0, logoshowTime - Overlap);
        }

        AssetManager.LoadSceneAsync("SMain");
    }

    private void FadeIn(Node node)
    {
        if (node.Get<AlphaTween>() is not { } tween)
            return;

        tween.Duration = logoshowTime;
        tween.ResetToBeginning();
        tween.PlayForward();
    }
}
