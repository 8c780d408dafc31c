namespace LanternStreet.Game.MiniGames.Arcade.Fizz;

/// <summary>A large button of the fizz game.</summary>
sealed class FizzPadButton : Pressable
{
    /// <param name="keys">The keys that do the same.</param>
    public FizzPadButton(string icon, string caption, string keys, SKColor color, Action action) : base(Gap.Inner)
    {
        Pressed = action;
        ActsOnPress = true;
        ClickSound = 0;
        AllowsRapidPresses = true;
        // With the focus, Space would press this button instead of grabbing.
        Focusable = false;
        FixedWidth = 280;
        FixedHeight = 150;
        Justify = Alignment.Center;
        CornerRadius = Corner.Panel;
        Surface = (canvas, _) =>
        {
            canvas.Box(0, 0, Width, Height, Colors.Mix(color, Theme.Shadow, .4f), Corner.Panel);
            canvas.Box(0, 0, Width, Height - Gap.Tight, color, Corner.Panel);
        };
        Add(new Icon(icon, 56, SKColors.White));
        Add(new Column { new Label(caption, TextStyle.Head, SKColors.White), new Label(keys, TextStyle.Note, SKColors.White) });
    }

    /// <summary>Acts, and shows that the button's key was pressed.</summary>
    public void PressByKey()
    {
        Pop(-.06f, .2f);
        Press();
    }
}
