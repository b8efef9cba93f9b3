/*
 * Fills the references of a newly built component tree. While the tree grows, Add records its
 * nodes, AddComponent makes components and Write sets the members that a template gives, putting
 * off those that refer to nodes. BindAll comes last, when all nodes exist: it runs what was put
 * off, then has Bind search for the authored members that nothing was written to. Required nodes
 * that can't be found are generally reported to faults and replaced with skeletons.
 */
using System.Reflection;

namespace Engine;

/// <summary>Ties the components of a new tree to the nodes and components that they work with.</summary>
internal sealed partial class Binder(Faults faults)
{
    /// <summary>
    /// The first draft added is the top of the template. Skeletons enter only the dictionary below,
    /// so BindAll can enumerate this list while they are made.
    /// </summary>
    private readonly List<Draft> _drafts = [];
    private readonly Dictionary<Node, Draft> _byNode = [];
    private readonly List<Action> _later = [];

    private Node Top => _drafts[0].Node;

    public void Add(Draft draft)
    {
        _drafts.Add(draft);
        _byNode[draft.Node] = draft;
    }

    /// <summary>Adds a component and before it those that it requires.</summary>
    public Part? AddComponent(Type type, TemplateLine line, Draft draft, Scope scope)
    {
        foreach (RequiresAttribute needs in type.GetCustomAttributes(typeof(RequiresAttribute), inherit: true))
        {
            foreach (var needed in needs.Components)
            {
                // A component already there counts, even one of a derived class, so two that need
                // the same one share it.
                if (On(draft.Node, needed) is null)
                    AddComponent(needed, line, draft, scope);
            }
        }

        // Only a public constructor without parameters will do. What the type requires has been
        // added by now and stays.
        if (type.IsAbstract || type.GetConstructor(Type.EmptyTypes) is null)
        {
            faults.Add(line, $"a {type.Name} can't be made");
            return null;
        }

        var part = new Part(draft.Node.Add((Component)Activator.CreateInstance(type)!), line, scope);
        draft.Parts.Add(part);
        return part;
    }

    /// <summary>Does something when all nodes are there.</summary>
    public void Later(Action run) => _later.Add(run);

    /// <summary>Gives a member the value that a template writes, at once or, if it refers to nodes, when all are there.</summary>
    public void Write(Part part, Member member, string text, TemplateLine line)
    {
        // Marked before the text is parsed, so Bind leaves the member alone even when the text
        // turns out to be wrong.
        part.Written.Add(member);
        if (NodeCopy.Changes(member.Type))
            Later(Set);
        else
            Set();

        void Set()
        {
            try
            {
                member.Set(part.Component, Values.Parse(member.Type, text, (type, word) => Resolve(part, type, word)));
            }
            catch (Exception e) when (e is FormatException or TargetInvocationException { InnerException: ArgumentException or FormatException })
            {
                // An exception from a setter called by reflection comes wrapped, so the inner
                // message is the one that tells the cause.
                faults.Add(line, part.Type.Name, member.Name, (e.InnerException ?? e).Message);
                if (Values.IsReference(member.Type))
                    member.Set(part.Component, Skeleton(part, member.Type, member.Name));
            }
        }
    }

    public void BindAll()
    {
        foreach (var run in _later)
            run();
        foreach (var draft in _drafts)
        {
            // Has to come before the loop over the parts: AddComponent extends draft.Parts, which
            // mustn't change while it is enumerated, and the new part needs binding as well.
            if (BlocksScrolling(draft))
                AddComponent(typeof(ScrollForwarder), draft.Parts[0].Line, draft, draft.Scope);
            foreach (var part in draft.Parts)
                Bind(part);
        }
    }

    /// <summary>Takes touches within a scroll view without knowing of it.</summary>
    private static bool BlocksScrolling(Draft draft) =>
        draft.Node.Get<Hitbox>() != null && draft.Node.Parent?.GetAbove<ScrollView>() != null
        && !draft.Parts.Exists(p => Members.Of(p.Type).All.Any(m => m.Type == typeof(ScrollView)));

    private void Bind(Part part)
    {
        foreach (var member in Members.Of(part.Type).All)
        {
            if (member.Authored is not { } authored || part.Written.Contains(member))
                continue;

            // Lists are built anew even if the member holds one, while a single reference is
            // looked for only when it is null.
            if (ElementType(member.Type) is { } element && Values.IsReference(element))
                member.Set(part.Component, List(member.Type, element, authored.Gathers ? Gather(part, element) : Row(part, member, element)));
            else if (Values.IsReference(member.Type) && member.Get(part.Component) is null)
                member.Set(part.Component, One(part, member));
        }
    }

    /// <summary>
    /// Tries in turn the member's name below, another component on the same node and, for types
    /// marked as found above, the nearest ancestor that has one. The component itself is left out,
    /// or a member of its own type would point back at it.
    /// </summary>
    private object? One(Part part, Member member)
    {
        var type = member.Type;
        if (ByName(part, member.Name, type) is { } named)
            return named;
        if (type != typeof(Node) && On(part.Node, type, part.Component) is { } own)
            return own;

        if (type.IsDefined(typeof(FoundAboveAttribute), inherit: true))
        {
            for (var node = part.Node.Parent; node != null; node = node.Parent)
            {
                if (On(node, type) is { } above)
                    return above;
            }

            // A shared piece belongs to the panel that it will be put into.
            if (!Top.Components.Any(c => c.GetType().IsDefined(typeof(FoundAboveAttribute), inherit: true)))
                return null;
        }

        return member.Authored!.Optional ? null : Missing(part, member, type, member.Name);
    }

    /// <summary>The nodes name0, name1 and so on.</summary>
    private List<object> Row(Part part, Member member, Type element)
    {
        var row = new List<object>();
        while (ByName(part, member.Name + row.Count, element) is { } next)
            row.Add(next);
        // For a member Slot with nodes Slot0 and Slot1 the row ends at two, and a Slot3 is then
        // reported because Slot2 is missing. An empty row that isn't optional gets a skeleton
        // Slot0 instead, if one can be made.
        if (row.Count == 0 && !member.Authored!.Optional && Missing(part, member, element, member.Name + "0") is { } skeleton)
            row.Add(skeleton);
        else if (ByName(part, member.Name + (row.Count + 1), element) != null)
            faults.Add(part.Line, part.Type.Name, member.Name, $"no node '{member.Name}{row.Count}' before the next one");
        return row;
    }

    private List<object> Gather(Part part, Type element)
    {
        var found = new List<object>();
        Collect(part.Node);
        return found;

        void Collect(Node node)
        {
            foreach (var child in node.Children)
            {
                if (element == typeof(Node) && _byNode.TryGetValue(child, out var draft) && draft.Marked)
                    found.Add(child);
                else if (element != typeof(Node) && On(child, element) is { } component)
                    found.Add(component);
                // A child that gathers is taken itself if it fits, but what lies below is left to
                // it, whatever type it gathers.
                if (!child.Components.Any(Gathers))
                    Collect(child);
            }
        }

        static bool Gathers(Component component) =>
            Members.Of(component.GetType()).All.Any(m => m.Authored is { Gathers: true });
    }

    private object? Missing(Part part, Member member, Type type, string name)
    {
        string with = type == typeof(Node) ? "" : $" with a {type.Name}";
        if (_depth == 0)
            faults.Add(part.Line, part.Type.Name, member.Name, $"no node '{name}'{with}");
        return Skeleton(part, type, name);
    }

    private static Type? ElementType(Type type) =>
        type.IsArray ? type.GetElementType() : NodeCopy.IsList(type) ? type.GenericTypeArguments[0] : null;

    private static object List(Type type, Type element, List<object> items)
    {
        var array = Array.CreateInstance(element, items.Count);
        for (int i = 0; i < items.Count; i++)
            array.SetValue(items[i], i);
        // The static type Array makes this one constructor argument; as object[] its items would
        // be passed as separate arguments.
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }
}
