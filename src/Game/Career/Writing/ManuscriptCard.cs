using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Writing;

/// <summary>The manuscript in progress: its cover, its kind, and its words against the number that the editor asks for.</summary>
sealed class ManuscriptCard : Row
{
    /// <param name="details">Shown below the number of words.</param>
    public ManuscriptCard(GameStage game, Element details) : base(Gap.Edge)
    {
        var player = game.PlayerData;
        var missing = ManuscriptRules.MinWords - player.WritingNumber;
        var state = missing > 0 ? string.Format(game.Text(Txt.WordsMissing), $"{missing:#,0}") : game.Text(Txt.LongEnough);
        Surface = Surfaces.Warm;
        Padding = Gap.Edge;
        Add(new ItemPicture(NovelLook.CoverOf(player.WritingType), ItemPicture.CardSize));
        Add(new Column(Gap.Tight)
        {
            new Label(NovelLook.NameOf(game, player.WritingType), TextStyle.Head),
            new Row(Gap.Block)
            {
                new Label(NovelLook.Words(game, player.WritingNumber), TextStyle.Lead, Theme.Info) { CanShrink = false },
                new Meter(Math.Min(1, (float)player.WritingNumber / ManuscriptRules.MinWords), Theme.BrightInfo).Grow(),
            },
            new Label(state, TextStyle.Note.Strong, missing > 0 ? Theme.Soft : Theme.Text),
            details,
        }.Grow());
    }

    static class Txt
    {
        public const int WordsMissing = 731006;
        public const int LongEnough = 731007;
    }
}
