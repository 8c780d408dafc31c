namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The popup of the paintbrush tool, with the four other kinds for a star. A click outside closes it and keeps the tool active.
/// </summary>
static class StarKindMenu
{
    const int ChoiceCount = 4;
    const float ChoiceSize = 84;
    const float MenuWidth = ChoiceCount * (ChoiceSize + Gap.Tiny) + 2 * Gap.Tight;
    const float MenuHeight = ChoiceSize + Pressable.MinTargetSize + 3 * Gap.Tight;
    const float GapAboveStar = 12;

    /// <summary>Opens the menu above a star. The callback gets the chosen kind, or null from the cancel button.</summary>
    public static void Open(GameStage game, StarBoardView boardView, Star star, Action<AttrEnum?> answered)
    {
        var choices = new Row(Gap.Tiny);
        var menu = new Column(Gap.Tight) { choices }.WithSurface(Surfaces.Menu, Gap.Tight);
        foreach (var kind in Enum.GetValues<AttrEnum>().Where(kind => kind != star.Attr))
        {
            choices.Add(new Pressable
            {
                FixedWidth = ChoiceSize,
                FixedHeight = ChoiceSize,
                Pressed = () => Answer(kind),
                Surface = (canvas, _) => canvas.DrawStar(kind, ChoiceSize / 2, ChoiceSize / 2, ChoiceSize),
            });
        }
        menu.Add(new Button(game.Text(Txt.Cancel), small: true) { Kind = ButtonKind.Secondary, Pressed = () => Answer(null) });

        var starCenter = boardView.ToStage(boardView.CenterOf(star));
        var left = starCenter.X - MenuWidth / 2;
        var top = Math.Max(Gap.Tight, starCenter.Y - StarBoardView.CellSize / 2 - MenuHeight - GapAboveStar);
        menu.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(left, top, 0, 0));
        boardView.Stage.Popups.Open(menu, light: true);
        menu.Pop(.08f);

        void Answer(AttrEnum? kind)
        {
            boardView.Stage.Popups.Close(menu);
            answered(kind);
        }
    }

    static class Txt
    {
        public const int Cancel = 775013;
    }
}
