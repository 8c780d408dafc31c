namespace LanternStreet.Engine.Interface;

/// <summary>The large panel of a place: its building stands on a head in the colour of its sign.</summary>
public class Venue : Sheet
{
    const float HeadHeight = 96;

    readonly Row purse = new(Gap.Tight) { GivesWay = false };

    public Venue(Element? building, string title, string subtitle, SKColor color)
    {
        FixedWidth = 1400;
        // The building stands higher than the head: room for its roof.
        Margin = new Padding(0, building == null ? 0 : 80, 0, 0);
        AddPart(new Row(Gap.Block)
        {
            building == null ? null : new Stand(building),
            new Column
            {
                new Label(title, TextStyle.Title, SKColors.White).Fitted(),
                subtitle == "" ? null : new Label(subtitle, TextStyle.Note, SKColors.White.Fade(.85f)),
            }.Wide(),
            purse,
            Closer(new RoundButton("close")),
        }.On(Surfaces.Head(color), (Gap.Edge, 0)).Tall(HeadHeight));
        AddPart(Body);
    }

    /// <summary>What the player owns, beside the close button.</summary>
    public void ShowPurse(params IEnumerable<Purse> purses)
    {
        purse.Clear();
        foreach (var each in purses) purse.Add(each);
    }

    /// <summary>Lets a building stand on the lower edge of the head and rise above the panel.</summary>
    sealed class Stand : Element
    {
        readonly Element building;

        public Stand(Element building)
        {
            this.building = building;
            GivesWay = false;
            Self = Place.Fill;
            Add(building);
        }

        protected override SKSize Measure(float width) => new(building.Ask(width).Width, 0);

        protected override void Arrange()
        {
            var size = building.Ask(Width);
            building.Put(0, Height - size.Height, size.Width, size.Height);
        }
    }
}
