namespace LanternStreet.Game.Shell.Clips;

/// <summary>
/// Creates the buttons that start a sponsor's clip. Each says what it gives, and is hidden while no clip is left. It is small, and never
/// the main button of its group. Put it where the player has not just clicked.
/// </summary>
public static class ClipButton
{
    public const string NodeName = "clip";

    /// <summary>Longer than for other buttons, because a clip that starts by mistake takes 15 seconds.</summary>
    const double SettleSeconds = 1;

    /// <param name="gain">What the clip gives, in a few words of the current language: "+5", "try again".</param>
    /// <param name="pressed">Starts the clip, with <see cref="ZumoVideo.LoadRewardAd"/>.</param>
    /// <param name="reward">What the clip is shown for.</param>
    public static Button Create(GameStage game, string gain, Action pressed, ClipReward reward)
    {
        var clips = game.DataManager.SponsorClips;
        var caption = clips.SupplyOf(reward) switch
        {
            ClipSupply.EachWeek => Txt.WatchClipOfWeek,
            ClipSupply.EachSeason => Txt.WatchClipOfSeason,
            _ => Txt.WatchClip,
        };
        return new Button(string.Format(game.Text(caption), gain), small: true)
        {
            Name = NodeName,
            Visible = clips.IsLeft(reward),
            Icon = "film",
            Kind = ButtonKind.Secondary,
            SettleSeconds = SettleSeconds,
            IsCostly = true,
            Pressed = pressed,
        }.AlignSelf(Alignment.Center);
    }

    /// <summary>Says that a clip multiplies what the player has just been paid: "reward ×3".</summary>
    public static string RewardTimes(GameStage game, int times) => string.Format(game.Text(Txt.RewardTimes), times);

    static class Txt
    {
        public const int WatchClip = 780000;
        public const int RewardTimes = 780003;
        public const int WatchClipOfWeek = 780004;
        public const int WatchClipOfSeason = 784100;
    }
}
