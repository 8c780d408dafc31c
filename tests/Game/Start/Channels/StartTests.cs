using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Tests.Start.Channels;

public class StartTests
{
    const int Confirm = 67208;

    [Theory]
    [InlineData("VORNIK", "Privacy")]
    [InlineData("QUESSA", "Privacy")]
    [InlineData("DOLMAR", "PlayedGame")]
    public void Consent_is_asked_once_and_a_refusal_leaves_no_trace(string channel, string key)
    {
        var settings = new Settings();
        settings.Set("Channel", channel);

        var refusing = Start(settings, new ScriptedPlatform());
        refusing.PressButton(PrivacyPanel.Txt.Refuse, thenWait: 0);
        Assert.True(refusing.QuitRequested);
        Assert.False(settings.Has(key));

        var agreeing = Start(settings, new ScriptedPlatform());
        agreeing.PressButton(PrivacyPanel.Txt.Agree, thenWait: 0);
        agreeing.Advance(.3);
        Assert.True(settings.GetInt(key) > 0);
        Assert.True(IsTitle(agreeing));

        Assert.True(IsTitle(Start(settings, new ScriptedPlatform())));
    }

    // The platform's answers, the message shown, and whether its button retries (true) or quits.
    [Theory]
    [InlineData("VORNIK", "请登录账号后进入游戏", true, "account nobody", "login 80081")]
    [InlineData("VORNIK", "登录失败（错误7：no），点击“确认”退出游戏。", false, "account nobody", "login 7")]
    [InlineData("VORNIK", "无法认证，请重新登录！", true, "account ")]
    [InlineData("VORNIK", "已退出登录，请重新登录！", true, "age 1000")]
    [InlineData("VORNIK", "未成年玩家当前无法进行游戏！", false, "age 1030")]
    [InlineData("VORNIK", "请重新进行实名认证！", true, "age 1050")]
    [InlineData("VORNIK", "请重新进行实名认证！", true, "age 9002")]
    [InlineData("VORNIK", "实名认证失败，点击确认退出游戏！", false, "age 3")]
    [InlineData("DOLMAR", "实名认证失败，点击确认退出游戏！", false, "age 1000")]
    [InlineData("DOLMAR", "未成年玩家当前无法进行游戏！", false, "age 1030")]
    [InlineData("DOLMAR", "请重新进行实名认证！", true, "age 1050")]
    [InlineData("QUESSA", "取消登录，点击“确认”退出游戏。", false, "box 2003")]
    [InlineData("QUESSA", "取消登录，点击“确认”退出游戏。", false, "box 2005")]
    [InlineData("QUESSA", "登录失败，点击“确认”退出游戏。", false, "box 1")]
    public void Each_failure_shows_its_message_and_retries_or_quits(
        string channel, string message, bool leadsIn, params string[] answers)
    {
        var game = Start(Agreed(channel), new ScriptedPlatform(answers));
        Assert.False(IsTitle(game));
        Assert.Contains(game.Popups.Top!.Subtree().OfType<Label>(), label => label.Text == message);

        game.PressButton(Confirm, thenWait: 0);
        Assert.Equal((leadsIn, !leadsIn), (IsTitle(game), game.QuitRequested));
    }

    [Fact]
    public void A_game_box_login_without_a_user_does_not_reach_the_title() =>
        Assert.False(IsTitle(Start(Agreed("QUESSA"), new ScriptedPlatform("box nobody"))));

    [Fact]
    public void The_DOLMAR_channel_checks_the_device_and_reports_the_start()
    {
        var platform = new ScriptedPlatform();
        Start(Agreed("DOLMAR"), platform);
        Assert.Equal(["advertising", "age of machine 7", "START_APP"], platform.Diary);
    }

    [Theory]
    [InlineData("#Shop", """#Shop{"#RoleName":"Lin \"7\""}""")]
    [InlineData("#Exam", """#Exam{"#ExamMode":"1"}""")]
    [InlineData("#NoExam", """#NoExam{"#ExamMode":"0"}""")]
    public void Events_are_tracked_with_the_name_of_the_role(string name, string noted)
    {
        var platform = new ScriptedPlatform();
        var game = TestGame.Create(platforms: platform.All);
        game.PlayerData.name = "Lin \"7\"";
        game.DataManager.Shell.TrackEvent(name);
        Assert.Equal([noted], platform.Diary);
    }

    static Settings Agreed(string channel)
    {
        var settings = new Settings();
        settings.Set("Channel", channel);
        settings.Set("Privacy", 2);
        settings.Set("PlayedGame", 1);
        return settings;
    }

    static GameStage Start(Settings settings, ScriptedPlatform platform)
    {
        var game = TestGame.Create(settings, platforms: platform.All);
        game.ShowScene(() => StartScreen.ForChannel(game));
        game.Advance(.6);
        return game;
    }

    static bool IsTitle(GameStage game) => game.Screen.Children.Single() is TitleScreen;
}
