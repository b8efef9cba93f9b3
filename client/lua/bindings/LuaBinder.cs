/*
 * Registers game, engine and message types with a LuaVm, so that scripts can name them. Bind reads
 * bound_types.txt from top to bottom: a bracketed line sets the module for the lines below it, and
 * other lines hold names parted by spaces, which the local Find turns into types. The pairs in
 * Shapes follow and need no lookup, as they carry their types.
 */
using System.Diagnostics;

namespace Client.Lua;

/// <summary>Gives the scripts the names of the game's classes.</summary>
internal static class LuaBinder
{
    /// <summary>Types whose own names scripts could not write, that have other names there, or that lie outside the game and its engine.</summary>
    private static readonly (string Name, Type Type)[] Shapes =
    [
        ("Callback", typeof(Callback)), ("Callback_bool", typeof(Callback<bool>)), ("Callback_int_string", typeof(Callback<int, string>)),
        ("Callback_int_string_string", typeof(Callback<int, string, string>)), ("Callback_bool_string", typeof(Callback<bool, string>)),
        ("Callback_texture", typeof(Callback<Texture?>)), ("InfoDelegate", typeof(InfoDelegate)), ("DelegateRPC", typeof(DelegateRPC)),
        ("NetCallbackMessage", typeof(NetCallbackMessage)), ("DelegatePushRPC", typeof(DelegatePushRPC)),
        ("DelegateGameExceptionCallback", typeof(DelegateGameExceptionCallback)), ("CountdownEventDelegate", typeof(CountdownEventDelegate)),
        ("ActorIconDelegate", typeof(ActorIconDelegate)), ("ShenShouIconDelegate", typeof(Callback)), ("FormulaDelegate", typeof(FormulaDelegate)),
        ("NDataPackage.NoParaDelegate", typeof(NDataPackage.NoParaDelegate)), ("NManagerChannel.PayDelegate", typeof(Callback<int>)),
        ("NUIWidget.WidgetDelegate", typeof(WidgetDelegate)), ("com.vop.common.proto.client.PackagePushHeroBackUpItem.Builder", typeof(MessageBuilder)),
        ("IntList", typeof(List<int>)), ("StringList", typeof(List<string>)), ("ObjectList", typeof(List<object?>)),
        ("RewardList", typeof(List<NRewardItemData>)), ("Vector2", typeof(System.Numerics.Vector2)), ("Vector3", typeof(Double3)), (nameof(FP), typeof(FP)),
        (nameof(EFunctionType), typeof(EFunctionType)), (nameof(ESystemLanguage), typeof(ESystemLanguage)),
    ];

    public static void Bind(LuaVm vm)
    {
        long start = Stopwatch.GetTimestamp();
        var game = new TypeNames(typeof(LuaBinder).Assembly);
        var engine = new TypeNames(typeof(Node).Assembly);
        // Until a bracketed line comes, names go into the empty module and aren't taken for
        // messages.
        var module = "";
        foreach (var line in LuaVm.OwnLines("bound_types.txt"))
        {
            if (line[0] == '[')
            {
                module = line[1..^1];
                continue;
            }

            foreach (var name in line.Split(' '))
            {
                // A name for which Find gives null is passed over without a log line.
                if (Find(name, isMessage: module.Length > 0) is { } type)
                    vm.SetClass(module, name, type);
            }
        }

        // The last dot parts module from name: NDataPackage.NoParaDelegate becomes NoParaDelegate
        // in NDataPackage. Vector2 has no dot, so Max lifts the -1 to 0 and the module is empty.
        foreach (var (name, type) in Shapes)
            vm.SetClass(name[..Math.Max(0, name.LastIndexOf('.'))], name.Split('.')[^1], type);
        Log.Info($"Register lua type cost time: {Stopwatch.GetElapsedTime(start).TotalSeconds:0.000}");

        // A message that isn't found by its full name is tried without its first three characters,
        // whatever they are: NetItem as Item. For other names the game's types come before the
        // engine's.
        Type? Find(string name, bool isMessage) => isMessage
            ? MessageView.Class(name) ?? MessageView.Class(name["Net".Length..])
            : game.Find(name).Concat(engine.Find(name)).FirstOrDefault(type => type.IsVisible);
    }
}
