using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Career.Work;

/// <summary>A dialogue at the workplace in which only the boss speaks: a dismissal, or one part of a story.</summary>
sealed class workDialogue
{
    readonly GameStage game;
    readonly Employer employer;
    readonly PersonView boss;
    readonly SceneTalk talk;
    StoryDialogue? storyDialogue;

    /// <summary>Called after the last line.</summary>
    public required Action endDiaAction { get; init; }

    public workDialogue(GameStage game, PersonView boss)
    {
        this.game = game;
        this.boss = boss;
        employer = Employer.OfPlayer(game);
        talk = new SceneTalk(null, "", boss) { NextRequested = ClickDia };
    }

    /// <summary>
    /// Tells the dismissal or the story that is due, and then calls <paramref name="onEnded"/>. Does nothing if neither is due.
    /// </summary>
    public static void StartIfDue(GameStage game, PersonView boss, Action onEnded)
    {
        var life = game.DataManager;
        if (life.Work.IsDismissed)
        {
            new workDialogue(game, boss) { endDiaAction = QuiteWork }.show(game.Text(Txt.Dismissed));
            return;
        }
        if (life.WorkStories.NextDue() is not { } story) return;
        TellPart(life.WorkStories.FirstPartOf(story));

        // Ends the job after the dismissal was read.
        void QuiteWork()
        {
            life.Career.LeaveJob();
            onEnded();
        }

        void TellPart(StoryEvent? part)
        {
            if (part == null) onEnded();
            else new workDialogue(game, boss) { endDiaAction = () => EndPart(part) }.showDialogue(part.dialogueId);
        }

        void EndPart(StoryEvent part)
        {
            if (life.WorkStories.EndPart(story, part) is var (text, icon))
                new GetRewardPanel(game).ShowPicture(showTip: true, text, ItemPicture.PathOfReward(icon));
            TellPart(life.WorkStories.PartAfter(part));
        }
    }

    /// <summary>Opens the dialogue box with a line.</summary>
    void show(string text)
    {
        game.Popups.Open(talk, darkness: 0);
        ShowLine(text);
    }

    /// <summary>Opens the dialogue box with a chain of rows from the table StoryDialogue.</summary>
    void showDialogue(int startID)
    {
        storyDialogue = game.GameData.AllStoryDialogues.Find(startID);
        show(storyDialogue == null ? "" : game.DataManager.GetStoryDialogueContent(storyDialogue));
    }

    /// <summary>Shows the next line, or closes the dialogue after the last.</summary>
    void ClickDia()
    {
        storyDialogue = storyDialogue == null ? null : game.GameData.AllStoryDialogues.Find(storyDialogue.nextID);
        if (storyDialogue != null)
        {
            ShowLine(game.DataManager.GetStoryDialogueContent(storyDialogue));
            return;
        }
        game.Popups.Close(talk);
        endDiaAction();
    }

    void ShowLine(string text)
    {
        // A line without a speaker is narration.
        if (storyDialogue is { npcID: 0 }) talk.ShowNarration(text);
        else talk.ShowOtherLine(boss.Figure.Person, game.DataManager.GetContactNameById(employer.BossId), text);
    }

    static class Txt
    {
        public const int Dismissed = 15168;
    }
}
