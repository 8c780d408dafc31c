namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A postcard that describes a long-term goal. It is only a hint: no rule tracks or rewards the goal.</summary>
sealed class ForwardTaskItem : TaskNote
{
    const float PictureWidth = 456;
    const float PictureHeight = 98;

    static readonly string[] GoalPictures = ["place/home", "place/office", "place/cafe", "place/estate", "place/tower"];

    public static int GoalCount => GoalPictures.Length;

    /// <param name="game">The stage.</param>
    /// <param name="goal">The number of the goal, counted from 0.</param>
    /// <param name="index">The position among the notes, which decides colour and tilt.</param>
    public ForwardTaskItem(GameStage game, int goal, int index) : base(index, "pin", Theme.Info)
    {
        Padding = new Padding(18, 28, 18, 16);
        var picture = new Picture(GoalPictures[goal], PictureWidth, PictureHeight) { Light = Light.Dusk, Radius = 4 };
        Add(picture.AlignSelf(Alignment.Center));
        Add(Paper.PrintedLabel(game.Text(Txt.GoalNames[goal]), TextStyle.Lead.Size, bold: true).Centered().ShrinkToFit());
        Add(new Label(game.Text(Txt.GoalDescriptions[goal]), TextStyle.Body, Theme.Text).Centered());
        Add(new Space());
        Add(new Label(game.Text(Txt.GoalBenefits[goal]), TextStyle.Note.Strong, AccentColor).Centered());
    }

    // Each array has one text for each goal, in the order of GoalPictures.
    static class Txt
    {
        public static readonly int[] GoalNames = [160001, 160004, 160007, 160010, 160013];
        public static readonly int[] GoalDescriptions = [160002, 160005, 160008, 160011, 160014];
        public static readonly int[] GoalBenefits = [160003, 160006, 160009, 160012, 160015];
    }
}
