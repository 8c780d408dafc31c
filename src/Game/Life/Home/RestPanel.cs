namespace LanternStreet.Game.Life.Home;

/// <summary>Sitting on a chair of one's own, hour after hour, until one gets up. An hour counts when it is over.</summary>
sealed class RestPanel : Sheet
{
    const int SitDown = 11207;
    const int GetUp = 68607;
    const int Pressure = 81009;
    const int Energy = 81010;
    const int LeastEnergy = 2;
    const float EachHour = 1.6f;
    const float Aside = 90;
    const float Below = 150;

    readonly GameStage game;
    readonly Meter hour = new(0, Theme.Main, 22);
    readonly Label clock = new("", TextStyle.Figure);

    public RestPanel(GameStage game)
    {
        this.game = game;
        // The room stays in the light: one watches it get late.
        FixedWidth = 400;
        BackdropDimming = 0;
        Dock = (Alignment.End, Alignment.End);
        Margin = new Padding(0, 0, Aside, Below);
        AddSection(Body);
        Add(new Label(game.Text(SitDown), TextStyle.Head).Centered());
        Add(clock.Centered());
        Add(hour);
        Add(new Row(Gap.Tight)
        {
            new Chip($"{game.Text(Pressure).Trim()} −1", Theme.Good, "pressure"),
            new Chip($"{game.Text(Energy).Trim()} −1", Theme.Info, "bolt"),
        }.AlignSelf(Alignment.Center));
        Add(new Button(game.Text(GetUp)) { Pressed = Close }.AlignSelf(Alignment.Center));
        ShowTime();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Sit());
    }

    IEnumerable<Wait> Sit()
    {
        while (game.PlayerData.energy >= LeastEnergy)
        {
            yield return hour.FillOver(EachHour);
            game.DataManager.Sleep.RestOneHour();
            ShowTime();
        }
        Close();
    }

    void ShowTime() => clock.Text = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";
}
