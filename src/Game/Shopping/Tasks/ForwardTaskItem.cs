namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>Something for some day, as a picture postcard: there is no hurry and no bar.</summary>
sealed class ForwardTaskItem : TaskNote
{
    const float PictureWidth = 404;
    const float PictureHeight = 98;

    /// <param name="game">Where it hangs.</param>
    /// <param name="text">The text with its name; what it is and what it brings are the next two.</param>
    /// <param name="art">The picture.</param>
    /// <param name="place">How manieth it is.</param>
    public ForwardTaskItem(GameStage game, int text, string art, int place) : base(place, "pin", Theme.Info)
    {
        Padding = new Padding(18, 28, 18, 16);
        Add(new Picture(art, PictureWidth, PictureHeight) { Light = Light.Dusk, Radius = 4 }.AlignSelf(Alignment.Center));
        Add(Paper.PrintedLabel(game.Text(text), 25, bold: true).Centered().ShrinkToFit());
        Add(new Label(game.Text(text + 1), TextStyle.Note, Theme.Text).Centered());
        Add(new Space());
        Add(new Label(game.Text(text + 2), TextStyle.Note.Strong, Theme.Price).Centered());
    }
}
