using System.Text.Json;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>The sponsors' clips: whoever watches one to its end has earned what was promised for it.</summary>
public sealed class ZumoVideo(GameStage game)
{
    /// <summary>What a clip can be watched for. For anything else it is shown, and brings nothing.</summary>
    static readonly HashSet<string> Reasons =
    [
        "AD_Diamond10", "AD_Relive", "AD_Phone", "AD_Sign", "AD_ExamAgain", "AD_JobTestAgain", "AD_NumGame", "AD_GameMark",
        "AD_HaltTime", "AD_PolyPuzzleTip", "AD_SudokuTip", "AD_PipeOutTip", "AD_DiamondReward", "AD_Match3Continue",
        "AD_Match3Buy", "AD_WritingSettle", "AD_MiniGame", "AD_Boxing", "AD_StallNoDell", "AD_WorkSettle", "AD_TaskReward",
        "AD_InvestSell", "AD_CompanyInvestSell", "AD_PopStar_Refresh", "AD_PopStar_Bomb", "AD_PopStar_CleanAColumn",
        "AD_PopStar_Change", "AD_RichCard", "AD_HouseTicket", "AD_Shop", "AD_Quest", "AD_Sokoban", "AD_BallGameHeart",
        "AD_OneLineTip", "AD_BlockOutTip",
    ];

    /// <summary>How long every clip takes.</summary>
    public const int Seconds = 15;

    readonly Queue<string> programme = new();
    Theatre? playing;

    /// <summary>Runs before the reward of the next clip that is asked for, and only of that one.</summary>
    public Action? EndAction { get; set; }

    /// <summary>Runs instead, if that clip can't be shown.</summary>
    public Action? ErrorAction { get; set; }

    /// <summary>
    /// Shows a clip. The reward runs once, when it was watched to its end; somebody who leaves earlier gets nothing. While a clip
    /// is shown no other begins.
    /// </summary>
    /// <param name="name">What it is watched for, such as "AD_Diamond10".</param>
    /// <param name="amount">Is not looked at.</param>
    /// <param name="type">The slot in the programme. All of them show everything.</param>
    /// <param name="reward">Hands over what was promised.</param>
    public void LoadRewardAd(string name, int amount, int type, Action reward)
    {
        var end = EndAction;
        var error = ErrorAction;
        EndAction = null;
        ErrorAction = null;
        if (playing != null) return;
        try
        {
            playing = new Theatre(game, Commercial.Read(Next()));
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            error?.Invoke();
            game.GlobalTip.showTips($"OnError {fault.Message}", 1.5);
            return;
        }

        game.Popups.Open(playing, closed: () =>
        {
            var watched = playing.IsOver;
            playing = null;
            if (!watched) return;
            end?.Invoke();
            if (Reasons.Contains(name)) reward();
        });
    }

    /// <summary>Every commercial is shown once, in any order, before one is shown again.</summary>
    string Next()
    {
        if (programme.Count == 0)
        {
            var clips = Commercial.All.ToArray();
            game.Dice.Shuffle(clips);
            foreach (var clip in clips) programme.Enqueue(clip);
        }
        return programme.Dequeue();
    }
}
