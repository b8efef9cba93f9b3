namespace Client.Config;

/// <summary>Whom a ring strikes.</summary>
public enum ERingTouchMode
{
    ERTM_None,

    /// <summary>The first whom it reaches, and then it is gone.</summary>
    ERTM_Trigger,

    /// <summary>Everybody who touches it, as long as it lasts.</summary>
    ERTM_Last,

    /// <summary>Once in a turn, whoever stands in it.</summary>
    ERTM_OnlyOnce,

    /// <summary>Whoever stands in it; after some seconds it is gone.</summary>
    ERTM_TimeLimit,
}
