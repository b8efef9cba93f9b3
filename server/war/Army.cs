namespace Server;

/// <summary>Heroes who march and fight together in a war.</summary>
internal sealed class Army
{
    public int Number { get; set; }
    public ArmyHero[] Heroes { get; set; } = [];
    public int Whole { get; set; }
    public int Strength { get; set; }

    /// <summary>The fort that it holds, or 0.</summary>
    public int Fort { get; set; }

    /// <summary>When it was beaten, and when it is back, in seconds.</summary>
    public long Beaten { get; set; }
    public long Back { get; set; }

    public bool IsReady => Fort == 0 && Strength > 0;

    /// <summary>Lets it come back if it is time.</summary>
    public void Wake(long seconds)
    {
        if (Strength == 0 && Back <= seconds)
            Strength = Whole;
    }
}

internal sealed record ArmyHero(int Kind, int Power, int Star, int Quality, int Level, int Skin = 0);
