namespace LanternStreet.Game.Shell.Clips;

/// <summary>Creates the buttons that start a sponsor's clip. Each says how long the clip lasts and what it gives.</summary>
public static class ClipButton
{
    /// <param name="reward">What the clip gives, in a few words of the current language: "+5", "try again".</param>
    /// <param name="pressed">Starts the clip, with <see cref="ZumoVideo.LoadRewardAd"/>.</param>
    public static Button Create(
        GameStage game, string reward, Action pressed, ButtonKind kind = ButtonKind.Good, bool small = false) =>
        new(Caption(game, reward), small) { Icon = "film", Kind = kind, Pressed = pressed };

    /// <summary>The caption alone, for a tooltip or a control that is no button: "Watch a 15 s clip: +5".</summary>
    public static string Caption(GameStage game, string reward) =>
        string.Format(game.Text(Txt.WatchClip), ZumoVideo.Seconds, reward);

    /// <summary>Says that a clip multiplies what the player has just been paid: "reward ×3".</summary>
    public static string RewardTimes(GameStage game, int times) => string.Format(game.Text(Txt.RewardTimes), times);

    static class Txt
    {
        public const int WatchClip = 780000;
        public const int RewardTimes = 780003;
    }
}
