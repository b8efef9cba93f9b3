/*
 * Draws the road from the server's last reply, which the game object keeps as godRoadCacheData,
 * and sends the player's wishes for it: fight, open a chest, sweep, begin anew. The requests store
 * what has changed in that record before they call back, so each callback only needs to draw
 * again. Draw fills in the whole panel, and DrawFromHere also scrolls to the current stop. Stops
 * count from 1, while the lists that belong to them count from 0.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>The road above the clouds: nine stops, each held by another player's team.</summary>
public sealed class UILuaGodRoad : NViewBase
{
    /// <summary>
    /// How far above the panel's origin the current stop comes to rest after scrolling.
    /// </summary>
    private const int AboveTheMiddle = 40;
    private const int RoadStop = 7101;

    [Authored] public NGodRoadMoveObj[] stops { get; set; } = [];
    [Authored] public Node map { get; set; } = null!;

    /// <summary>The opponent's face, at the stop that he holds.</summary>
    [Authored] public Node here { get; set; } = null!;
    [Authored] public PlayerHeadIcon face { get; set; } = null!;
    [Authored] public Label stage { get; set; } = null!;
    [Authored] public Label opponent { get; set; } = null!;
    [Authored] public Label level { get; set; } = null!;

    /// <summary>Stands where the opponent did once the last one is beaten.</summary>
    [Authored] public Node done { get; set; } = null!;
    [Authored] public NActorIcon[] enemies { get; set; } = [];
    [Authored] public Bar blood { get; set; } = null!;
    [Authored] public Sprite chest { get; set; } = null!;
    [Authored] public Node boxDot { get; set; } = null!;
    [Authored] public Node sweep { get; set; } = null!;
    [Authored] public Button reset { get; set; } = null!;
    [Authored] public Label resetName { get; set; } = null!;
    [Authored] public Button battle { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;
    /// <summary>
    /// Before the first reply this is a new empty record at each call, so reading works but changes
    /// to it would be lost.
    /// </summary>
    private static GodRoadResponse Road => Game.godRoadCacheData ?? new();

    /// <summary>
    /// The reply has one amount of gold per stop. With 9 amounts, stop 9 is still to be fought, and
    /// 10 means that all are beaten.
    /// </summary>
    private static bool IsDone => Road.CurrentItem > Road.RewardGoldNums.Count;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Game.SelectLevelType = LevelType.ELTypeGodRoad;
        // Only the first opening asks the server; later ones draw the kept reply.
        if (Game.godRoadCacheData is null)
            NRequest.RequestGodRoad(reset: false, DrawFromHere);
        else
            DrawFromHere();
    }

    /// <summary>
    /// Doesn't scroll, so the map stays where the player has moved it. The level type is set again
    /// because other modes write to the same field.
    /// </summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Game.SelectLevelType = LevelType.ELTypeGodRoad;
        Draw();
    }

    public void Fight()
    {
        if (IsDone)
        {
            Views.Tip("road_done");
            return;
        }

        Game.SelectLevelID = NConstValue.GodRoadID;
        Lobby?.EnterGodRoadLevel();
    }

    public void OpenBox()
    {
        // GetReward means that the chest was taken already.
        if (Road.GetReward)
            Views.Tip("road_no_chest");
        else
            NRequest.RequestGodRoadBoxReward(Road.CurrentItem - 2, Draw);
    }

    public void Sweep()
    {
        // Must be read before the request, since the reply replaces the record before the callback
        // runs. From stop 4 to stop 8, 4 skipped stops are reported.
        int passed = Road.CurrentItem;
        NRequest.RequestGodRoadMopUp(Game.playerInfo.GodRoadMaxLayers, () =>
        {
            DrawFromHere();
            NGlobal.MBehavior.GodRoadSkipLevel(Road.CurrentItem - passed);
        });
    }

    public void Reset()
    {
        if (Road.RemainResetCount <= 0)
            Views.Tip("road_no_reset");
        else
            Views.Ask(NManagerLanguage.TextByKeyAndValue("road_reset_ask"), EMessageType.EMT_TWOBTN, () => NRequest.RequestGodRoad(reset: true, DrawFromHere));
    }

    private void DrawFromHere()
    {
        Draw();
        ShowCurrent();
    }

    private void Draw()
    {
        var road = Road;
        // A stop without an amount in the reply shows 0.
        foreach (var stop in stops)
            stop.Show(road.CurrentItem, road.RewardGoldNums.ElementAtOrDefault(stop.mLayer - 1));

        here.SetActive(!IsDone);
        done.SetActive(IsDone);
        battle.ShowReady(!IsDone);
        stage.Text = IsDone ? "" : NManagerLanguage.TextByKeyAndValue(RoadStop, road.CurrentItem);
        opponent.Text = IsDone ? "" : road.GodItem?.PalyerName ?? "";
        level.Text = IsDone ? "" : NManagerLanguage.TextByKeyAndValue("player_level", road.GodItem?.PlayerLevel ?? 0);
        // The position is looked up by the stop's number, so the stops must be listed in the order
        // of the road, with at least as many as there are amounts.
        if (!IsDone && road.GodItem is { } holder)
        {
            here.LocalPosition = stops[road.CurrentItem - 1].Node.LocalPosition;
            face.SetPlayerHeadIcon(holder.IconName, holder.IconKuang, holder.PlayerLevel);
        }

        // Places for which the team has no hero are hidden.
        for (int i = 0; i < enemies.Length; i++)
        {
            enemies[i].Node.SetActive(i < road.PlayerCards.Count);
            if (i < road.PlayerCards.Count)
                enemies[i].SetActorInfo(road.PlayerCards[i]);
        }

        blood.Node.SetActive(!IsDone);
        // Follows only the first hero of the team. Where no health is recorded for the road, the
        // bar stands at 1, the value that a reset gives for full health.
        blood.Value = road.PlayerCards.FirstOrDefault()?.OwnedCardInfoHpMp.ElementAtOrDefault(KeptHealth.Road)?.Hp ?? 1;
        chest.SpriteName = road.GetReward ? "chest_open" : "chest_gold";
        boxDot.SetActive(!road.GetReward);
        // Sweeping leads up to this highest stop. If it is 6, the button shows at stop 6 and is
        // gone at 7.
        sweep.SetActive(road.CurrentItem <= Game.playerInfo.GodRoadMaxLayers);
        // Only the picture changes here; with no resets left, Reset answers with a tip.
        reset.NormalSprite = road.RemainResetCount > 0 ? "round_felt" : "round_off";
        resetName.Text = NManagerLanguage.TextByKeyAndValue("road_reset", road.RemainResetCount);
    }

    private void ShowCurrent()
    {
        // The number can be 0 before a reply, and one past the last stop when all are beaten. With
        // 9 stops, 0 leads to the first and 10 to the ninth.
        var stop = stops[Math.Clamp(Road.CurrentItem, 1, stops.Length) - 1];
        var scroll = map.GetAbove<ScrollView>()!;
        // The move below is relative, so the map has to be back at its start before the stop is
        // measured.
        scroll.ResetPosition();
        float place = (float)Node.ToLocal(stop.Node.Position).Y;
        // At equal scale, a stop measured at 300 moves by -260 and ends at 40.
        scroll.MoveRelative(new Vector3(0, AboveTheMiddle - place, 0));
    }
}
