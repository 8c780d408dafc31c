using LanternStreet.Game.Shell.Platform;

namespace LanternStreet.Game.Start.Channels;

/// <summary>Start-up on the DOLMAR channel: consent, then an age check by device id, without an account.</summary>
public sealed class DOLMAR_SDKInit(GameStage game) : StartScreen(game)
{
    const string PlayedGame = nameof(PlayedGame);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        CheckPrivacy();
    }

    void CheckPrivacy()
    {
        if (Game.Settings.GetInt(PlayedGame) == 0) ShowPrivacyPanel(InitZumoAndAntiLogic);
        else InitZumoAndAntiLogic();
    }

    void InitZumoAndAntiLogic()
    {
        Game.Settings.Set(PlayedGame, 1);
        HidePrivacyPanel();
        var settings = Game.Settings;
        Platforms.Advertising.Initialise(
            settings.GetString("AdvertisingId"), settings.GetString("UserActionSetId"), settings.GetString("UserActionKey"));
        AntiLogic();
    }

    void AntiLogic()
    {
        HideNetTip();
        Platforms.AgeCheck.Initialise(Client_ID, usesLogin: false, (code, _) =>
        {
            if (code == AgeCheckCode.Passed) ToTitle();
            else RefuseAge(code, again: AntiLogic);
        });
        Platforms.AgeCheck.Start(Platforms.DeviceId);
    }

    void ToTitle()
    {
        Platforms.Advertising.LogAction("START_APP");
        Game.LoadScene(SceneName.Title);
    }
}
