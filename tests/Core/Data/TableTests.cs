namespace LanternStreet.Tests.Core.Data;

public class TableTests
{
    [Fact]
    public void Columns_left_out_have_their_default_value()
    {
        var tables = ContentFixture.Tables(("Reward", """{"id":7,"money":-50,"attr":[1,0,0,2,0],"ratio":0.5}"""));

        var reward = tables.AllRewards.Find(7)!;
        Assert.Equal((-50, 0.5, 0), (reward.money, reward.ratio, reward.health));
        Assert.Equal([1, 0, 0, 2, 0], reward.attr);
        Assert.Equal((-1, -1), (reward.raise, reward.closeLevel)); // 0 would pledge money and introduce people
    }

    [Fact]
    public void The_first_of_two_rows_with_one_id_is_found_and_both_are_listed()
    {
        var jobs = ContentFixture.Tables(("Job", """
            {"id":5,"money":100}
            {"id":5,"money":900}
            """)).AllJobs;

        Assert.Equal((100, 2), (jobs.Find(5)!.money, jobs.Count));
        Assert.Null(jobs.Find(6));
    }

    [Fact]
    public void A_table_is_found_whatever_the_case_of_its_file() =>
        Assert.Single(ContentFixture.Tables(("commonEVENT", """{"id":1}""")).AllCommonEvents);

    [Fact]
    public void The_files_of_a_folder_are_one_table_and_a_fault_names_its_own_file()
    {
        var tables = ContentFixture.Tables(("Job/b", "{\"id\":1}\n?"), ("Job/a", """{"id":2}"""));

        Assert.Equal([2, 1], tables.AllJobs.Select(job => job.id));
        var fault = Assert.Single(tables.Tables.SelectMany(table => table.Faults));
        Assert.Equal(("Job/b.jsonl", 2), (fault.File, fault.Line));
    }

    [Theory]
    [InlineData("""{"id":2,"money":}""")]
    [InlineData("""{"id":2,"money":"much"}""")]
    [InlineData("""{"id":2,"money":1.5}""")]
    [InlineData("""{"id":2,"jobName":null}""")]
    [InlineData("""{"id":2,"skillId":3}""")]
    [InlineData("""{"id":2""")]
    [InlineData("""{"id":2} {"id":3}""")]
    [InlineData("2")]
    public void An_invalid_line_is_skipped_and_reported(string invalidLine)
    {
        var tables = ContentFixture.Tables(("Job", $$"""
            {"id":1}

            {{invalidLine}}
            {"id":4}
            """));

        Assert.Equal([1, 4], tables.AllJobs.Select(job => job.id));
        var fault = Assert.Single(tables.Tables.SelectMany(table => table.Faults));
        Assert.Equal(("Job.jsonl", 3), (fault.File, fault.Line));
    }

    [Fact]
    public void Two_views_of_the_same_tables_have_their_own_language()
    {
        var simplified = ContentFixture.Tables(("Job", """{"id":1}"""));
        var english = simplified.In(LanguageId.English);

        Assert.Same(simplified.AllJobs, english.AllJobs);
        Assert.Equal(("简", "Eng"), (simplified.Pick("简", "繁", "Eng"), english.Pick("简", "繁", "Eng")));
        simplified.GameLanguage = LanguageId.TraditionalChinese;
        Assert.Equal(("繁", "Eng"), (simplified.Pick("简", "繁", "Eng"), english.Pick("简", "繁", "Eng")));
    }
}
