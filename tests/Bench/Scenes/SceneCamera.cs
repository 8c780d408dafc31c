/*
 * Runs a step of an event in a real game without a player and yields a picture for each distinct
 * look. CreateGame prepares a life that fits the kind of event, then Photograph opens the event
 * screen, waits until it expects input, finishes the line and presses Enter to reach the next
 * page. The sequence is lazy: the game only moves on while the caller asks for the next moment. It
 * ends at a prompt, after the last page of the step, or when the events leave the step.
 */
using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.App;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Events;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Tests.Bench.Scenes;

/// <summary>One moment of an event.</summary>
/// <param name="Caption">The step and the line that is shown.</param>
/// <param name="Picture">What the screen shows.</param>
/// <param name="Problems">Who ends in the air.</param>
sealed record SceneMoment(string Caption, SKImage Picture, IReadOnlyList<string> Problems);

/// <summary>Plays one step of an event in a sample life, and photographs it whenever it looks different.</summary>
sealed class SceneCamera(GameData tables, SKSizeI pictureSize)
{
    const double SecondsToSettle = .3;
    const double SecondsUntilGift = .8;
    /// <summary>
    /// This limits the wait for a page that does not ask for input, so that the loop cannot hang.
    /// At .3 seconds a turn it allows about 20 turns.
    /// </summary>
    const double MaxSecondsOfWaiting = 6;

    /// <summary>The frames after which a background has been painted and has faded in.</summary>
    const int FramesOfFade = 8;

    public IEnumerable<SceneMoment> Photograph(EventStart start)
    {
        var game = CreateGame(start);
        var events = game.DataManager.Events;
        var report = events.Start(start);
        var screen = game.Popups.Open(new EventScreen(game));
        screen.Begin(report, announces: false);
        // Tuples compare by value even when boxed, so a page with the same look as an earlier one
        // is found here.
        var seen = new HashSet<object>();
        while (events.CurrentPage is { } page && page.Step.Id == start.StepId)
        {
            for (var seconds = 0.0; !screen.AwaitsInput && seconds < MaxSecondsOfWaiting; seconds += SecondsToSettle)
                game.Advance(SecondsToSettle);
            // The line is completed before the picture is taken and before Enter is pressed.
            FinishLine();
            // The text of the line is left out on purpose of the comparison: five lines by one
            // speaker in one place give one picture, with the first line as caption. Whether there
            // is a prompt does count.
            var looks = (page.Place, page.Picture, page.ContactId, page.StaffId, page.Presentation, page.Without, page.Prompt == null);
            if (seen.Add(looks)) yield return Take($"{start.Kind} {start.StepId}: {page.Line.Text}");
            // A prompt needs a choice, and none is made here, so the step ends with its picture.
            if (page.Prompt != null) yield break;

            game.KeyPressed(new KeyPress(Key.Enter));
            // The variable still holds the page from before the key press, so this asks whether
            // the page just left was the last.
            if (!page.IsLastOfStep) continue;
            game.Advance(SecondsUntilGift);
            // A popup on top other than the event screen is what the step brought up at its end,
            // and it gets a picture of its own.
            if (game.Popups.Top is { } gift && gift != screen) yield return Take($"{start.Kind} {start.StepId}, afterwards");
            yield break;
        }

        void FinishLine()
        {
            foreach (var talk in screen.Subtree().OfType<FullScreenTalk>()) talk.FinishLine();
        }

        SceneMoment Take(string caption)
        {
            // Both drawing and time are needed for the fade, so each turn does both. Eight turns
            // of .3 seconds pass 2.4 seconds of game time. These trial pictures are disposed at
            // once, while the final one goes to the caller.
            for (var i = 0; i < FramesOfFade; i++)
            {
                game.Screenshot(pictureSize).Dispose();
                game.Advance(SecondsToSettle);
            }
            return new SceneMoment(caption, game.Screenshot(pictureSize), FigureAudit.FindProblems(game));
        }
    }

    /// <summary>Creates a life at the place and the hour at which the event begins, with the company that it is about.</summary>
    GameStage CreateGame(EventStart start)
    {
        // The fixed seed and the stopped clock keep chance and real time from changing the
        // pictures between runs.
        var game = GameFactory.Create(tables.In(tables.GameLanguage), new Settings(), new StoppedClock(), seed: 1);
        game.SetLanguage(Language.English);
        var (player, life) = (game.PlayerData, game.DataManager);
        player.gameStatus = FirstDayStep.Over;
        player.seasonTip = int.MaxValue;
        player.myHouse.id = HouseId.BoxRoom;
        life.GetCerById(CertificateId.School);
        life.AddProp2(GoodsId.BrickPhone, 1);
        var trigger = tables.AllEventControls.Find(start.TriggerId);
        var place = PlaceId.Home;
        // Kinds without a case of their own begin at home.
        switch (start.Kind)
        {
            case EventKind.Company:
                // Company events have their triggers in a separate table. Without a row there, a
                // studio is set up and the place stays home.
                var companyTrigger = tables.AllBaseEventControls.Find(start.TriggerId);
                if (companyTrigger?.myCompanyType == (int)CompanyType.OnlineShop) SampleShop.Mature(game);
                else SampleStudio.New(game);
                place = companyTrigger?.senceID.FirstOrDefault() ?? place;
                break;
            case EventKind.Staff:
                SampleStudio.New(game);
                place = PlaceId.GameCompany;
                break;
            case EventKind.Work:
                var line = trigger!.triggerType == StoryTrigger.JobAward ? tables.AllJobAwards.Find(trigger.para2)!.type : trigger.para1;
                life.Hiring.Employ(tables.AllJobs.First(job => line == 0 || job.jobType == line));
                break;
            case EventKind.Story when trigger != null:
                // The first listed place is used. A month of 0 or an empty list of days becomes 1,
                // so the date is always valid at its lower end.
                place = trigger.senceID[0];
                (player.month, player.day) = (Math.Max(trigger.month, 1), Math.Max(trigger.days.FirstOrDefault(), 1));
                break;
        }
        player.money = 50_000;
        // A missing trigger, an empty list of times or a first time of 0 gives 10 o'clock.
        player.hour = trigger?.time.FirstOrDefault() is > 0 and var hour ? hour : 10;
        // If the place has no row, the life stays where it is.
        life.senceNow = tables.AllSences.Find(place) ?? life.senceNow;
        return game;
    }
}
