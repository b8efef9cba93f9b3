/*
 * Pushes the nearest page and the movement state to its tree as they change, both found by polling
 * in Update.
 */
namespace Client.Ui;

/// <summary>The pages of the lucky draw. Tells its panel which one shows and whether it moves.</summary>
public sealed class NEventSpringPanel : SpringPages
{
    private bool m_isTouching;
    private bool m_isDraging;

    /// <summary>
    /// The smaller count limits springs: 5 types with 3 positions give 3 pages.
    /// </summary>
    protected override int PageCount => Math.Min(NGlobal.MGame.LottoPackage.LottoTypeCount, PosList.Length);

    protected override void PageChanged(int index) => Push("change_index", index);

    protected override void OnDragStart()
    {
        m_isTouching = true;
        base.OnDragStart();
    }

    protected override void OnDragEnd()
    {
        m_isTouching = false;
        base.OnDragEnd();
    }

    protected override void Update()
    {
        base.Update();
        // A spring started on release keeps this true, so false is pushed only after both have
        // ended.
        bool moves = m_isTouching || SpringScript is { Enabled: true };
        if (moves == m_isDraging)
            return;

        m_isDraging = moves;
        Push("drag_state", moves);
    }
}
