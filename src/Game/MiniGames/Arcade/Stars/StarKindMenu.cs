namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The popup of the paintbrush tool, with the four other kinds for a star. A click outside closes it and keeps the tool active.
/// </summary>
static class StarKindMenu
{
    const int ChoiceCount = 4;
    const float ChoiceSize = 84;
    const float CloseButtonSize = 44;
    const float MenuWidth = ChoiceCount * (ChoiceSize + Gap.Tiny) + CloseButtonSize + 2 * Gap.Tight;
    const float MenuHeight = ChoiceSize + 2 * Gap.Tight;
    const float GapAboveStar = 12;

    /// <summary>Opens the menu above a star. The callback gets the chosen kind, or null from the close button.</summary>
    public static void Open(StarBoardView boardView, Star star, Action<AttrEnum?> answered)
    {
        var menu = new Row(Gap.Tiny).WithSurface(Surfaces.Menu, Gap.Tight);
        foreach (var kind in Enum.GetValues<AttrEnum>().Where(kind => kind != star.Attr))
        {
            menu.Add(new Pressable
            {
                FixedWidth = ChoiceSize,
                FixedHeight = ChoiceSize,
                Pressed = () => Answer(kind),
                Surface = (canvas, _) => canvas.DrawStar(kind, ChoiceSize / 2, ChoiceSize / 2, ChoiceSize),
            });
        }
        menu.Add(new IconButton("close", () => Answer(null), Theme.Soft));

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
}
