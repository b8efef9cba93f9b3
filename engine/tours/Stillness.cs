namespace Engine;

/// <summary>Tells whether the interface has come to rest. What repeats for ever doesn't disturb it, nor does the world behind it.</summary>
public static class Stillness
{
    public static bool Holds => !Loop.Current.Part<Motions>().AnyMoves(IsShown) && !Loop.Current.Routines.AnyMoves(IsShown)
        && !Loop.Current.Scenes.Roots.Any(static root => root.GetAllBelow<IMoves>().Any(static m => m.IsMoving && IsShown(((Component)m).Node)));

    private static bool IsShown(Node node) => node.ActiveInHierarchy && node.GetAbove<Panel>() != null;
}
