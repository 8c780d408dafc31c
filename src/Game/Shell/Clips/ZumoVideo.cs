using System.Text.Json;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>Shows rewarded advertising clips: the player gets the reward after watching one to its end.</summary>
public sealed class ZumoVideo(GameStage game)
{
    /// <summary>The names that give a reward. With any other name the clip is shown without one.</summary>
    static readonly HashSet<string> RewardNames =
    [
        "AD_Diamond10", "AD_Relive", "AD_Phone", "AD_Sign", "AD_ExamAgain", "AD_JobTestAgain", "AD_NumGame", "AD_GameMark",
        "AD_HaltTime", "AD_PolyPuzzleTip", "AD_SudokuTip", "AD_PipeOutTip", "AD_DiamondReward", "AD_Match3Continue",
        "AD_Match3Buy", "AD_WritingSettle", "AD_MiniGame", "AD_Boxing", "AD_StallNoDell", "AD_WorkSettle", "AD_TaskReward",
        "AD_InvestSell", "AD_CompanyInvestSell", "AD_PopStar_Refresh", "AD_PopStar_Bomb", "AD_PopStar_CleanAColumn",
        "AD_PopStar_Change", "AD_RichCard", "AD_HouseTicket", "AD_Shop", "AD_Quest", "AD_Sokoban", "AD_BallGameHeart",
        "AD_OneLineTip", "AD_BlockOutTip", "AD_Diamonds", "AD_MulticolorCandy", "AD_Marmalade", "AD_ExplodeArea", "AD_Bomb",
        "AD_Money2000", "AD_ExtraMoves", "AD_Stripes",
    ];

    /// <summary>The duration of every clip.</summary>
    public const int Seconds = 15;

    const double TipSeconds = 1.5;

    ClipPlayer? playing;

    SponsorClipRules Clips => game.DataManager.SponsorClips;

    /// <summary>
    /// Shows a clip and calls the reward once if it is watched to its end, or was seen before. Says so if no clip is left, and does
    /// nothing while another one is playing.
    /// </summary>
    /// <param name="name">The name of the reward, such as "AD_Diamond10".</param>
    /// <param name="reward">Gives the reward to the player.</param>
    public void LoadRewardAd(string name, Action reward)
    {
        if (playing != null) return;
        if (!Clips.IsLeft(name))
        {
            game.GlobalTip.showTips(ClipButton.NoneLeftText(game, name), TipSeconds);
            return;
        }

        var clips = ClipScript.AllPaths.ToDictionary(path => Path.GetFileNameWithoutExtension(path));
        var clip = Clips.Choose([.. clips.Keys]);
        try
        {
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
            if (!isRewarded || !RewardNames.Contains(name)) return;
            Clips.Watch(clip, name);
            reward();
        });
    }

    static class Txt
    {
        public const int CannotPlay = 780002;
    }
}
