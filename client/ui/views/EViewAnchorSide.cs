namespace Client.Ui;

/// <summary>The part of the screen that a panel keeps to when the screen is higher than usual.</summary>
public enum EViewAnchorSide
{
    EAS_TOP,
    EAS_CENTER,
    EAS_BOTTOM,
}
