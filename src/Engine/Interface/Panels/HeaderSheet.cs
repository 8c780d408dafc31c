namespace LanternStreet.Engine.Interface;

/// <summary>A large sheet with a coloured header: an optional picture of a building, a title and a close button.</summary>
public class HeaderSheet : Sheet
{
    const float HeaderHeight = 104;

    readonly Row purseRow = new(Gap.Tight) { CanShrink = false };
    readonly Column titleColumn;
    HeaderNote? subtitleNote;

    public HeaderSheet(Element? building, string title, string subtitle, SKColor color)
    {
        FixedWidth = 1400;
        // The building is taller than the header, so the sheet leaves space above itself.
        Margin = new Padding(0, building == null ? 0 : 80, 0, 0);
        titleColumn = new Column { new Label(title, TextStyle.Title, SKColors.White).ShrinkToFit() };
        ShowSubtitle(subtitle);
        AddSection(new Row(Gap.Block)
        {
            building == null ? null : new BuildingHolder(building),
            titleColumn.Grow(),
            purseRow,
            AsCloseButton(new RoundButton("close")),
        }.WithSurface(Surfaces.Header(color), (Gap.Edge, 0)).FixedHeight(HeaderHeight));
        AddSection(Body);
    }

    /// <summary>Replaces the note below the title. An empty text removes it.</summary>
    public void ShowSubtitle(string text)
    {
        subtitleNote?.Remove();
        subtitleNote = text == "" ? null : titleColumn.AddChild(new HeaderNote(text));
    }

    /// <summary>Shows the player's balances beside the close button, replacing the previous ones.</summary>
    public void ShowPurse(params IEnumerable<Element> purses)
    {
        purseRow.Clear();
        foreach (var purse in purses) purseRow.Add(purse);
    }

    /// <summary>Aligns the building with the bottom of the header and lets it extend above the sheet.</summary>
    sealed class BuildingHolder : Element
    {
        readonly Element building;

        public BuildingHolder(Element building)
        {
            this.building = building;
            CanShrink = false;
            AlignSelf = Alignment.Stretch;
            Add(building);
        }

        protected override SKSize Measure(float width) => new(building.PreferredSize(width).Width, 0);

        protected override void Arrange()
        {
            var size = building.PreferredSize(Width);
            building.SetBounds(0, Height - size.Height, size.Width, size.Height);
        }
    }
}
