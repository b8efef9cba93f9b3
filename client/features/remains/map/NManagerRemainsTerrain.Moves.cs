using System.Globalization;
using System.Numerics;

namespace Client.Features;

/// <summary>The hero's steps. Only the server's answer moves the hero.</summary>
public partial class NManagerRemainsTerrain
{
    private const float StepTime = 0.5f;

    private bool m_isMoving;
    private int m_targetIndex;

    public bool IsLeftAdiacent(int index) => State.Beginindex - index == 1 && InSameRow(index);

    public bool IsRightAdiacent(int index) => State.Beginindex - index == -1 && InSameRow(index);

    public bool IsUpAdiacent(int index) => State.Beginindex - index == -m_mapWidth;

    public bool IsDownAdiacent(int index) => State.Beginindex - index == m_mapWidth;

    public bool IsAdiacentToCurrentIndex(int index) =>
        IsLeftAdiacent(index) || IsRightAdiacent(index) || IsUpAdiacent(index) || IsDownAdiacent(index);

    /// <param name="isMoveCall">The player wants to go there, and is told if the energy doesn't suffice.</param>
    public bool IsCanMove(int index, bool isMoveCall) => GetRemainsTerrainDataByIndex(index) is { } tile
        && NGlobal.DataRemainsTerrainInfoList.GetRemainsTerrainInfoMoveType(tile.TerrainId) == 0
        && IsHaveEnoughEnergy(NGlobal.DataRemainsTerrainInfoList.GetRemainsTerrainInfoMoveConsume(tile.TerrainId), isMoveCall);

    public bool IsHaveEnoughEnergy(int consumeEnergy, bool isMoveCall)
    {
        bool enough = State.Energy >= consumeEnergy;
        if (!enough && isMoveCall)
            Views.Tip("Remains_GeneralTips_15");
        return enough;
    }

    /// <summary>Goes to the tapped cell, or touches what stands there.</summary>
    public void OnActorMoveClick(Vector2 place)
    {
        if (Camera.Main is not { } camera || Physics.Ray(camera.ScreenRay(place)) is not { } hit || !hit.Name.Contains(TileName)
            || !int.TryParse(hit.Name.AsSpan(hit.Name.LastIndexOf('_') + 1), CultureInfo.InvariantCulture, out int index))
            return;

        m_targetIndex = index;
        Move(index);
    }

    public void Move(int index)
    {
        if (m_isMoving || !IsAdiacentToCurrentIndex(index) || TriggerEvent(index) || !IsCanMove(index, isMoveCall: true))
            return;

        NRequest.RequestRemainsMove(index, State.LevelId, reply =>
        {
            int to = reply.IndexId, turn = IsLeftAdiacent(to) ? -90 : IsRightAdiacent(to) ? 90 : IsDownAdiacent(to) ? 180 : 0;
            // Whoever leaves the map while the hero is on his way has come there all the same.
            GoTo(to);
            SetEnergy(reply.MapEnergy);
            if (!this.Alive())
                return;

            SetTerrainNormalMaterail();
            m_actor?.LocalEuler = new(0, turn, 0);
            Walk(State.Beginindex);
        });
    }

    /// <summary>Puts the hero back after a lost fight, to where the server has sent him.</summary>
    public void ActorRebirth()
    {
        if (State.Fight_IsMyWin)
            return;

        m_actorParent.LocalPosition = GetStartPosition();
        CameraFollow?.ResertCameraPosition();
        ShowRebirthEffect(GetStartPosition());
        SetTerrainNormalMaterail();
        SetTerrainHighlightMaterail();
        TriggerStartEvent(isTriggerStart: true);
        State.Fight_MyLastBlood = State.Fight_MyBlood = State.Fight_MyFightNum;
        NForestRoot.Broadcast("refreshBlood");
    }

    /// <summary>The server has sent the hero to a cell. They count from 1; without one he stays.</summary>
    private static void GoTo(int cell) => State.Beginindex = cell > 0 ? cell : State.Beginindex;

    private bool InSameRow(int index) => (index - 1) / m_mapWidth == (State.Beginindex - 1) / m_mapWidth;

    private void Walk(int index)
    {
        m_actorAnimController?.SetState(EAnimState.EAS_Run, false);
        m_isMoving = true;
        var walk = PositionTween.Begin(m_actorParent, StepTime, GetTerrainPosition(index));
        walk.Finished.Clear();
        walk.Finished.Add(Arrive);
    }

    private void Arrive()
    {
        m_actorAnimController?.SetState(EAnimState.EAS_Idle, false);
        m_isMoving = false;
        SetTerrainHighlightMaterail();
        TriggerStartEvent(isTriggerStart: false);
    }

    public void SetEnergy(int energy)
    {
        State.Energy = energy;
        NForestRoot.Broadcast("_updateEnergy", energy);
        // Cells that were too dear may be within reach now.
        if (this.Alive() && !m_isMoving)
            SetTerrainHighlightMaterail();
    }
}
