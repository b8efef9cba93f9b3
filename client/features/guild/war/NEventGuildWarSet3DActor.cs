/*
 * Stages the duel from the army data in the shared GuildWarPackage. TreeData drops the previous
 * result, works out both starting bars and loads a model per side, each joining through Enter once
 * it is ready. Strike later reads the fight's result and lowers a bar, and GoOn reports the fort
 * if its state has changed.
 */
namespace Client.Features;

/// <summary>The duel of the first heroes of two armies for a fort.</summary>
public sealed class NEventGuildWarSet3DActor : StagedDuel
{
    private const int Attacker = 100016, Defender = 100030;

    private GuildBattleEventFight? fightData;

    protected override bool IsPlaying
    {
        get => War.IsPlayAnimFinish;
        set => War.IsPlayAnimFinish = value;
    }

    protected override bool? PlayerWins => fightData?.IsChallengerWin;

    private static NDataGuildWarPackage War => NGlobal.MGame.GuildPackage.GuildWarPackage;

    protected override void TreeData(string? eventKey, object? data)
    {
        fightData = null;
        (War.MyCurrentPowerPercent, War.DefencePowerPercent) = (War.GetMyOneTeamCurrentPower(), War.GetDefenceOneTeamCurrentPower());
        Begin(War.MyCurrentPowerPercent, War.DefencePowerPercent);
        Create3DActor(0, War.GetFirstHeroInfo()?.HeroId is { } hero ? NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(hero) : Attacker);
        // A skin of 0 falls back to the hero's own id; without a hero the fixed Defender model
        // stands in.
        Create3DActor(1, War.GetFirstDefenceHeroInfo() is { } foe ? foe.SkinId != 0 ? foe.SkinId : foe.HeroId : Defender);
    }

    protected override (float From, float To) Strike(int side)
    {
        fightData = War.GuildBattleFightData;
        double whole = side == 0 ? War.GetMyOneTeamPower() : War.GetDefenceOneTeamPower();
        // Only the winner keeps power: 300 left of 1200 gives 0.25. Without a result PlayerWins is
        // null and matches neither side, so fightData isn't touched.
        float left = PlayerWins == (side == 0) && whole > 0 ? (float)(fightData!.RemainFightNum / whole) : 0;
        float before = side == 0 ? War.MyCurrentPowerPercent : War.DefencePowerPercent;
        (War.MyCurrentPowerPercent, War.DefencePowerPercent) = side == 0 ? (left, War.DefencePowerPercent) : (War.MyCurrentPowerPercent, left);
        return (before, left);
    }

    protected override void Remove(Node model) => NViewContainerBase.Instance?.Delete3DActor(model);

    protected override void GoOn()
    {
        if (War.GuildBattleFightData is { IsChangePointState: true } fight)
            NContainerGuildFight.Instance?.OpenSelfGetFortTipPanel(fight.PointId);
    }

    private async void Create3DActor(int side, int actorId)
    {
        if (NViewContainerBase.Instance is not { } views)
            return;

        await views.Create3DActor(actorId, canrepeat: true);
        // The node may have gone during the await.
        if (this.Alive() && views.Get3DActor(actorId, canrepeat: true) is { } model)
            Enter(side, model);
    }
}
