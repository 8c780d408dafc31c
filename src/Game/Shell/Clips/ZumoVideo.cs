using System.Text.Json;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>Shows rewarded advertising clips: the player gets the reward after watching one to its end.</summary>
public sealed class ZumoVideo(GameStage game)
{
    /// <summary>The duration of every clip.</summary>
    public const int Seconds = 15;

    const double TipSeconds = 1.5;

    ClipPlayer? playing;

    SponsorClipRules Clips => game.DataManager.SponsorClips;

    /// <summary>
    /// Shows a clip and calls <paramref name="rewarded"/> once if it is watched to its end, or was seen before. Says so if no clip is
    /// left, and does nothing while another one is playing.
    /// </summary>
    /// <param name="reward">What the clip is shown for.</param>
    /// <param name="rewarded">Gives the reward to the player.</param>
    public void LoadRewardAd(ClipReward reward, Action rewarded)
    {
        if (playing != null) return;
        if (!Clips.IsLeft(reward))
        {
            game.GlobalTip.showTips(game.Text(Txt.NoneLeft), TipSeconds);
            return;
        }

        var clips = ClipScript.AllPaths.ToDictionary(path => Path.GetFileNameWithoutExtension(path));
        string clip;
        try
        {
            if (clips.Count == 0) throw new FileNotFoundException("No clip was found.");
            clip = Clips.Choose([.. clips.Keys]);
            playing = new ClipPlayer(game, ClipScript.Load(clips[clip]), hasBeenSeen: Clips.HasSeen(clip));
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            game.GlobalTip.showTips(game.Text(Txt.CannotPlay), TipSeconds);
            ErrorOutput.WriteLine($"OnError {error.Message}");
            return;
        }

        game.Popups.Open(playing, closed: () =>
        {
            var isRewarded = playing.IsRewarded;
            playing = null;
            if (!isRewarded) return;
            Clips.Watch(clip, reward);
            rewarded();
        });
    }

    static class Txt
    {
        public const int CannotPlay = 780002;
        public const int NoneLeft = 780006;
    }
}
