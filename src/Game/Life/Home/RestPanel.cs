using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Home;

/// <summary>Rests for one hour with each press, until the player gets up. Only a completed hour counts.</summary>
sealed class RestPanel : Sheet
{
    const float SecondsPerHour = 1.6f;
    const float RightMargin = 90;
    const float BottomMargin = 160;

    readonly GameStage game;
    readonly Meter hourMeter = new(0, Theme.BrightMain, 22);
    readonly Label clock = new("", TextStyle.Figure);
    readonly Label warning = new Label("", TextStyle.Note.Strong, Theme.Bad).Centered();
    readonly Button restButton;

    SleepRules Sleep => game.DataManager.Sleep;

    public RestPanel(GameStage game)
    {
        this.game = game;
        // The room is not dimmed, so that the player sees its light change.
        FixedWidth = 560;
        BackdropDimming = 0;
        Dock = (Alignment.End, Alignment.End);
        Margin = new Padding(0, 0, RightMargin, BottomMargin);
        AddSection(Body);
        restButton = new Button(game.Text(Txt.RestForAnHour)) { Name = "rest.hour", IsCostly = true, Pressed = () => Run(RestForAnHour()) };
        Add(new Label(game.Text(HomeScene.Txt.SitDown), TextStyle.Head).Centered());
        Add(clock.Centered());
        Add(hourMeter);
        Add(new Label(new HomeEffectTexts(game).OfRest(), TextStyle.Body, Theme.Soft).Centered());
        Add(warning);
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(Txt.GetUp)) { Name = "rest.end", Kind = ButtonKind.Secondary, Pressed = Close }.Grow(),
            restButton.Grow(),
        });
        Refresh();
    }

    IEnumerable<Wait> RestForAnHour()
    {
        restButton.Disabled = true;
        yield return hourMeter.FillOver(SecondsPerHour);
        Sleep.RestOneHour();

        // Who rests at home hears a knock.
        if (game.Events.StartIfDue())
        {
            Close();
            yield break;
        }
        restButton.Disabled = false;
        Refresh();
        Stage.LeadTabTo(restButton);
    }

    void Refresh()
    {
        clock.Text = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";
        var lostPay = game.DataManager.Work.PayLostIn(hours: 1);
        var usesLastEnergy = game.PlayerData.energy + SleepRules.HourOfRest.Energy <= 0;
        restButton.Kind = usesLastEnergy || !lostPay.IsNone ? ButtonKind.Secondary : ButtonKind.Main;
        warning.Text = usesLastEnergy ? game.Text(SharedTxt.LastEnergy) : ShiftWarning.Of(game, lostPay) ?? "";
        warning.Visible = warning.Text != "";
    }

    static class Txt
    {
        public const int GetUp = 68607;
        public const int RestForAnHour = 739110;
    }
}
