namespace Client.Battle;

/// <summary>Who holds the battle's control; the player may touch the field while nobody does.</summary>
public static class EControlState
{
    public const int ECS_GAME = 1;
    public const int ECS_GAMEUI = 2;
    public const int ECS_GAMEAUTO = 4;
    public const int ECS_GAMEEND = 8;
    public const int ECS_GAMEGUIDE = 16;
}
