namespace LanternStreet.Core.Events;

/// <summary>How the player has ended a step.</summary>
/// <param name="Branch">The index of the answer, or the result of the game. 0 for a step without a prompt.</param>
/// <param name="Amount">The amount that the player has chosen for an offer.</param>
public readonly record struct StepResult(int Branch, int Amount = 0);

/// <summary>Thrown when a row of an event table cannot be played. The <see cref="EventPlayer"/> catches it.</summary>
sealed class BrokenEventException(string message) : Exception(message);

/// <summary>The rules of one <see cref="EventKind"/>: which event is due, what its rows say, and what they change.</summary>
public abstract class EventSource
{
    private protected const string CafePlace = "cafe";
    const int WeeksPerWording = 2;

    private protected EventSource(DataManager life) => Life = life;

    private protected DataManager Life { get; }
    private protected PlayerData Player => Life.PlayerData;
    private protected GameData Tables => Life.GameData;

    /// <summary>Reads a step and its lines from the tables. It changes nothing.</summary>
    /// <exception cref="BrokenEventException">A row is missing or invalid.</exception>
    internal abstract EventStep ReadStep(RunningEvent run);

    /// <summary>Called once before the first step.</summary>
    internal virtual void Begin(RunningEvent run) { }

    /// <summary>Called before the first line of each step.</summary>
    internal virtual void EnterStep(RunningEvent run) { }

    /// <summary>Called when a line is shown for the first time.</summary>
    internal virtual void EnterLine(EventPage page) { }

    /// <summary>Called when the player has read a line.</summary>
    internal virtual void LeaveLine(EventPage page, EventReport report) { }

    /// <summary>Applies the effects of a step. Returns the id of the step that follows at once, or 0 to end the event.</summary>
    internal abstract int LeaveStep(RunningEvent run, EventStep step, StepResult result, EventReport report);

    /// <summary>Called instead of the remaining steps when a row is broken. The event must not become due again.</summary>
    internal virtual void Abort(RunningEvent run) { }

    private protected static T RequireRow<T>(Table<T> table, int id) where T : class, new() =>
        table.Find(id) ?? throw new BrokenEventException($"{((ITable)table).Name} has no row {id}.");

    /// <summary>The entry of a column of following steps for a branch.</summary>
    private protected static int RequireBranch(int[] nextIds, int branch) => branch >= 0 && branch < nextIds.Length
        ? nextIds[branch]
        : throw new BrokenEventException($"The row names no following step for the branch {branch}.");

    /// <summary>Reads the lines of a step that are linked by a column <c>nextID</c>.</summary>
    private protected static List<T> ReadLinkedLines<T>(Table<T> table, int firstId, Func<T, int> nextId) where T : class, new()
    {
        List<T> rows = [RequireRow(table, firstId)];
        while (nextId(rows[^1]) is not 0 and var id)
        {
            if (rows.Count >= table.Count) throw new BrokenEventException($"The lines from {firstId} on never end.");
            rows.Add(RequireRow(table, id));
        }
        return rows;
    }

    /// <summary>
    /// The row whose words and gestures a line has now: its own, or those of an alternative. They take turns every two weeks, so
    /// that a visit that comes again and again sounds new.
    /// </summary>
    private protected T PickWording<T>(Table<T> table, T row, int[] alternatives) where T : class, new()
    {
        var turn = Player.weeks / WeeksPerWording % (alternatives.Length + 1);
        return turn == 0 ? row : RequireRow(table, alternatives[turn - 1]);
    }

    /// <summary>Adds a column <c>changeDate</c> to the clock, if it has all five entries.</summary>
    private protected void ChangeDateByList(int[] change)
    {
        if (change is [var years, var months, var days, var hours, var minutes])
            Life.ChangeDate(years, months, days, hours, minutes);
    }

    /// <summary>Fills the placeholders of a line that names a <see cref="PlaceholderKind"/> other than 0.</summary>
    private protected string FillPlaceholders(int textReplaceID, string text) =>
        textReplaceID == 0 ? text : Life.ReplaceTextLogic(textReplaceID, text, 0);

    /// <summary>The prompt of a row of StoryEvent or BaseEvent.</summary>
    private protected EventPrompt? PromptOf(StepEnding ending, int[] optionIds, int conditionId) => ending switch
    {
        StepEnding.Answers when optionIds.Length == 0 => throw new BrokenEventException("The row has no answers."),
        StepEnding.Answers => new AnswerPrompt(optionIds),
        StepEnding.Condition when RequireRow(Tables.AllConditions, conditionId) is { type: ConditionType.MiniGame } game =>
            new GamePrompt(game),
        _ => null,
    };

    /// <summary>The branch of a row of StoryEvent or BaseEvent: the result of its condition, or else the player's.</summary>
    private protected int BranchOf(StepEnding ending, int conditionId, EventStep step, StepResult result) =>
        ending == StepEnding.Condition && step.Prompt == null
            ? Life.GetConditionResult(RequireRow(Tables.AllConditions, conditionId))
            : result.Branch;

    private protected EventGift GiftOf(int goodsId) =>
        new(Life.GetPropName(goodsId), RequireRow(Tables.AllGoods, goodsId).sprite);

    private protected static Presentation PresentationOf(StepMode mode) => mode switch
    {
        StepMode.FaceToFace or StepMode.CallsOut => Presentation.FaceToFace,
        StepMode.Phone => Presentation.Phone,
        StepMode.Narration or StepMode.Bankruptcy => Presentation.Narration,
        _ => throw new BrokenEventException($"There is no mode {(int)mode}."),
    };
}
