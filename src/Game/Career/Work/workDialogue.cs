using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Career.Work;

/// <summary>The boss talks to the role, who listens.</summary>
sealed class workDialogue
{
    const int Dismissed = 15168;

    readonly GameStage game;
    readonly Employer employer;
    readonly PersonView boss;
    readonly SceneTalk talk;
    StoryDialogue? storyDialogue;

    /// <summary>Called when there is nothing more to say.</summary>
    public required Action endDiaAction { get; init; }

    public workDialogue(GameStage game, PersonView boss)
    {
        this.game = game;
        this.boss = boss;
        employer = Employer.Of(game.PlayerData.job!.jobType);
        talk = new SceneTalk(null, "", boss) { NextRequested = ClickDia };
    }

    /// <summary>Whoever comes in hears what the boss has been waiting to say. Then the day can begin.</summary>
    public static void Begin(GameStage game, PersonView boss, Action done)
    {
        var life = game.DataManager;
        if (life.Work.IsDismissed)
        {
            new workDialogue(game, boss) { endDiaAction = QuiteWork }.show(game.Text(Dismissed));
            return;
        }
        if (life.WorkStories.Next() is not { } story) return;
        Tell(game.GameData.AllStoryEvents.Find(story.eventHeadID));

        void QuiteWork()
        {
            life.Career.LeaveJob();
            done();
        }

        void Tell(StoryEvent? part)
        {
            if (part == null) done();
            else new workDialogue(game, boss) { endDiaAction = () => End(part) }.showDialogue(part.dialogueId);
        }

        void End(StoryEvent part)
        {
            if (life.WorkStories.End(story, part) is var (text, icon)) new GetRewardPanel(game).ShowItem(true, text, icon);
            Tell(part.nextEventId is [> 0 and var next, ..] ? game.GameData.AllStoryEvents.Find(next) : null);
        }
    }

    /// <summary>A single message.</summary>
    void show(string str)
    {
        game.Popups.Open(talk, darkness: 0);
        Hear(str);
    }

    /// <summary>Line after line, from the first to the last.</summary>
    void showDialogue(int startID)
    {
        storyDialogue = game.GameData.AllStoryDialogues.Find(startID);
        show(storyDialogue == null ? "" : game.DataManager.GetStoryDialogueContent(storyDialogue));
    }

    void ClickDia()
    {
        storyDialogue = storyDialogue == null ? null : game.GameData.AllStoryDialogues.Find(storyDialogue.nextID);
        if (storyDialogue != null)
        {
            Hear(game.DataManager.GetStoryDialogueContent(storyDialogue));
            return;
        }
        game.Popups.Close(talk);
        endDiaAction();
    }

    void Hear(string words)
    {
        // What nobody says is seen on the wall.
        if (storyDialogue is { npcID: 0 }) talk.ShowNarration(words);
        else talk.ShowOtherLine(boss.Figure.Person, game.DataManager.GetContactNameById(employer.Boss), words);
    }
}
