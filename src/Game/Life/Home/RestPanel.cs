namespace LanternStreet.Game.Life.Home;

/// <summary>Rests hour by hour until the player gets up or has too little energy. Only a completed hour counts.</summary>
sealed class RestPanel : Sheet
{
    const float SecondsPerHour = 1.6f;
    const float RightMargin = 90;
    const float BottomMargin = 160;

    readonly GameStage game;
    readonly Meter hourMeter = new(0, Theme.BrightMain, 22);
    readonly Label clock = new("", TextStyle.Figure);

    public RestPanel(GameStage game)
    {
        this.game = game;
        // The room is not dimmed, so that the player sees its light change.
        FixedWidth = 500;
        BackdropDimming = 0;
        Dock = (Alignment.End, Alignment.End);
        Margin = new Padding(0, 0, RightMargin, BottomMargin);
        AddSection(Body);
        Add(new Label(game.Text(HomeScene.Txt.SitDown), TextStyle.Head).Centered());
        Add(clock.Centered());
        Add(hourMeter);
        Add(new Label(new HomeEffectTexts(game).OfRest(), TextStyle.Body, Theme.Soft).Centered());
        Add(new Button(game.Text(Txt.GetUp)) { Pressed = Close }.AlignSelf(Alignment.Center));
        ShowTime();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Rest());
    }

    IEnumerable<Wait> Rest()
    {
        while (game.DataManager.Sleep.CanRest)
        {
            yield return hourMeter.FillOver(SecondsPerHour);
            game.DataManager.Sleep.RestOneHour();
            ShowTime();
        }
        Close();
    }

    void ShowTime() => clock.Text = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";

    static class Txt
    {
        public const int GetUp = 68607;
    }
}
