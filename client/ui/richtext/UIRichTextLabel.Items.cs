using System.Numerics;

namespace Client.Ui;

public partial class UIRichTextLabel
{
    private const int Emoticon = 1;
    private const int InlineItem = 2;

    private readonly List<RichTextItem> _items = [];
    private bool _itemsAreOld = true;

    /// <summary>The lines of a long list get their nodes when they are scrolled into view.</summary>
    private bool IsInSight => Panel is not { Clips: true } panel || !Bounds(Node, panel.Node).Intersect(panel.ClipArea).IsEmpty;

    /// <summary>A new node for one occurrence of a sequence; null leaves its room empty.</summary>
    public virtual Node? OnGetRichTextItem(RichTextItem item) => Definition(item)?.prefabObject?.Clone(Node);

    protected override void LaidOut() => _itemsAreOld = true;

    protected override void LateUpdate()
    {
        Settle();
        if (!_itemsAreOld || !IsInSight)
            return;

        _itemsAreOld = false;
        for (int i = Node.Children.Count - 1; i >= 0; i--)
            Node.Children[i].Destroy();

        _items.Clear();
        var corner = FindItems(_items);
        foreach (var item in _items)
            Place(item, corner);
    }

    private void Place(RichTextItem item, Vector2 corner)
    {
        var node = item.type switch
        {
            Emoticon => MakeEmoticon(item),
            InlineItem => OnGetRichTextItem(item),
            _ => null,
        };
        if (node is null)
            return;

        // The lower edge lies one letter's height below the top of the line, which was moved down for higher ones.
        var area = item.area;
        node.LocalPosition = new(corner.X + area.X - area.Width / 2, corner.Y - area.Y + area.Height / 2 - PrintedFontSize, 0);
        node.LocalScale *= PrintedFontSize / (fitFontSize ? NaturalHeight(item) : FontSize);
        node.SetActive(true);
    }

    private Node MakeEmoticon(RichTextItem item)
    {
        var node = new Node(item.spriteName, Node) { Layer = Node.Layer };
        var sprite = node.Add(new Sprite { SpriteName = item.spriteName, Depth = Depth + 1 });
        sprite.MakePixelPerfect();
        node.Add<RichTextEmotion>();
        return node;
    }

    private float NaturalHeight(RichTextItem item) =>
        item.type == InlineItem ? Definition(item)!.height : EmotionAtlas?.Find(item.spriteName)?.Size.Y ?? FontSize;

    private RichTextPrefabItem? Definition(RichTextItem item) =>
        Prefabs.Find(p => p.prefabObject != null && p.sequence == item.sequence);
}
