namespace LanternStreet.Game.Life.Home;

/// <summary>
/// Waits a moment on a day off before the player goes back to bed, with a button that ends this habit. A click anywhere else keeps the player
/// up today: whoever wants the newspaper or the door must not lose the day.
/// </summary>
sealed class BackToBedView : Node
{
    const float Seconds = 4;

    readonly GameStage game;
    readonly Action goToBed;

    /// <param name="game">The stage.</param>
    /// <param name="bed">The bounds of the bed, where the button is.</param>
    /// <param name="goToBed">Called unless the player stays up.</param>
    public BackToBedView(GameStage game, SKRect bed, Action goToBed)
    {
        this.game = game;
        this.goToBed = goToBed;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        var stayUp = new Button(game.Text(Txt.StayUp)) { Name = "home.up", Kind = ButtonKind.Secondary, IsCostly = true, Pressed = StayUp };
        AddChild(new Node(bed)).Add(stayUp.Dock(Alignment.Center, Alignment.Center));
    }

    protected override void OnEnterStage() => After(Seconds, GoToBed);

    protected override void OnClick() => Close();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        StayUp();
        return true;
    }

    void Close() => game.Popups.Close(this);

    void StayUp()
    {
        game.DataManager.Sleep.StayUp();
        Close();
    }

    void GoToBed()
    {
        Close();
        goToBed();
    }

    static class Txt
    {
        public const int StayUp = 739767;
    }
}
