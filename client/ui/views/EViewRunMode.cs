namespace Client.Ui;

/// <summary>What becomes of the top panel when another one runs.</summary>
public enum EViewRunMode
{
    EPRM_Init,
    /// <summary>It hides, and comes back when the player goes back.</summary>
    EPRM_Replace,
    /// <summary>It stays visible below the new one.</summary>
    EPRM_OverLayer,
    EPRM_HomPage,
    /// <summary>It closes and is forgotten.</summary>
    EPRM_Tap,
    EPRM_Back,
    EPRM_BackTwoView,
    EPRM_Destroy,
}
