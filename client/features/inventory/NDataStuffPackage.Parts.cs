/*
 * Works out whether an item can be had from the bag, directly or through its parts. CanMake keeps
 * a queue of wanted items and takes from a tally, so nothing is spent twice and the bag itself
 * stays as it is.
 */
namespace Client.Features;

public sealed partial class NDataStuffPackage
{
    /// <summary>Whether the bag holds an item or all that it is composed of.</summary>
    public bool CanMake(int itemId)
    {
        var left = new Dictionary<int, int>();
        foreach (var stuff in GetStuffInfos())
            left[stuff.ItemId] = stuff.Count;

        var wanted = new Queue<int>([itemId]);
        while (wanted.TryDequeue(out int id))
        {
            // A finished item is used before its parts are considered.
            if (Take(id, 1))
                continue;

            // Fragments must be there in full: 25 of 30 fails. They are not broken down further.
            if (NGlobal.SysItemInfoList.ChipDataByItemId(id) is { } chip)
            {
                if (!Take(chip.ItemId, chip.ItemCount))
                    return false;
            }
            else if (NGlobal.SysItemConfigList[id] is { } recipe)
            {
                // A part listed twice is queued twice, and so must be found twice.
                foreach (int part in recipe.SubItem)
                    wanted.Enqueue(part);
            }
            else
            {
                return false;
            }
        }

        return true;

        bool Take(int id, int count)
        {
            if (!left.TryGetValue(id, out int held) || held < count)
                return false;

            left[id] = held - count;
            return true;
        }
    }
}
