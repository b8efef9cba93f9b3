namespace Client.Features;

/// <summary>The colours of a hero's quality. What is above one of them within its ten are its plus steps.</summary>
public enum ECardQuality
{
    White = 10,
    Green = 20,
    Blue = 30,
    Purple = 40,
    Orange = 50,
}
