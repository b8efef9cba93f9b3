namespace Server;

/// <summary>Works out what things take out of the bag: themselves, or what they can be made of.</summary>
internal sealed class Workbench(Call call)
{
    private Dictionary<int, int> _used = [];

    /// <summary>How many of each item it takes.</summary>
    public IReadOnlyDictionary<int, int> Used => _used;

    /// <summary>The price of all that has to be made.</summary>
    public int Gold { get; private set; }

    /// <summary>Puts one more thing on the list, unless the bag has too little left for it.</summary>
    public bool Add(int thing)
    {
        var (used, gold, wanted) = (new Dictionary<int, int>(_used), Gold, new Queue<int>([thing]));
        while (wanted.TryDequeue(out var id))
        {
            if (Use(id, 1))
                continue;

            if (ComposeRequests.FragmentOf(call.Rules, id) is { } fragment)
            {
                var count = fragment.Number("CHIP_REQ");
                if (!Use(fragment.Id, count))
                    return false;

                gold += ComposeRequests.GoldFor(fragment, count);
            }
            else if (call.Rules.Recipes.FirstOrDefault(row => row.Id == id) is { } recipe)
            {
                gold += recipe.Number("COMPOSE_GOLD");
                foreach (var part in ComposeRequests.PartsOf(recipe))
                    wanted.Enqueue(part);
            }
            else
            {
                return false;
            }
        }

        (_used, Gold) = (used, gold);
        return true;

        bool Use(int item, int count)
        {
            var total = used.GetValueOrDefault(item) + count;
            if (call.Player.Count(item) < total)
                return false;

            used[item] = total;
            return true;
        }
    }

    /// <summary>Takes all of it, and the gold.</summary>
    public void Pay()
    {
        call.Player.PayGold(Gold);
        foreach (var (item, count) in _used)
            call.Player.Take(item, count);
    }
}
