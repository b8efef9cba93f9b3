/*
 * Sorts the rows once per load, with ties going by ID, so that indexes match GetAllPlans.
 */
namespace Client.Features;

/// <summary>Steps in the order of their targets.</summary>
public abstract class NPlanList<T> : NData<T> where T : NPlanElement, new()
{
    private List<T> _plans = [];

    public override void Load(string text)
    {
        base.Load(text);
        _plans = [.. ElementList.OrderBy(row => row.Target).ThenBy(row => row.ID)];
    }

    /// <summary>
    /// With targets 1, 3, 7, target 3 gives 1; an absent target gives -1.
    /// </summary>
    public int GetIndexByTarget(int target) => _plans.FindIndex(row => row.Target == target);

    public List<T> GetAllPlans() => _plans;
}
