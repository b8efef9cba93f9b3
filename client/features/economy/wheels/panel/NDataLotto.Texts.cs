/*
 * Chooses the sprites and sentences for the open wheel, all by m_lottoType, which TreeData sets
 * when the tab opens. The counts are read from the lotto package at each call, so a text is as
 * fresh as the last refresh. Title and TreasurePromise only return text for UpdateLottoAwardInfo
 * to push, while CheckTips pushes its own and is run by UpdatePriceInfo.
 */
namespace Client.Features;

/// <summary>What a tab looks like and what it promises.</summary>
public sealed partial class NDataLotto
{
    private const string GoldWheel = "518";

    /// <summary>
    /// A type without an entry here, such as LottoVIP, makes UpdateLottoAwardInfo push none of the
    /// three.
    /// </summary>
    private static readonly Dictionary<LottoType, (string Ticket, string Frame, string Button)> Looks = new()
    {
        [LottoType.LottoGold] = ("880011", "c2bgq20", "c3cj12"),
        [LottoType.LottoRMB] = ("880012", "c2bgq30", "c3cj14"),
        [LottoType.LottoHolyWeapon] = ("880116", "c2bgq40", "c3cj14_1"),
        [LottoType.LottoTreasure] = ("1300001", "c2bgq40", "c3cj14_1"),
    };

    /// <summary>These languages name a discount by what remains to be paid.</summary>
    private static bool CountsTenths => NGameConfig.Language is ESystemLanguage.Chinese or ESystemLanguage.Zh_hant;

    /// <summary>
    /// Gold, VIP and treasure push an empty text instead of skipping the push, so that the tip of a
    /// tab shown before is replaced.
    /// </summary>
    public void CheckTips() => Push("come_hero_tips", m_lottoType switch
    {
        LottoType.LottoHolyWeapon => Left("lotto_weapon_tip2_1", "lotto_weapon_tip2", Package.GetOneWeaponLottoItemCount()),
        LottoType.LottoRMB => Left("372", "371", Package.GetLottoHeroCount()),
        _ => "",
    });

    private static string Text(string key, params object[] values) => NManagerLanguage.TextByKeyAndValue(key, values);

    /// <summary>The last draw before a promise has words of its own.</summary>
    private static string Left(string last, string more, int draws) => draws == 1 ? Text(last) : Text(more, draws);

    /// <summary>
    /// Once all is down to LottoKinds.Five, it alone is told, even if one is 1. Above that,
    /// TreasureDraw_2 gets all first and one second, an order on which the text's placeholders
    /// depend.
    /// </summary>
    private static string TreasurePromise()
    {
        int all = Package.GetAllTreasureLottoItemCount(), one = Package.GetOneTreasureLottoItemCount();
        return all <= LottoKinds.Five ? Left("TreasureDraw_6", "TreasureDraw_3", all)
            : one == 1 ? Text("TreasureDraw_4", all)
            : Text("TreasureDraw_2", all, one);
    }

    private string Title() => m_lottoType switch
    {
        LottoType.LottoGold => Text(GoldWheel),
        LottoType.LottoRMB => Text(Package.IsExistFirstRmbLotto() ? "519_4" : "519_3"),
        LottoType.LottoHolyWeapon => Left("lotto_weapon_tip1_1", "lotto_weapon_tip1", Package.GetTenWeaponLottoItemCount()),
        LottoType.LottoTreasure => Text("TreasureDraw_7"),
        _ => "",
    };
}
