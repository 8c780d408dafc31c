namespace LanternStreet.Game.Start.Channels;

/// <summary>The start in the game box, whose login checks the age by itself.</summary>
public sealed class QUESSA_SDKInit(GameStage game) : StartScreen(game)
{
    const string Privacy = nameof(Privacy);
    const int Cancelled = 67206;
    const int Failed = 67207;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (Game.Settings.GetInt(Privacy) <= 0) ShowPrivacyPanel(ReadyToInitSDK);
        else ReadyToInitSDK();
    }

    // The consent stays behind the platform's own screens until the title takes their place.
    void ReadyToInitSDK()
    {
        if (Game.Settings.GetInt(Privacy) <= 0) Game.Settings.Set(Privacy, 1);
        Platforms.GameBox.Login(Game.Settings.GetString("GameBoxId"), user =>
        {
            if (user != null) Game.LoadScene(SceneName.Title);
        }, (code, _) => ShowNetTip(code is 2003 or 2005 ? Cancelled : Failed, ExitGame));
    }
}
