/*
 * Numbers exchange kinds from 1 upward; reordering them changes the values.
 */
namespace Client.Features;

public enum ItemExchangeType
{
    AwakeTicket = 1,
    GuildBattleExchange,
    DragonCoin,
}
