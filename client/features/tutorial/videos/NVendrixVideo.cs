namespace Client.Features;

/// <param name="Location">Its path below the folder of all videos.</param>
/// <param name="Weight">How often it is chosen among others with the same tag.</param>
public sealed record NVendrixVideo(string Location, int Weight, string Tag);
