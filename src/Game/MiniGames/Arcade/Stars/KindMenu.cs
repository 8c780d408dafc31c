namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The four other kinds that a star could be. A touch beside it leaves the choice open for another star.</summary>
static class KindMenu
{
    const float Size = 84;
    const float Above = 12;

    /// <summary>Opens above a star. The answer is the kind, or nothing if the player gives the brush back.</summary>
    public static void Open(StarField field, Star star, Action<AttrEnum?> chosen)
    {
        var menu = new Row(Gap.Tiny).WithSurface(Surfaces.Menu, Gap.Tight);
        foreach (var kind in Enum.GetValues<AttrEnum>().Where(kind => kind != star.Attr))
            menu.Add(new Pressable
            {
                FixedWidth = Size,
                FixedHeight = Size,
                Pressed = () => Answer(kind),
                Surface = (canvas, _) => canvas.Star(kind, Size / 2, Size / 2, Size),
            });
        menu.Add(new IconButton("close", () => Answer(null), Theme.Soft));

        var width = 4 * Size + 44 + 4 * Gap.Tiny + 2 * Gap.Tight;
        var middle = field.ToStage(field.MiddleOf(star));
        var top = middle.Y - StarField.Cell / 2 - Size - 2 * Gap.Tight - Above;
        menu.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(middle.X - width / 2, Math.Max(Gap.Tight, top), 0, 0));
        field.Stage.Popups.Open(menu, light: true);
        menu.Pop(.08f);

        void Answer(AttrEnum? kind)
        {
            field.Stage.Popups.Close(menu);
            chosen(kind);
        }
    }
}
