namespace Client.Config;

public enum ERingTouchMode
{
    ERTM_None,
    ERTM_Trigger,
    ERTM_Last,
    ERTM_OnlyOnce,
    ERTM_TimeLimit,
}
