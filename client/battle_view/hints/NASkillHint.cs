/*
 * Turns a skill's hint data into shapes and lays them along the track of points that the aimed
 * hero would follow. Show builds the shapes only when the skill's ID changes, taking them from the
 * authored pools into four lists by where they belong: at the start, at the first attack, at the
 * stop, or as a pair for the range. Later calls for the same skill just place or hide them, and
 * Close hides them all but keeps the lists.
 */
using System.Globalization;

namespace Client.BattleView;

/// <summary>Shows on the ground where an active skill will act if the hero is launched as it is aimed.</summary>
public class NASkillHint : Component
{
    private readonly List<NASkillHintShape> _stand = [];
    private readonly List<NASkillHintShape> _firstAttack = [];
    private readonly List<NASkillHintShape> _stop = [];
    private readonly List<NASkillHintShape> _range = [];
    private NASkillInfo? _info;

    /// <summary>Ready shapes of each kind; none is made while a hero is aimed.</summary>
    [Authored(Optional = true)] public NASkillHintSector[] m_pSectors { get; set; } = [];
    [Authored(Optional = true)] public NASkillHintCircle[] m_pCircles { get; set; } = [];
    [Authored(Optional = true)] public NASkillHintRect[] m_pRects { get; set; } = [];
    [Authored(Optional = true)] public NASkillHintScatter[] m_pScatters { get; set; } = [];
    [Authored] public NASkillHintLine m_pLine { get; set; } = null!;

    public void Show(NASkillInfo pInfo, ReadOnlySpan<NCrossPoint> pCrossPoints)
    {
        // The last stretch of the track needs two points; with fewer, whatever was shown stays as
        // it was.
        if (pCrossPoints.Length < 2)
            return;

        if (pInfo.ID != _info?.ID)
            Build(pInfo);

        bool found = true;
        // Only shapes at the first attack or at the stop call for the line, which is set towards
        // an enemy when there are no stop shapes.
        bool line = _firstAttack.Count > 0 || _stop.Count > 0;
        if (line)
            found = m_pLine.SetLine(toEnemy: _stop.Count == 0, pCrossPoints);
        m_pLine.SetActive(line);

        var start = pCrossPoints[0];
        Place(_stand, start.Velocity, start.Point);

        // Find starts at index 1, so a hit has a point before it, and that point's velocity gives
        // the direction of the attack.
        int enemy = found ? Find(pCrossPoints, ECrossPointType.ECPT_Diff, ECrossPointType.ECPT_Diff) : -1;
        if (enemy > 0)
            Place(_firstAttack, pCrossPoints[enemy - 1].Velocity, pCrossPoints[enemy].Point);
        else
            Hide(_firstAttack);

        // The last stretch gives the direction: from (1, 2) to (4, 2) it is (3, 0).
        Place(_stop, pCrossPoints[^1].Point - pCrossPoints[^2].Point, pCrossPoints[^1].Point);
        // The range needs exactly two shapes: the first stands at the start, the second at the
        // first point of type ECPT_Diff or ECPT_Scene.
        if (_range is not [var first, var second])
            return;

        first.Show(start.Velocity, start.Point);
        int corner = Find(pCrossPoints, ECrossPointType.ECPT_Diff, ECrossPointType.ECPT_Scene);
        if (corner > 0)
            second.Show(pCrossPoints[corner].Velocity, pCrossPoints[corner].Point);
        else
            second.SetActive(false);
    }

    public void Close()
    {
        Hide(_stand);
        Hide(_firstAttack);
        Hide(_stop);
        Hide(_range);
        m_pLine.SetActive(false);
    }

    private static int Find(ReadOnlySpan<NCrossPoint> track, ECrossPointType one, ECrossPointType other)
    {
        for (int i = 1; i < track.Length; i++)
        {
            if (track[i].Type == one || track[i].Type == other)
                return i;
        }

        return -1;
    }

    private static void Place(List<NASkillHintShape> shapes, TSVector2 direction, TSVector2 place)
    {
        foreach (var shape in shapes)
            shape.Show(direction, place);
    }

    private static void Hide(List<NASkillHintShape> shapes)
    {
        foreach (var shape in shapes)
            shape.SetActive(false);
    }

    /// <summary>
    /// Takes the first shape that isn't marked as used and marks it; null if the pool has none
    /// left.
    /// </summary>
    private static T? FindHint<T>(T[] pool) where T : NASkillHintShape
    {
        var free = Array.Find(pool, static shape => !shape.Used);
        free?.Used = true;
        return free;
    }

    private void Build(NASkillInfo info)
    {
        // Comes first because KindHint clears the lists, after which the old shapes could no
        // longer be hidden through them.
        Close();
        _info = info;
        KindHint(_stand, info.StandTypes, info.StandParams, info.StandColors);
        KindHint(_firstAttack, info.FirstAttackTypes, info.FirstAttackParams, info.FirstAttackColors);
        KindHint(_stop, info.StopTypes, info.StopParams, info.StopColors);
        // Just one colour is passed, so a second kind of range would end in the error of KindHint.
        KindHint(_range, info.RangeTypes, info.RangeParams, [info.RangeColor]);
        m_pLine.SetPara(info.LineColor);
    }

    private void KindHint(List<NASkillHintShape> shapes, EHintType[]? kinds, string[][]? texts, Color[]? colors)
    {
        shapes.Clear();
        for (int i = 0; i < kinds?.Length; i++)
        {
            // Kinds, texts and colours belong together by index; at the first gap the shapes made
            // so far are kept.
            if (i >= texts?.Length || i >= colors?.Length)
            {
                Log.Error($"The hints of the skill {_info!.ID} lack their texts or colours.");
                return;
            }

            Configure(kinds[i], texts![i], colors![i], shapes);
        }
    }

    private void Configure(EHintType kind, string[] texts, Color color, List<NASkillHintShape> shapes)
    {
        // A kind matches only with its exact number of texts, so a circle with three adds nothing;
        // nor does a kind whose pool has no free shape.
        switch (kind, texts)
        {
            case (EHintType.EHT_Sector, [var radius, var angle, var picture, var edge, var turn]) when FindHint(m_pSectors) is { } sector:
                sector.SetPara(Number(radius), Number(angle), color, picture, edge, Number(turn));
                shapes.Add(sector);
                break;
            case (EHintType.EHT_Circle, [var radius, var picture]):
                AddCircle(radius, picture);
                break;
            case (EHintType.EHT_Rect, [var angle, var count, var width, var length, var picture]) when FindHint(m_pRects) is { } rect:
                rect.SetPara(Number(angle), (int)Number(count), Number(width), Number(length), color, picture);
                shapes.Add(rect);
                break;
            case (EHintType.EHT_Scatter, [var scale, var picture]) when FindHint(m_pScatters) is { } scatter:
                scatter.SetPara(Number(scale), color, picture);
                shapes.Add(scatter);
                break;
            // The order counts: Show puts the first circle of the range at the start and the
            // second where the track first meets something.
            case (EHintType.EHT_Range, [var radius1, var radius2, var picture1, var picture2]):
                AddCircle(radius1, picture1);
                AddCircle(radius2, picture2);
                break;
        }

        void AddCircle(string radius, string picture)
        {
            if (FindHint(m_pCircles) is not { } circle)
                return;

            circle.SetPara(Number(radius), color, picture);
            shapes.Add(circle);
        }
    }

    /// <summary>
    /// The invariant culture reads "1.5" as one and a half whatever the system's language; text
    /// that isn't a number throws.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
