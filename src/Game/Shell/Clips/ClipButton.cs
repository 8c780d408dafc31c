namespace LanternStreet.Game.Shell.Clips;

/// <summary>
/// Creates the buttons that start a sponsor's clip. Each says what it gives and, if new clips are rare, how many are left. Without any
/// it says when the next one comes, and cannot be pressed. It is small, and never the main button of its group. Put it where the player has not just clicked.
/// </summary>
public static class ClipButton
{
    public const string NodeName = "clip";

    /// <summary>Longer than for other buttons, because a clip that starts by mistake takes 15 seconds.</summary>
    const double SettleSeconds = 1;

    /// <param name="gain">What the clip gives, in a few words of the current language: "+5", "try again".</param>
    /// <param name="pressed">Starts the clip, with <see cref="ZumoVideo.LoadRewardAd"/>.</param>
    /// <param name="reward">What the clip is shown for.</param>
    /// <param name="isExtra">Whether the clip only adds to what the player gets anyway. Without a clip the button is then hidden.</param>
    public static Button Create(GameStage game, string gain, Action pressed, ClipReward reward, bool isExtra = false)
    {
        var isLeft = game.DataManager.SponsorClips.IsLeft(reward);
        return new Button(isLeft ? Caption(game, gain, reward) : NoneLeftText(game, reward), small: true)
        {
            Name = NodeName,
            Visible = isLeft || !isExtra,
            Icon = "film",
            Kind = isLeft ? ButtonKind.Secondary : ButtonKind.Locked,
            SettleSeconds = SettleSeconds,
            Pressed = pressed,
        }.AlignSelf(Alignment.Center);
    }

    /// <summary>
    /// Locks a button whose clip has been used in another place since. It keeps its place, so that nothing moves under the pointer.
    /// </summary>
    public static void LockIfNoneLeft(GameStage game, Button button, ClipReward reward)
    {
        if (game.DataManager.SponsorClips.IsLeft(reward)) return;
        button.Text = NoneLeftText(game, reward);
        button.Kind = ButtonKind.Locked;
    }

    /// <summary>A caption such as "Watch a clip: +5 (1 left this week)".</summary>
    static string Caption(GameStage game, string gain, ClipReward reward)
    {
        var text = game.DataManager.SponsorClips.SupplyOf(reward) switch
        {
            ClipSupply.EachWeek => Txt.WatchOneOfWeek,
            ClipSupply.EachSeason => Txt.WatchOneOfSeason,
            _ => Txt.WatchClip,
        };
        return string.Format(game.Text(text), gain);
    }

    /// <summary>Says when the next clip for a reward comes.</summary>
    public static string NoneLeftText(GameStage game, ClipReward reward) =>
        game.Text(game.DataManager.SponsorClips.SupplyOf(reward) == ClipSupply.EachSeason ? Txt.NextSeason : Txt.NextWeek);

    /// <summary>Says that a clip multiplies what the player has just been paid: "reward ×3".</summary>
    public static string RewardTimes(GameStage game, int times) => string.Format(game.Text(Txt.RewardTimes), times);

    static class Txt
    {
        public const int WatchClip = 780000;
        public const int RewardTimes = 780003;
        public const int WatchOneOfWeek = 780004;
        public const int NextWeek = 780005;
        public const int NextSeason = 780006;
        public const int WatchOneOfSeason = 784100;
    }
}
