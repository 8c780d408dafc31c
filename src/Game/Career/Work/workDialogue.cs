using LanternStreet.Game.Career.Market;

namespace LanternStreet.Game.Career.Work;

/// <summary>What the boss has to say before a shift: a dismissal, or a story.</summary>
static class workDialogue
{
    /// <summary>
    /// Tells the dismissal or the story that is due, if any, and then calls <paramref name="onEnded"/>. Another story follows at once
    /// only if it cannot wait for the next visit.
    /// </summary>
    public static void StartIfDue(GameStage game, PersonView boss, Action onEnded)
    {
        var life = game.DataManager;
        if (life.Work.IsDismissed) Dismiss(game, boss, onEnded);
        else if (life.Events.FindDue(EventKind.Work) is { } story) game.Events.Start(story, GoOn);
        else onEnded();

        void GoOn()
        {
            if (life.WorkStories.IsNextUrgent) StartIfDue(game, boss, onEnded);
            else onEnded();
        }
    }

    static void Dismiss(GameStage game, PersonView boss, Action onEnded)
    {
        var talk = game.Popups.Open(new SceneTalk(null, "", boss), darkness: 0);
        talk.NextRequested = QuiteWork;
        var bossName = game.DataManager.GetContactNameById(Employer.OfPlayer(game).BossId);
        talk.ShowOtherLine(boss.Figure.Person, bossName, game.Text(Txt.Dismissed));

        // Ends the job after the dismissal was read.
        void QuiteWork()
        {
            game.Popups.Close(talk);
            game.DataManager.Career.LeaveJob();
            onEnded();
        }
    }

    static class Txt
    {
        public const int Dismissed = 15168;
    }
}
