/*
 * On start, if the APP_REVIEW state is set, Handle switches off the one part of the node that
 * m_reviewType selects, and a missing part leads to a warning. Subclasses can use IsReview for
 * targets of their own.
 */
namespace Client.Ui;

/// <summary>Takes away what leads to payments while a store looks at the game.</summary>
public class NEventAppStore : Component
{
    /// <summary>What of its node goes.</summary>
    public enum EReviewType
    {
        Object,
        Sprite,
        Button,
        Texture,
        Alpha,
    }

    [Authored] public EReviewType m_reviewType { get; set; }

    protected static bool IsReview() => NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW);

    protected override void Start()
    {
        if (IsReview() && !Handle())
            Log.Warning($"AppStore Review : {Node.Name} not active!");
    }

    /// <summary>False if the node has no such part.</summary>
    private bool Handle()
    {
        // Each case but Object also needs its component: Button on a node without one falls
        // through to default and returns false.
        switch (m_reviewType)
        {
            case EReviewType.Object:
                Node.SetActive(false);
                return true;
            case EReviewType.Button when Get<Button>() is { } button:
                button.IsEnabled = false;
                return true;
            case EReviewType.Alpha when Get<Widget>() is { } widget:
                // The widget stays enabled and its node active, unlike in the cases around it; it
                // only turns transparent.
                widget.Alpha = 0;
                return true;
            case EReviewType.Sprite when Get<Sprite>() is { } sprite:
                sprite.Enabled = false;
                return true;
            case EReviewType.Texture when Get<Picture>() is { } picture:
                picture.Enabled = false;
                return true;
            default:
                return false;
        }
    }
}
