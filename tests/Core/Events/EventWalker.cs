namespace LanternStreet.Tests.Core.Events;

/// <summary>Takes the branches of the event tables without a screen, and finds the rows that nothing leads to.</summary>
static class EventWalker
{
    const int MaxLinesOfWalk = 2000;

    /// <summary>The rows of CommentDialogue below this id belong to the first day and to flirts.</summary>
    const int FirstStorylineLine = 100_000;

    /// <summary>The steps and lines that no event shows.</summary>
    public static IEnumerable<string> UnreachableRows(GameData tables)
    {
        var steps = EventSteps.ReachableIn(tables).ToLookup(step => step.Kind, step => step.StepId);
        var main = tables.AllMainEvents.IntersectBy(steps[EventKind.Main], row => row.id).ToList();
        var storyIds = steps[EventKind.Story].Concat(steps[EventKind.Work]);
        var story = tables.AllStoryEvents.IntersectBy(storyIds, row => row.id).ToList();
        var company = tables.AllBaseEvents.IntersectBy(steps[EventKind.Company], row => row.id).ToList();
        var staff = tables.AllGCEvent.IntersectBy(steps[EventKind.Staff], row => row.id).ToList();
        var staffLines = staff.SelectMany(row => Linked(row.dialogueId, id => tables.AllGCEventDialogues.Find(id)?.nextID));
        var storyLines = story.SelectMany(row => Linked(row.dialogueId, id => tables.AllStoryDialogues.Find(id)?.nextID));
        var companyLines = company.SelectMany(row => Linked(row.dialogId, id => tables.AllBaseEventDialogs.Find(id)?.nextID));
        var flirtLines = tables.AllNpcActives.SelectMany(row => row.teaseDialogueId).SelectMany(RomanceRules.ParseFlirt);
        var courtshipLines = tables.AllCourtships.SelectMany(row => row.opening.Concat(row.closing).Concat(row.vows));
        var mainLines = main.SelectMany(row => row.dialogueId).Concat(Enumerable.Range(0, FirstStorylineLine))
            .Concat(flirtLines).Concat(courtshipLines);
        return
        [
            .. RowsExcept(tables.AllMainEvents, main.Select(row => row.id)),
            .. RowsExcept(tables.AllStoryEvents, story.Select(row => row.id)),
            .. RowsExcept(tables.AllBaseEvents, company.Select(row => row.id)),
            .. RowsExcept(tables.AllGCEvent, staff.Select(row => row.id)),
            .. RowsExcept(tables.AllGCEventDialogues, staffLines),
            .. RowsExcept(tables.AllCommentDialogues, mainLines.Concat(tables.AllCommentDialogues.SelectMany(row => row.alternatives))),
            .. RowsExcept(tables.AllStoryDialogues, storyLines.Concat(tables.AllStoryDialogues.SelectMany(row => row.alternatives))),
            .. RowsExcept(tables.AllBaseEventDialogs, companyLines
                .Concat(tables.AllBaseEventDialogs.SelectMany(row => row.alternatives.Append(row.secondAssistantLine)))),
        ];
    }

    public static int BranchCountOf(EventPrompt? prompt) => prompt switch
    {
        AnswerPrompt answers => answers.TextIds.Count,
        GamePrompt or BillPrompt => 2,
        _ => 1,
    };

    /// <summary>
    /// Plays from a step to the end of its event and returns what is wrong. It takes the given branch at the first step, and
    /// afterwards the branch that it has taken least often, so that it goes through loops and leaves them.
    /// </summary>
    /// <param name="life">The life to play in.</param>
    /// <param name="start">The step to begin at.</param>
    /// <param name="firstBranch">The branch of that step. If it is refused, another one is taken.</param>
    /// <param name="beforeLine">Called before the player leaves a line.</param>
    public static List<string> Walk(DataManager life, EventStart start, int firstBranch, Action<EventPage>? beforeLine = null)
    {
        var events = life.Events;
        var problems = events.Start(start).Faults;
        var timesTaken = new Dictionary<(int Step, int Branch), int> { [(start.StepId, firstBranch)] = -1 };
        var paidLines = new HashSet<(int Step, int Line)>();
        for (var lines = 0; events.CurrentPage is { } page && problems.Count == 0; lines++)
        {
            if (lines == MaxLinesOfWalk) return [$"It does not end. It is at step {page.Step.Id}."];
            if (page.Line.Text == "" || page.Line.Text.Contains("XXX"))
                problems.Add($"Line {page.Line.Id} has no complete text.");
            if (page.Line is { Speaker: LineSpeaker.Other, ContactId: <= 0, StaffId: 0 } && page.Kind != EventKind.Company)
                problems.Add($"Line {page.Line.Id} has no speaker.");
            beforeLine?.Invoke(page);

            var branch = Enumerable.Range(0, BranchCountOf(page.Prompt))
                .Where(answer => events.RefusalOfAnswer(answer) == null)
                .MinBy(answer => timesTaken.GetValueOrDefault((page.Step.Id, answer)));
            if (page.IsLastOfStep)
                timesTaken[(page.Step.Id, branch)] = Math.Max(timesTaken.GetValueOrDefault((page.Step.Id, branch)), 0) + 1;
            var report = events.Proceed(branch);
            problems.AddRange(report.Faults);
            var pays = report.Gifts.Count > 0 || report.Change != default || (page.Kind == EventKind.Story && report.Tips.Count > 0);
            if (pays && !paidLines.Add((page.Step.Id, page.LineIndex))) problems.Add($"Step {page.Step.Id} pays twice.");
        }
        return problems;
    }

    static HashSet<int> Linked(int firstId, Func<int, int?> nextOf)
    {
        HashSet<int> ids = [];
        for (var id = firstId; id != 0 && ids.Add(id);) id = nextOf(id) ?? 0;
        return ids;
    }

    static IEnumerable<string> RowsExcept(ITable table, IEnumerable<int> usedIds) =>
        table.Rows.ExceptBy(usedIds, row => row.Id).Select(row => row.Fault($"Nothing leads to row {row.Id}.").ToString());
}
