using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Game.Start.Channels;

/// <summary>Start-up on the VORNIK channel, the default: consent, login, then the age check for the account.</summary>
public sealed class VORNIK_SDKInit(GameStage game) : StartScreen(game)
{
    const int LoginCancelled = 80081;

    /// <summary>Seconds that the platform needs before it can report the current account.</summary>
    const float WaitTime = .2f;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (!Game.HasConsent()) ShowPrivacyPanel(ReadyToInitSDK);
        else ReadyToInitSDK();
    }

    void ReadyToInitSDK()
    {
        Game.StoreConsent();
        HidePrivacyPanel();
        Platforms.Publisher.Initialise(Client_ID, Game.Settings.GetString("Client_Token"));
        After(WaitTime, checkLogin);
    }

    void checkLogin()
    {
        HideNetTip();
        Platforms.Publisher.GetCurrentAccount(account =>
        {
            if (account == null) LoginLogic();
            else AntiLogic(account);
        });
    }

    void LoginLogic()
    {
        HideNetTip();
        Platforms.Publisher.Login(AntiLogic, (code, message) =>
        {
            if (code == LoginCancelled) ShowNetTip(Txt.PleaseLogIn, LoginLogic);
            else ShowNetTip(string.Format(Game.Text(Txt.LoginError), code, message), ExitGame);
        });
    }

    void AntiLogic(string objectId)
    {
        HideNetTip();
        Platforms.AgeCheck.Initialise(Client_ID, usesLogin: true, (code, _) => OnAgeChecked(code, objectId));
        if (objectId == "") ShowNetTip(Txt.UnknownAccount, checkLogin);
        else Platforms.AgeCheck.Start(objectId);
    }

    void OnAgeChecked(int code, string objectId)
    {
        switch (code)
        {
            case AgeCheckCode.Passed:
                Platforms.Analytics.SetUser(objectId);
                Game.LoadScene(SceneName.Title);
                break;
            case AgeCheckCode.LoggedOut:
                ShowNetTip(Txt.LoggedOut, checkLogin);
                break;
            default:
                RefuseAge(code, again: () => AntiLogic(objectId));
                break;
        }
    }

    static class Txt
    {
        public const int PleaseLogIn = 67200;
        public const int UnknownAccount = 67201;
        public const int LoggedOut = 67202;
        public const int LoginError = 715000;
    }
}
