namespace Engine;

/// <summary>What a label does with a text that doesn't fit.</summary>
public enum LabelOverflow
{
    /// <summary>Smaller letters.</summary>
    ShrinkContent = 0,

    /// <summary>The rest is left out.</summary>
    ClampContent = 1,

    /// <summary>The widget takes the text's size.</summary>
    ResizeFreely = 2,

    /// <summary>The widget takes the height of the lines that its width makes.</summary>
    ResizeHeight = 3,
}
