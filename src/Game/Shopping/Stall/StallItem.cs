using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>One slot of the cart: a good on the counter, and below it a tag with its price and the pieces left.</summary>
sealed class StallItem : Node
{
    const float TagGap = 22;
    const float TagInset = 6;

    string shownPath = "";

    public StallItem(SKRect bounds) : base(bounds)
    {
        // Customers walk past in front of the tag.
        IsScenery = true;
    }

    public void Show(string picturePath, int price, int pieces)
    {
        Clear();
        Add(new ItemPicture(picturePath, Width));
        var tag = new Column(0)
        {
            new Row(Gap.Tiny) { new Icon("coin", 24, Theme.Gold), new Label($"{price}", TextStyle.Lead, Theme.Price) }
                .AlignSelf(Alignment.Center),
            new Label($"×{pieces}", TextStyle.Note.Strong).Centered(),
        }.WithSurface(Surfaces.Card, Gap.Tiny).FixedWidth(Width - 2 * TagInset);
        var tagArea = AddChild(new Node { Y = Height + TagGap, Width = Width, Height = Height });
        tagArea.Add(tag.Dock(Alignment.Center, Alignment.Start));
        if (picturePath != shownPath && OnStage) Pop(.15f);
        shownPath = picturePath;
    }

    public void ShowNothing()
    {
        Clear();
        shownPath = "";
    }
}
