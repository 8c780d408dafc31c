namespace LanternStreet.Tests.Interface;

public class ListTests
{
    readonly Stage stage = new(seed: 1);

    /// <summary>A thousand buttons; every seventh is three times as tall.</summary>
    ScrollList<int> CreateLongList()
    {
        var list = new ScrollList<int>([.. Enumerable.Range(0, 1000)],
            number => new Button(number.ToString()).FixedHeight(number % 7 == 0 ? 180 : 60), gap: 0);
        stage.Screen.Add(list.FixedHeight(600).FixedWidth(400));
        stage.Advance(.1);
        return list;
    }

    static string[] VisibleRows(ScrollList<int> list) =>
        [.. list.Children.Where(row => row.Y >= 0 && row.Y + row.Height <= list.Height).OrderBy(row => row.Y)
            .Select(row => ((Button)row).Text)];

    [Fact]
    public void A_long_list_creates_few_rows_and_scrolls_to_the_last()
    {
        var list = CreateLongList();
        Assert.Equal("0", VisibleRows(list)[0]);
        stage.KeyPressed(new KeyPress(Key.Tab));
        stage.KeyPressed(new KeyPress(Key.End));
        stage.Advance(3);
        Assert.Equal("999", VisibleRows(list)[^1]);
        Assert.Equal(list.MaxOffset, list.Offset);
        Assert.InRange(list.Children.Count, 3, 20);
    }

    [Fact]
    public void Rows_taller_than_estimated_do_not_make_visible_rows_jump()
    {
        var list = CreateLongList();
        list.ScrollTo(30_000, atOnce: true);
        stage.Advance(.1);
        AssertScrollsUpSmoothly(list);
    }

    [Fact]
    public void Rows_that_have_grown_out_of_view_do_not_make_visible_rows_jump()
    {
        var height = 60;
        var list = new ScrollList<int>([.. Enumerable.Range(0, 100)], number => new Button($"{number}").FixedHeight(height), gap: 0);
        stage.Screen.Add(list.FixedHeight(600).FixedWidth(400));
        for (var i = 0; i < 40; i++)
        {
            stage.WheelTurned(list.ToStage(new(10, 10)), -1);
            stage.Advance(.5);
        }

        height = 90;
        list.Items = [.. list.Items];
        stage.Advance(1);

        AssertScrollsUpSmoothly(list);
    }

    void AssertScrollsUpSmoothly(ScrollList<int> list)
    {
        for (var i = 0; i < 300; i++)
        {
            var before = list.Children.ToDictionary(row => row, row => row.Y);
            stage.WheelTurned(list.ToStage(new(10, 10)), .05f);
            stage.Advance(1 / 60.0);
            var steps = list.Children.Where(before.ContainsKey).Where(row => row.Y is > 0 and < 500)
                .Select(row => MathF.Round(row.Y - before[row], 1)).Distinct();
            Assert.All(steps, step => Assert.InRange(step, 0, 12));
        }
    }

    [Fact]
    public void Rows_in_view_stay_in_place_when_one_of_them_is_removed()
    {
        var list = CreateLongList();
        for (var i = 0; i < 30; i++)
        {
            stage.WheelTurned(list.ToStage(new(10, 10)), -1);
            stage.Advance(1);
        }
        var rows = VisibleRows(list);

        list.Items = [.. list.Items.Where(number => $"{number}" != rows[^1])];
        stage.Advance(1);

        Assert.Equal(rows[..^1], VisibleRows(list)[..(rows.Length - 1)]);
    }

    [Fact]
    public void A_list_that_is_longer_than_estimated_begins_at_its_top()
    {
        var list = new ScrollList<int>([.. Enumerable.Range(0, 5)], number => new Button(number.ToString()).FixedHeight(150), gap: 0);
        stage.Screen.Add(list.FixedHeight(600).FixedWidth(400));
        stage.Advance(2);
        Assert.True(list.MaxOffset > 0);
        Assert.Equal(0, list.Offset);
    }

    [Fact]
    public void A_row_that_gets_the_focus_as_soon_as_it_is_created_stays_in_view()
    {
        var rows = new Column();
        var list = new ScrollArea(rows).FixedHeight(300).FixedWidth(300);
        stage.Screen.Add(list);
        AddRows();
        list.ScrollTo(900, atOnce: true);

        rows.Clear();
        AddRows();
        stage.MoveFocus(rows.Children[10]);
        stage.Advance(2);

        Assert.Equal(900, list.Offset);

        void AddRows()
        {
            for (var i = 0; i < 20; i++) rows.Add(new Button($"{i}").FixedHeight(100));
            if (list.MaxOffset == 0) stage.Advance(.1);
        }
    }

    [Fact]
    public void The_focus_ring_is_not_cut_off_where_the_list_was_scrolled()
    {
        var rows = new Column().WithChildren(Enumerable.Range(0, 20).Select(number => new Button($"{number}").FixedHeight(100)));
        var list = new ScrollArea(rows).FixedHeight(300).FixedWidth(300);
        stage.Screen.Add(list);
        stage.Advance(.1);
        list.ScrollTo(500, atOnce: true);

        stage.MoveFocus(rows.Children[5]);
        stage.Advance(2);

        Assert.Equal(Gap.Block, rows.Children[5].Y - list.Offset);
    }

    [Fact]
    public void The_mouse_wheel_scrolls_the_inner_list_first_and_then_the_outer()
    {
        var inner = new ScrollArea(new Column { FixedHeight = 400 }).FixedHeight(200);
        var outer = new ScrollArea(new Column { inner, new Column { FixedHeight = 2000 } }).FixedHeight(600).FixedWidth(400);
        stage.Screen.Add(outer);
        stage.Advance(.1);
        for (var i = 0; i < 4; i++)
        {
            stage.WheelTurned(inner.ToStage(new(10, 10)), -1);
            stage.Advance(1);
        }
        Assert.Equal(inner.MaxOffset, inner.Offset);
        Assert.True(outer.Offset > 0);
    }

    [Fact]
    public void FollowsEnd_keeps_the_end_in_view_unless_the_player_scrolled_back()
    {
        var lines = new Column();
        var chat = new ScrollArea(lines) { FollowsEnd = true }.FixedHeight(300).FixedWidth(300);
        stage.Screen.Add(chat);
        AddLines(10);
        Assert.Equal((700, 700), (chat.Offset, chat.MaxOffset));
        chat.ScrollTo(100);
        AddLines(1);
        Assert.Equal((100, 800), (chat.Offset, chat.MaxOffset));

        // Its lines do not break anew when an attachment goes.
        var width = lines.Width;
        while (lines.Children.Count > 2) lines.Children[^1].Remove();
        stage.Advance(1);
        Assert.Equal((0, width), (chat.MaxOffset, lines.Width));

        void AddLines(int count)
        {
            for (var i = 0; i < count; i++) lines.Add(new Column { FixedHeight = 100 });
            stage.Advance(2);
        }
    }
}
