namespace LanternStreet.Game.Start.Channels;

/// <summary>Start-up on the QUESSA channel: consent, then a login that includes the age check.</summary>
public sealed class QUESSA_SDKInit(GameStage game) : StartScreen(game)
{
    static readonly int[] CancelCodes = [2003, 2005];

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (!Game.HasConsent()) ShowPrivacyPanel(ReadyToInitSDK);
        else ReadyToInitSDK();
    }

    // The consent panel stays open behind the platform's own screens until the title replaces it.
    void ReadyToInitSDK()
    {
        Game.StoreConsent();
        Platforms.GameBox.Login(Game.Settings.GetString("GameBoxId"), user =>
        {
            if (user != null) Game.LoadScene(SceneName.Title);
        }, (code, _) => ShowNetTip(CancelCodes.Contains(code) ? Txt.LoginCancelled : Txt.LoginFailed, ExitGame));
    }

    static class Txt
    {
        public const int LoginCancelled = 67206;
        public const int LoginFailed = 67207;
    }
}
