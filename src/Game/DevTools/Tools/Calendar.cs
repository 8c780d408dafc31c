/*
 * Draws one month as a grid of day cards, with buttons that step by a month or a year and a line
 * of lunar names for the chosen day. The state is month and selectedDay: a press on a button or a
 * card changes them and then calls UpdateView, which throws the whole view away and builds it
 * anew. A change of either field shows only after that call.
 */
using System.Globalization;
using LanternStreet.Core.DevTools;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>A month of the real calendar, beginning with the game's date, and a line with its traditional Chinese names.</summary>
sealed class Calendar : Column
{
    const int DaysPerWeek = 7;
    const int WeeksShown = 6;
    const int MonthsPerYear = 12;
    const float CellHeight = 50;

    readonly GameStage game;
    /// <summary>
    /// The game's date as one number, to compare with CalendarDay.Date: year 2020, month 3, day 5
    /// gives 20200305. It is read once, when the calendar is built.
    /// </summary>
    readonly int today;
    CalendarMonth month;
    int selectedDay;

    public Calendar(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        var player = game.PlayerData;
        today = player.year * 10_000 + player.month * 100 + player.day;
        month = new CalendarMonth(player.year, player.month);
        selectedDay = player.day;
        UpdateView();
    }

    void UpdateView()
    {
        Clear();
        Add(new Row(Gap.Tight)
        {
            StepButton("left", -MonthsPerYear),
            new Label(month.Year.ToString(CultureInfo.InvariantCulture), TextStyle.Head).Centered().Grow(),
            StepButton("right", MonthsPerYear),
            StepButton("left", -1),
            new Label(month.Month.ToString(CultureInfo.InvariantCulture), TextStyle.Head).Centered().Grow(),
            StepButton("right", 1),
        });
        // Filled up to 42 cells, so that the grid has six rows in a short month too. Six are
        // enough: 31 days after 6 empty cells take 37.
        var grid = AddChild(new Grid(DaysPerWeek, Gap.Tiny));
        for (var i = 0; i < month.FirstWeekday; i++) grid.Add(EmptyCell());
        foreach (var day in month.Days) grid.Add(CellOf(day));
        while (grid.Children.Count < DaysPerWeek * WeeksShown) grid.Add(EmptyCell());
        Add(new Label($"{month.GetLunarYear()}  {month.GetLunarMonth()}  {CalendarMonth.GetLunarDay(selectedDay)}", TextStyle.Lead).Centered());
    }

    IconButton StepButton(string icon, int months) => new(icon, () =>
    {
        month = month.Step(months);
        // A shorter month pulls the day back, or no card would be selected: 31 becomes 30 in a
        // month of 30 days, and stays 30 on the way back.
        selectedDay = Math.Min(selectedDay, month.Days.Count());
        UpdateView();
    });

    Card CellOf(CalendarDay day)
    {
        var color = day.IsHoliday ? Theme.Main : Theme.Text;
        return new Card
        {
            Pressed = () =>
            {
                selectedDay = day.Number;
                UpdateView();
            },
            IsSelected = day.Number == selectedDay,
            Padding = 0,
            Surface = day.Date == today ? Surfaces.CardOf(Theme.Gold) : Surfaces.Card,
        }.WithChildren(new Label($"{day.Number}", TextStyle.Body.Strong, color).Centered()).FixedHeight(CellHeight);
    }

    static Column EmptyCell() => new Column().FixedHeight(CellHeight);
}
