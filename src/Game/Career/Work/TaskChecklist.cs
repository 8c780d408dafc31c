using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.Career.Work;

/// <summary>A titled list of tasks with check marks. An open task has a button that leads to its building while the player
/// would get in.</summary>
sealed class TaskChecklist : Column
{
    const float MarkSize = 30;
    const float ButtonWidth = 140;
    const float HoursIconSize = 20;

    readonly GameStage game;
    readonly Action<int>? goToPlace;

    /// <param name="game">The stage.</param>
    /// <param name="titleId">The text of the heading.</param>
    /// <param name="goToPlace">Called with the building of a task. Without it, tasks have no buttons.</param>
    public TaskChecklist(GameStage game, int titleId, Action<int>? goToPlace) : base(Gap.Tiny)
    {
        this.game = game;
        this.goToPlace = goToPlace;
        Add(new Label(game.Text(titleId), TextStyle.Note.Strong, Theme.Soft));
    }

    /// <param name="name">The description of the task.</param>
    /// <param name="isDone">Whether it gets a check mark.</param>
    /// <param name="detail">The text at the right, such as the progress.</param>
    /// <param name="placeId">The building where the task is done, or 0.</param>
    /// <param name="setGoal">Lets the building offer first what the task asks for. Called before the player sets out.</param>
    /// <param name="shortcut">A button that does the task here, in the place of the one that leads to the building.</param>
    public void AddTask(string name, bool isDone, string detail, int placeId = 0, Action? setGoal = null, Element? shortcut = null)
    {
        var leadsToPlace = goToPlace != null && !isDone && placeId != 0 && shortcut == null;
        var isOpen = leadsToPlace && game.DataManager.Trips.WouldGetIn(placeId);
        Add(new Row(Gap.Inner)
        {
            new IconTile(isDone ? "check" : "list", MarkSize, isDone ? Theme.Good : Theme.Soft, round: true),
            new Label(name, TextStyle.Body).Grow(),
            new Label(detail, TextStyle.Body.Strong, isDone ? Theme.Good : Theme.Soft) { CanShrink = false },
            isOpen ? new FareView(game, placeId) : leadsToPlace ? HoursOf(placeId) : null,
            goToPlace == null ? null : shortcut ?? ButtonCell(isOpen ? placeId : 0, setGoal),
        });
    }

    Row HoursOf(int placeId) => new(Gap.Tiny)
    {
        new Icon("clock", HoursIconSize, Theme.Soft),
        new Label(OpeningHoursText.Format(game, game.GameData.AllSences.Find(placeId)!), TextStyle.Note.Strong, Theme.Soft),
    };

    /// <summary>The cell keeps its size without a button, so that all rows line up.</summary>
    Row ButtonCell(int placeId, Action? setGoal) =>
        new Row { placeId == 0 ? null : ShowPlaceButton(placeId, setGoal).Grow() }.FixedWidth(ButtonWidth).FixedHeight(Pressable.MinTargetSize);

    Button ShowPlaceButton(int placeId, Action? setGoal) => new(game.Text(Txt.ShowPlace), small: true)
    {
        Name = $"task.place.{placeId}",
        Kind = ButtonKind.Secondary,
        IsCostly = true,
        Pressed = () =>
        {
            setGoal?.Invoke();
            goToPlace!(placeId);
        },
    };

    static class Txt
    {
        public const int ShowPlace = 730020;
    }
}
