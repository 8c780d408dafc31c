using LanternStreet.Game.Shell.Platform;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Start.Channels;

/// <summary>
/// What comes before the title: the player agrees once, then the channel through which the game was published lets them in.
/// </summary>
public abstract class StartScreen : Scene
{
    const int Confirm = 67208;
    const int AskForIdentity = 67204;
    const int NoIdentity = 67205;
    const int TooYoung = 67203;

    PrivacyPanel? privacyPanel;
    ConfirmDialog? netTipPanel;
    bool streetIsThere;

    protected Platforms Platforms => Game.Platforms;

    /// <summary>The game's id with the publisher.</summary>
    protected string Client_ID => Game.Settings.GetString(nameof(Client_ID));

    protected StartScreen(GameStage game) : base(game, senceID: 22) { }

    /// <summary>The start of the channel that is set in "Channel"; the publisher's own if none is.</summary>
    public static StartScreen Of(GameStage game) => game.Settings.GetString("Channel") switch
    {
        "DOLMAR" => new DOLMAR_SDKInit(game),
        "QUESSA" => new QUESSA_SDKInit(game),
        _ => new VORNIK_SDKInit(game),
    };

    /// <summary>Asks for the consent. A refusal quits and stores nothing, so that the question comes again.</summary>
    protected void ShowPrivacyPanel(Action agreed)
    {
        ShowStreet();
        privacyPanel = new PrivacyPanel(Game, ExitGame, agreed);
        privacyPanel.Open(Game);
    }

    protected void HidePrivacyPanel() => privacyPanel?.Close();

    /// <summary>Says what is wrong, and what its only button does.</summary>
    protected void ShowNetTip(string text, Action pressed)
    {
        ShowStreet();
        HideNetTip();
        netTipPanel = new ConfirmDialog("info", Theme.Info, text, "", new Button(Game.Text(Confirm)) { Pressed = pressed });
        netTipPanel.Open(Game);
    }

    protected void ShowNetTip(int text, Action pressed) => ShowNetTip(Game.Text(text), pressed);

    protected void HideNetTip() => netTipPanel?.Close();

    /// <summary>What every channel answers to an age check that was not passed.</summary>
    protected void RefuseAge(int code, Action again)
    {
        switch (code)
        {
            case AgeCode.TooYoungNow: ShowNetTip(TooYoung, ExitGame); break;
            case AgeCode.NotConfirmed or AgeCode.Interrupted: ShowNetTip(AskForIdentity, again); break;
            default: ShowNetTip(NoIdentity, ExitGame); break;
        }
    }

    protected void ExitGame()
    {
        HideNetTip();
        Game.Quit();
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Game.Curtain.Color);

    // Whoever is let in at once sees the title first: the street need not be built twice.
    void ShowStreet()
    {
        if (streetIsThere) return;
        streetIsThere = true;
        Add(new Town(Game.GameData, Light.Dusk, Season.Autumn, Game.Random) { Strolls = true });
    }
}
