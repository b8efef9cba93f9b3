using System.Text.Json.Serialization;

namespace Server;

/// <summary>How players are kept. The build writes it out, so that the first who signs in needn't wait until it is found.</summary>
[JsonSerializable(typeof(Player))]
[JsonSourceGenerationOptions(Converters =
[
    typeof(NumberedKey<ActivityType>), typeof(NumberedKey<CommonAwardType>), typeof(NumberedKey<GuildMercenaryIndex>),
    typeof(NumberedKey<LevelType>), typeof(NumberedKey<ShopPageType>), typeof(NumberedKey<WeaponKind>),
])]
internal sealed partial class PlayerFormat : JsonSerializerContext;
