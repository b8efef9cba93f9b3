/*
 * Builds a tree of nodes from a template's lines. Build starts BuildNode, which makes a node, adds
 * its components, applies its words and passes the lines below to BuildLine, which comes back to
 * BuildNode for nodes. Where a line uses another template, Use builds that one in the node's place
 * and then applies what the line says about it. Values and references gather in the shared binder,
 * and Build ties them at the very end, when the nodes they may name exist. What is wrong goes to
 * the faults, and building continues.
 */
using System.Numerics;

namespace Engine;

/// <summary>Makes the nodes of one template, asleep, and ties them together.</summary>
internal sealed partial class TemplateBuilder(TemplateStore store, Faults faults)
{
    /// <summary>
    /// Ends templates that use themselves, directly or through others.
    /// </summary>
    private const int DeepestUse = 20;

    /// <summary>The layer that interface cameras see. Whatever hangs below a widget in its template is on it too.</summary>
    private const string InterfaceLayer = "UI";

    private readonly Binder _binder = new(faults);
    /// <summary>
    /// Uses under way inside one another; those side by side don't add up.
    /// </summary>
    private int _uses;

    public Node Build(TemplateLine line)
    {
        var scope = new Scope(null);
        var top = BuildNode(Kinds.Expand(line), null, scope, scope, null, 0);
        _binder.BindAll();
        return top.Node;
    }

    /// <summary>A line below a node: another node, a component, or a clip.</summary>
    private void BuildLine(TemplateLine line, Draft parent, Scope scope, Changes? changes)
    {
        switch (line.Words[0])
        {
            case "+":
                AddComponent(line, parent, scope);
                return;
            case "clip":
                AddClip(line, parent);
                return;
            case "use":
                // Gives the line the name it lacks: "use Dir/Card 200x100" becomes "Card use
                // Dir/Card 200x100".
                line = line.With([Path.GetFileName(line.Words.ElementAtOrDefault(1) ?? "use"), .. line.Words]);
                break;
        }

        line = Kinds.Expand(line);
        string name = line.Words[0];
        int star = name.IndexOf('*');
        if (star < 0)
        {
            BuildNode(line, parent, scope, scope, changes, 0);
            return;
        }

        // "Row*3" makes Row0, Row1 and Row2, and the index goes along for "step". An unreadable
        // number leaves the count at 0, so no node is made.
        if (!int.TryParse(name.AsSpan(star + 1), out int count))
            faults.Add(line, $"'{name}' isn't a name and a number of copies");
        for (int i = 0; i < count; i++)
            BuildNode(line.WithName(name[..star] + i), parent, scope, scope, changes, i);
    }

    /// <param name="names">The scope in which the node's own name counts.</param>
    /// <param name="inner">The scope of what the line and those below it say.</param>
    private Draft BuildNode(TemplateLine line, Draft? parent, Scope names, Scope inner, Changes? changes, int copy)
    {
        var words = line.Words;
        if (words.Count > 1 && words[1] == "use")
            return Use(line, parent, names, inner, changes, copy);

        var kind = words.Count > 1 ? Kinds.Find(words[1]) : Kind.Plain;
        // The node is made all the same, with Kind.Unknown, so that the lines below it are still
        // read.
        if (kind is null)
            faults.Add(line, $"'{words[1]}' is neither a kind of node nor a component");
        // An item's own name counts outside, while its words and the lines below it get a new
        // scope.
        if (kind is { IsItem: true })
            inner = new(names);

        string name = words[0].TrimStart('@');
        var draft = new Draft(Make(line, name, kind, parent), kind ?? Kind.Unknown, names) { Marked = name != words[0] };
        _binder.Add(draft);
        draft.Parts.AddRange(draft.Node.Components.Select(c => new Part(c, line, inner)));
        inner.Top ??= draft.Node;
        draft.Node.SetActive(!draft.Kind.IsItem);
        // Components come before the words, because Set and ApplyPlain search the parts that are
        // there.
        foreach (var type in draft.Kind.Components)
            _binder.AddComponent(type, line, draft, inner);
        // Words before the one that makes it touchable may be meant for the hitbox.
        if (draft.Kind.Hit || words.Contains("hit"))
            AddHitbox(line, draft, inner);
        if (draft.Parts.Exists(p => p.Component is Widget or Panel))
            draft.Node.Layer = Layers.Of(InterfaceLayer);

        // The name and the kind are done with; a kind that makes its node has used the third word
        // too.
        foreach (var word in words.Skip(kind?.Make is null ? 2 : 3))
            Apply(word, line, draft, inner, copy);
        // Changes from a using template follow the node's own words and so replace them. Fitting
        // waits until both are applied.
        changes?.Apply(name, (word, by) => Apply(word, by, draft, inner, copy));
        FitLabel(draft);
        FitHitbox(draft);
        if (draft.Node.Get<ScrollView>() is { } view && parent != null)
            AddScrollArea(view, draft.Size ?? Vector2.Zero);
        foreach (var child in line.Children)
            BuildLine(child, draft, inner, changes);
        return draft;
    }

    /// <summary>
    /// Puts another template in the place of a node. The line's words change its top node or, as name=value, nodes within.
    /// That template may be a variant itself, whose own top line uses another one; what that says comes first.
    /// </summary>
    private Draft Use(TemplateLine line, Draft? parent, Scope names, Scope inner, Changes? outer, int copy)
    {
        string address = line.Words.ElementAtOrDefault(2) ?? "";
        var used = _uses < DeepestUse ? store.Read(address, faults) : null;
        if (used is null)
        {
            faults.Add(line, _uses < DeepestUse ? $"there is no template '{address}'" : $"'{address}' uses itself");
            // A line with just the name takes the template's place, so there is still a node for
            // what follows.
            used = line.Replace(line.Words[0]);
        }

        var sayings = new Stack<TemplateLine>([line]);
        // Goes down from variant to basis, whose children come before the variant's. If it stops
        // early, the line still says "use", and BuildNode leads back here to the fault.
        while (used.Words is [_, "use", var basis, ..] && _uses + sayings.Count < DeepestUse && store.Read(basis, faults) is { } original)
        {
            sayings.Push(used);
            used = original.With(original.Words, [.. original.Children, .. used.Children]);
        }

        var changes = new Changes(used);
        // The stack gives the innermost basis first and the using line last, so the latter wins.
        // The list is made at once because Take must have sorted out the changes before BuildNode
        // applies them.
        var own = sayings.SelectMany(by => by.Words.Skip(3).Where(word => !changes.Take(by, word)).Select(word => (word, by))).ToList();
        _uses++;
        var draft = BuildNode(Kinds.Expand(used).WithName(line.Words[0]), parent, names, new(names), changes, copy);
        _uses--;
        foreach (var (word, by) in own)
        {
            // On a used template a size scales and a depth is added, where Apply would set them:
            // "^5" raises what is within by 5.
            if (TrySize(word, out var size))
                Scale(draft, size);
            else if (word[0] == '^' && int.TryParse(word.AsSpan(1), out int depth))
                Lift(draft.Node, depth);
            else
                Apply(word, by, draft, inner, copy);
        }

        outer?.Apply(draft.Node.Name, (word, by) => Apply(word, by, draft, inner, copy));
        FitHitbox(draft);
        // These lines hang below the used template's top node but belong to the template that uses
        // it, so they get its scope and changes.
        foreach (var child in line.Children)
            BuildLine(child, draft, inner, outer);
        return draft;
    }

    private Node Make(TemplateLine line, string name, Kind? kind, Draft? parent)
    {
        var node = kind?.Make is { } make ? make(line.Words.ElementAtOrDefault(2) ?? "") : Node.MakeDetached(name);
        node.Name = name;
        if (parent is null)
            return node;

        var above = parent.Node;
        if (line.Words.Find(w => w.StartsWith("in=", StringComparison.Ordinal)) is { } place)
        {
            // The place is searched below the parent, among nodes built so far. If it isn't found,
            // the node hangs on the parent itself.
            above = parent.Node.Descendant(place[3..]) ?? above;
            if (above == parent.Node)
                faults.Add(line, $"there is no node '{place[3..]}' to hang '{name}' on");
        }

        node.SetParent(above, keepWorld: false);
        node.SetLayer(above.Layer);
        return node;
    }

    private void AddHitbox(TemplateLine line, Draft draft, Scope scope)
    {
        // The kind, the word "hit" or a component may each ask for a hitbox; one is enough.
        if (draft.Node.Get<Hitbox>() is null)
            _binder.AddComponent(typeof(Hitbox), line, draft, scope);
    }

    private void AddComponent(TemplateLine line, Draft draft, Scope scope)
    {
        string name = line.Words.ElementAtOrDefault(1) ?? "";
        if (Classes.Find(name) is not { } type)
        {
            faults.Add(line, $"there is no component '{name}'");
            return;
        }

        var part = _binder.AddComponent(type, line, draft, scope);
        // If the component couldn't be added, its properties are passed over without further
        // faults, but words that aren't pairs are still reported.
        foreach (var word in line.Words.Skip(2))
        {
            if (Words.Pair(word) is not ({ } property, var value))
                faults.Add(line, $"'{word}' isn't a property with its value");
            else if (part != null && Kinds.Property(type, property) is { } member)
                _binder.Write(part, member, value, line);
            else if (part != null)
                faults.Add(line, name, property, "there is no such property");
        }
    }
}
