using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

// The result of a solved level. It opens beside the board, so that the lit lanterns stay in view.
public sealed partial class PipeOutGame
{
    internal void ShowLevelResult()
    {
        var titleId = enterType == PipeOutType.Certificate ? Txt.LessonLearnt : SharedTxt.Solved;
        var result = new MiniGameResultPanel(isWon: true, "lantern", Game.Text(titleId), isBesideBoard: true)
        {
            PlaysEffects = false,
        };
        result.Add(CreateMainReward?.Invoke()?.AlignSelf(Alignment.Center));
        var rewardChips = new Column(Gap.Tight) { AlignChildren = Alignment.Center };
        ShowReward(rewardChips);
        if (enterType == PipeOutType.Work) AddShiftReward(result);
        else result.Add(rewardChips);

        // The college ends a finished course in its Won callback.
        var isLastLesson = enterType == PipeOutType.Certificate && Game.PlayerData.cer == null;
        if (isLastLesson) AddCertificateChoice(result);
        else if (enterType == PipeOutType.Work && ShiftLevelsLeft == 0) AddEndShiftChoice(result, ButtonKind.Main);
        else if (enterType is PipeOutType.Certificate or PipeOutType.Work) AddNextAndLeaveChoices(result);
        else AddClaimAndClipChoices(result, rewardChips);
        ShowResult(result);
    }

    void ShowReward(Column chips)
    {
        chips.Clear();
        chips.Add(new Chip($"{Game.Text(SharedTxt.Diamonds)} +{addDiamond * num}", Theme.Gem, "gem"));
        chips.Add(new Chip($"{Game.Text(SharedTxt.TalentPoints)} +{addTalent * num}", Theme.Good, "star"));
    }

    void AddCertificateChoice(MiniGameResultPanel result) => result.AddChoice(new Button(Game.Text(Txt.CollectCertificate))
    {
        Name = "lesson.end",
        Icon = "diploma",
        Pressed = Close,
    });

    /// <summary>Shows what the level adds to the shift, and whether there is time for another.</summary>
    void AddShiftReward(MiniGameResultPanel result)
    {
        var chips = ShiftRewardChips.Of(Game, ShiftGame.Pipes);
        result.Add(new Column(Gap.Tight).WithChildren(chips).AlignChildren(Alignment.Center));
        var left = ShiftLevelsLeft;
        var note = left > 0 ? string.Format(Game.Text(MiniGamesTxt.LevelsLeftInShift), left) : Game.Text(MiniGamesTxt.NoTimeForLevel);
        result.AddNote(note);
    }

    void AddNextAndLeaveChoices(MiniGameResultPanel result)
    {
        result.AddChoice(new Button(Game.Text(MiniGamesTxt.NextLevel)) { Pressed = PlayNext });
        AddEndShiftChoice(result, ButtonKind.Secondary);
    }

    void AddEndShiftChoice(MiniGameResultPanel result, ButtonKind kind) =>
        result.AddChoice(new Button(Game.Text(LeaveTextIds.Button)) { Kind = kind, Pressed = Close });

    void PlayNext()
    {
        if (MayPlayNext?.Invoke() == false) Close();
        else InitGame(enterType);
    }

    void AddClaimAndClipChoices(MiniGameResultPanel result, Column rewardChips)
    {
        Button? clipButton = null;
        var reward = string.Format(Game.Text(Txt.ClipReward), PipeOutRules.ClipMultiplier);
        clipButton = ClipButton.Create(Game, reward, WatchClip, ClipReward.LevelReward);
        result.AddChoice(new Button(Game.Text(SharedTxt.Claim)) { Pressed = Close });
        result.AddChoice(clipButton, closes: false);

        void WatchClip() => Game.ZumoVideo.LoadRewardAd(ClipReward.LevelReward, () =>
        {
            Rules.PayClipBonus(Reward, timesPaid: num);
            num = PipeOutRules.ClipMultiplier;
            ShowReward(rewardChips);
            clipButton!.Visible = false;
        });
    }
}
