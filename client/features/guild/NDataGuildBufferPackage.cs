/*
 * Keeps the guild's buff state as the server last sent it and answers questions about it from the
 * static tables. Two kinds of progress run side by side: the guild's development, told by
 * BuffType, Step and BuffExp, and the player's own DonateExp, which earns gifts at steps 1 to 3.
 * Each reply replaces MyGuildBuffInfo as a whole, and its setter rebuilds the donation log. Both
 * donation requests end in Take, which stores the new state before it collects the gifts and calls
 * back.
 */
using System.Globalization;

namespace Client.Features;

/// <summary>The buffs that the guild develops one after another, and the player's own part in them.</summary>
public sealed class NDataGuildBufferPackage : NDataPackage
{
    /// <summary>
    /// Steps count from 1 to this, for a guild buff as well as for the player's gifts.
    /// </summary>
    private const int LastStep = 3;

    private List<NGuildLogExtension> _offerings = [];

    /// <summary>What a diamond counts when it takes the place of things from the bag.</summary>
    public static float QuickDonateBuffRatio => NGlobal.SysConfig.GetFloatValue("guild_quick_donate_buff_ratio");

    /// <summary>What fills the player's own bar.</summary>
    public static int MaxDonateBuffExp => NGlobal.SysConfig.GetIntConfigValue("guild_donate_buff_max_exp");

    public MyGuildBuffInfo MyGuildBuffInfo
    {
        get;
        set
        {
            field = value;
            // Built only here, so the log changes together with the state; a reply without a log
            // gives an empty list.
            _offerings = [.. value.Log?.Log.Select(line => new NGuildLogExtension(line)) ?? []];
        }
    } = new();

    /// <summary>Scripts call it to have both settings read anew, which happens each time anyway.</summary>
    public static void Init()
    {
    }

    /// <summary>
    /// Without buff info each read makes a new empty object, so a value written to it would be
    /// lost.
    /// </summary>
    public GuildBuffInfo GuildBuffInfo => MyGuildBuffInfo.GuildBuffInfo ?? new();

    /// <summary>
    /// Needs a table row, a development that has reached the type, and a guild level of at least
    /// OpenRank. Without guild info the comparison with null is false, so the buff stays locked.
    /// </summary>
    public bool IsBufferUnlock(int bufferType) =>
        Row(bufferType) is { } first && GuildBuffInfo.BuffType >= bufferType && NGlobal.MGame.GuildPackage.MyGuildInfo?.GuildLv >= first.OpenRank;

    public bool IsBufferMeetCondition(int bufferType) =>
        IsBufferUnlock(bufferType) && NGlobal.MGame.playerInfo.Level >= GetNeedPlayerLevelByType(bufferType);

    public int GetNeedPlayerLevelByType(int bufferType) => Row(bufferType)?.NeedPlayerLevel ?? 0;

    public int GetBufferPercentByTypeAndStep(int bufferType, int step) => Row(bufferType, step)?.NeedPecent ?? 0;

    /// <summary>
    /// With type 2 in development at step 1, step 3 of type 1 and step 1 of type 2 are unlocked,
    /// but step 2 of type 2 is not.
    /// </summary>
    public bool IsBufferPropertyUnlock(int bufferType, int step) =>
        Row(bufferType, step) != null && IsBufferUnlock(bufferType)
        && (bufferType < GuildBuffInfo.BuffType || (bufferType == GuildBuffInfo.BuffType && GuildBuffInfo.Step >= step));

    public bool IsBufferAccomplish(int bufferType) =>
        bufferType < GuildBuffInfo.BuffType || (bufferType == GuildBuffInfo.BuffType && GuildBuffInfo.Step == LastStep);

    public int GetBufferDevelopType() => GuildBuffInfo.BuffType;

    /// <summary>
    /// The table holds running totals, so the need of one type is a difference: 100 at type 2 and
    /// 250 at type 3 make 150 for type 2.
    /// </summary>
    public int GetBufferMaxExp(int bufferType) =>
        NGlobal.GuildBufferExpInfoList.GetBufferExpValueByType(bufferType + 1) - NGlobal.GuildBufferExpInfoList.GetBufferExpValueByType(bufferType);

    /// <summary>
    /// Each type that is not in development reports its maximum, whether it comes before or after
    /// the current one.
    /// </summary>
    public int GetBufferExp(int bufferType) => bufferType == GuildBuffInfo.BuffType ? GuildBuffInfo.BuffExp : GetBufferMaxExp(bufferType);

    /// <summary>What a step adds to the one before, as a text.</summary>
    public string GetValidPropertys(int bufferType, int step) =>
        string.Concat(NGlobal.GuildBufferInfoList.GetBufferPropertyByTypeAndStep(bufferType, step).OrderBy(stat => stat.Key).Where(stat => stat.Value > 0)
            .Select(stat => string.Create(CultureInfo.InvariantCulture, $"{NManagerLanguage.TextByKeyAndValue($"hero_attribute_short_{stat.Key}")}+{MathF.Floor(stat.Value)} ")));

    public List<NGuildLogExtension> GetDonateLogs() => _offerings;

    /// <summary>
    /// Takes the first entry, which relies on the log arriving with the newest on top.
    /// </summary>
    public NGuildLogExtension? GetLastDonateLog() => _offerings.FirstOrDefault();

    public int GetDonateBuffExp() => MyGuildBuffInfo.DonateExp;

    public float GetDonateBufferPercent() => MyGuildBuffInfo.DonateExp * 100f / MaxDonateBuffExp;

    public bool IsDonateBufferAccomplish(int step) => IsDonateBufferAccomplishByStepAndExp(step, MyGuildBuffInfo.DonateExp);

    /// <summary>
    /// Takes the experience as an argument, so a caller can test an amount that is not stored yet.
    /// </summary>
    public bool IsDonateBufferAccomplishByStepAndExp(int step, int exp) => exp >= Threshold(step);

    public int GetDonateBuffExpPercentByStep(int step) => Gift(step).DonateExpPercent;

    public NRewardItemData? GetDonateBuffRewardByStep(int step) => Gift(step).Rewards.FirstOrDefault();

    /// <summary>The diamonds that take the place of what is missing to the next gift; 0 when all are reached.</summary>
    public int GetQuickDonateRMB()
    {
        for (int step = 1; step <= LastStep; step++)
        {
            // The first step not yet reached sets the price, which relies on thresholds that rise
            // with the step. With 450 of the 600 needed and a ratio of 4, the missing 150 cost
            // 37.5, rounded up to 38 so that the gap is covered.
            if (Threshold(step) > MyGuildBuffInfo.DonateExp)
                return (int)MathF.Ceiling((Threshold(step) - MyGuildBuffInfo.DonateExp) / QuickDonateBuffRatio);
        }

        Log.Warning("Quick Donate RMB = 0");
        return 0;
    }

    public void RequestGuildBuffInfo(Callback callback) => NRequest.RequestGuildBuffInfo(reply =>
    {
        MyGuildBuffInfo = reply.MyGuildBuffInfo ?? new();
        callback();
    });

    /// <summary>
    /// Ids and counts are paired by position, and Zip drops what the longer list has over, so both
    /// need the same length.
    /// </summary>
    public void RequestGuildDonateBuff(List<int> ids, List<int> counts, Callback<List<NRewardItemData>> callback) =>
        NRequest.RequestGuildDonateBuff(
            [.. ids.Zip(counts, CommonItem.Of)],
            reply => Take(reply.MyGuildBuffInfo, reply.MyActive, reply.CommonRes, reply.GainRewardSteps, callback));

    public void RequestGuildQuickDonateBuff(Callback<List<NRewardItemData>> callback) => NRequest.RequestGuildQuickDonateBuff(
        reply => Take(reply.MyGuildBuffInfo, reply.MyActive, reply.CommonRes, [reply.GainRewardStep], callback));

    private void Take(MyGuildBuffInfo? state, MyActive? active, CommonRewardRes? gains, IEnumerable<int> steps, Callback<List<NRewardItemData>> callback)
    {
        // Read before the state is replaced, because the comparison below needs the old type and
        // step.
        var before = GuildBuffInfo;
        MyGuildBuffInfo = state ?? new();
        NGlobal.MGame.GuildPackage.MyActiveData = active ?? new();
        NRequest.Take(gains);
        // 0 stands for no step.
        List<NRewardItemData> rewards = [.. steps.Where(static step => step > 0).Select(GetDonateBuffRewardByStep).OfType<NRewardItemData>()];

        // A new step makes all heroes stronger.
        if ((before.BuffType, before.Step) == (GuildBuffInfo.BuffType, GuildBuffInfo.Step))
            callback(rewards);
        else
            NGlobal.MGame.CardInfoPackage.Renew(() => callback(rewards));
    }

    /// <summary>
    /// Integer division rounds down: 30 percent of 1005 is 301.
    /// </summary>
    private int Threshold(int step) => MaxDonateBuffExp * GetDonateBuffExpPercentByStep(step) / 100;

    /// <summary>
    /// Step 1 stands for the type as a whole; OpenRank and NeedPlayerLevel are read from its row.
    /// </summary>
    private static NGuildBufferInfo? Row(int bufferType, int step = 1) => NGlobal.GuildBufferInfoList.GetBufferByTypeAndStep(bufferType, step);

    /// <summary>
    /// Unlike Row, which gives null, this throws for a step that the table lacks. Take drops 0
    /// before it gets here.
    /// </summary>
    private static NGuildDonateBuffInfo Gift(int step) =>
        NGlobal.GuildDonateBuffInfoList.GetItemByStep(step) ?? throw new InvalidOperationException($"No gift stands at step {step} of the donations.");
}
