namespace Client.Config;

/// <summary>When a line of a level's story is said.</summary>
public enum StoryMoment
{
    Before = 1,
    After = 2,
}
