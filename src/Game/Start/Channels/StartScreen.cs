using LanternStreet.Game.Shell.Platform;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Game.Start.Channels;

/// <summary>
/// The scene before the title: asks for consent once, then runs the login and age check of the publishing channel.
/// </summary>
public abstract class StartScreen : Scene
{
    PrivacyPanel? privacyPanel;
    ConfirmDialog? netTipPanel;
    bool hasBackdrop;

    protected PlatformServices Platforms => Game.Platforms;

    /// <summary>The game's id with the publisher.</summary>
    protected string Client_ID => Game.Settings.GetString(nameof(Client_ID));

    protected StartScreen(GameStage game) : base(game, PlaceId.Title) { }

    /// <summary>Creates the start screen of the channel that the setting "Channel" names.</summary>
    public static StartScreen ForChannel(GameStage game) => game.Settings.GetString("Channel") switch
    {
        "DOLMAR" => new DOLMAR_SDKInit(game),
        "QUESSA" => new QUESSA_SDKInit(game),
        _ => new VORNIK_SDKInit(game),
    };

    /// <summary>Asks for the consent. A refusal quits and stores nothing, so that the question comes again.</summary>
    protected void ShowPrivacyPanel(Action agreed)
    {
        ShowBackdrop();
        privacyPanel = new PrivacyPanel(Game, ExitGame, agreed);
        privacyPanel.Open(Game);
    }

    protected void HidePrivacyPanel() => privacyPanel?.Close();

    /// <summary>Shows an error message with one button.</summary>
    protected void ShowNetTip(string text, Action pressed)
    {
        ShowBackdrop();
        HideNetTip();
        netTipPanel = new ConfirmDialog("info", Theme.Info, text, "", new Button(Game.Text(Txt.Confirm)) { Pressed = pressed });
        netTipPanel.Open(Game);
    }

    protected void ShowNetTip(int text, Action pressed) => ShowNetTip(Game.Text(text), pressed);

    protected void HideNetTip() => netTipPanel?.Close();

    /// <summary>Handles an age check that was not passed: offers to try again, or quits.</summary>
    protected void RefuseAge(int code, Action again)
    {
        switch (code)
        {
            case AgeCheckCode.TooYoungNow: ShowNetTip(Txt.TooYoung, ExitGame); break;
            case AgeCheckCode.NotConfirmed or AgeCheckCode.Interrupted: ShowNetTip(Txt.AskForIdentity, again); break;
            default: ShowNetTip(Txt.NoIdentity, ExitGame); break;
        }
    }

    protected void ExitGame()
    {
        HideNetTip();
        Game.Quit();
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Game.Curtain.Color);

    // The backdrop is built only when a dialog is shown; otherwise the title follows at once and builds its own.
    void ShowBackdrop()
    {
        if (hasBackdrop) return;
        hasBackdrop = true;
        Add(TitlePicture.EmptyStreet());
    }

    static class Txt
    {
        public const int Confirm = 67208;
        public const int AskForIdentity = 67204;
        public const int NoIdentity = 67205;
        public const int TooYoung = 67203;
    }
}
