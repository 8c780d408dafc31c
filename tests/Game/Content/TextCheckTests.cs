/*
 * Tests the checks that tie text ids in code to rows in the text tables. Checks on declared ids
 * take types by reflection and use source text to find lines, so the nested classes at the end are
 * paired with PanelSource and must change with it. The checks on literals and on lookups work on
 * source text alone, which each case writes to Panel.cs.
 */
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

public class TextCheckTests
{
    const string PanelSource = """
        class Panel
        {
            string Greet() => Text(Txt.Hello);

            static class Txt
            {
                // Hello comes first.
                public const int Hello = 1;
                public static readonly int[] Answers = [2, 3];
                public static readonly TextRange Seasons = new(4, 2);
            }
        }
        """;

    /// <summary>
    /// Texts 1 to 5 exist except the deleted one; 0 deletes nothing. Deleting 3 or 5 hits the last
    /// id of an array or range, which shows that each of its ids is looked up and not just the
    /// first.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "Panel.cs:8: TextCheckTests.Panel.Txt.Hello names text 1, which is not in CommonContent. Add it or name another.")]
    [InlineData(3, "Panel.cs:9: TextCheckTests.Panel.Txt.Answers names text 3, which is not in CommonContent. Add it or name another.")]
    [InlineData(5, "Panel.cs:10: TextCheckTests.Panel.Txt.Seasons names text 5, which is not in CommonContent. Add it or name another.")]
    public void A_deleted_text_is_reported_where_it_is_declared(int deleted, string expected)
    {
        var remaining = Enumerable.Range(1, 5).Where(id => id != deleted);

        var faults = ContentFixture.With([("CommonContent/life", Rows(remaining))], folder =>
        {
            // The outer class is opened on the same line as Panel, so the names get their full
            // path without shifting the line numbers.
            ContentFixture.Write(folder, "Panel.cs", $"class {nameof(TextCheckTests)} {{ {PanelSource}");
            return ContentChecks.FindMissingTexts(folder, new TextDeclarations([typeof(Panel), typeof(Panel.Txt)], folder));
        });

        Assert.Equal(expected, string.Join('\n', faults));
    }

    /// <summary>
    /// Sheet reads Answers through a Txt of its own, so that doesn't count as a use of Panel's.
    /// Hello is read inside Panel and is not reported.
    /// </summary>
    [Fact]
    public void A_constant_that_only_another_class_seems_to_read_is_reported()
    {
        var faults = ContentFixture.With([], folder =>
        {
            ContentFixture.Write(folder, "Panel.cs", $"class {nameof(TextCheckTests)} {{ {PanelSource}");
            ContentFixture.Write(folder, "Sheet.cs", "class Sheet { string Name => Text(Txt.Answers[0]); }");
            return ContentChecks.FindUnreadConstants(folder, new TextDeclarations([typeof(Panel.Txt)], folder));
        });

        // Here the constant is the fourth piece, after TextCheckTests, Panel and Txt.
        Assert.Equal(["Answers", "Seasons"], faults.Select(fault => fault.Message.Split('.', ' ')[3]));
    }

    /// <summary>
    /// What precedes "Txt" in the class name decides the table, and a further prefix is allowed:
    /// StaffGameCommonTxt belongs to GameCommon. Text 7 exists in the two other tables, so a lookup
    /// in the wrong one would hide the fault.
    /// </summary>
    [Fact]
    public void The_name_of_a_Txt_class_selects_its_table()
    {
        var faults = ContentFixture.With([("CommonContent", Rows([7])), ("BusinessCommon", Rows([7]))], folder =>
            ContentChecks.FindMissingTexts(folder, new([typeof(StaffGameCommonTxt), typeof(BusinessCommonTxt)], folder)));

        Assert.Contains("StaffGameCommonTxt.Title names text 7, which is not in GameCommon.", Assert.Single(faults).Message);
    }

    [Fact]
    public void A_Txt_class_may_hold_nothing_but_text_ids()
    {
        var faults = ContentFixture.With([], folder => ContentChecks.FindMissingTexts(folder, new([typeof(InvalidTxt)], folder)));

        Assert.All(faults, fault => Assert.Contains("is not allowed", fault.Message));
        var members = faults.Select(fault => fault.Message.Split('.', ' ')[2]);
        // Sorted because reflection promises no order of members. The getter of Property must not
        // show up as a method of its own.
        Assert.Equal(["Computed", "Icon", "Method", "Property"], members.Order());
    }

    /// <summary>
    /// In CommonContent, Panel.Txt names 1 to 5 and the likeId column names 6, which leaves 7. In
    /// GameCommon, 7 is named by StaffGameCommonTxt, which leaves 1. That 7 doesn't count for
    /// CommonContent, as ids are separate per table. The BusinessCommon row is named by nobody but
    /// passes because it has a type.
    /// </summary>
    [Fact]
    public void A_text_that_no_class_or_column_names_and_that_has_no_type_is_reported()
    {
        (string, string)[] files =
        [
            ("CommonContent/life", Rows([1, 2, 3, 4, 5, 6, 7])),
            ("ChatLike", """{"id":1,"likeId":6}"""),
            ("GameCommon", Rows([1, 7])),
            ("BusinessCommon", """{"id":1,"type":6}"""),
        ];

        var faults = ContentFixture.With(files, folder =>
            ContentChecks.FindUnusedTexts(folder, new([typeof(Panel.Txt), typeof(StaffGameCommonTxt)], folder)));

        var locations = faults.Select(fault => (fault.File, fault.Line));
        Assert.Equal([("CommonContent/life.jsonl", 7), ("GameCommon.jsonl", 1)], locations);
    }

    /// <summary>
    /// Each number in the text argument counts, so a choice between two ids gives two faults and a
    /// sum gives one. Amounts, an index into a Txt array and comments don't count.
    /// </summary>
    [Theory]
    [InlineData("game.Text(15001)", 1)]
    [InlineData("life.GetCommonContentById(11150 + month)", 1)]
    [InlineData("Text(Has(a, b)\n ? 15001 : 15_002)", 2)]
    [InlineData("Say(15001)", 1)]
    [InlineData("Say(Txt.Price, 20000)", 0)]
    [InlineData("Text(Txt.Seasons[month - 1]) + Pay(20000)", 0)]
    [InlineData("// Text(15001)", 0)]
    public void A_text_id_passed_as_a_number_is_reported(string code, int literals)
    {
        var faults = ContentFixture.With([], folder =>
        {
            ContentFixture.Write(folder, "Panel.cs", "void Say(int text, int amount = 0) { }\n" + code);
            return TextLiteralCheck.Run(folder);
        });

        Assert.Equal(Enumerable.Repeat(("Panel.cs", 2), literals), faults.Select(fault => (fault.File, fault.Line)));
    }

    /// <summary>
    /// Text and Of belong to plain Txt classes, StudioText and OfStudio to GameCommonTxt, ShopText
    /// and OfShop to BusinessCommonTxt. With a choice, only the branch from the wrong table is at
    /// fault. The passing cases show that several calls in one line are judged separately, even
    /// when one is chained onto another.
    /// </summary>
    [Theory]
    [InlineData("game.Text(PanelGameCommonTxt.Title)", 1)]
    [InlineData("life.GetCommonContentById(isOpen ? Txt.Open : BusinessCommonTxt.Shut)", 1)]
    [InlineData("game.StudioText(Txt.Title)", 1)]
    [InlineData("game.ShopText(GameCommonTxt.Title)", 1)]
    [InlineData("return Refusal.Of(GameCommonTxt.NoFunds);", 1)]
    [InlineData("return Refusal.OfStudio(\n    SharedTxt.NoMoney);", 1)]
    [InlineData("return Refusal.OfShop(GameCommonTxt.NoFunds);", 1)]
    [InlineData("game.Text(Txt.Title) + game.StudioText(GameCommonTxt.Title) + game.ShopText(BusinessCommonTxt.Title)", 0)]
    [InlineData("return Refusal.OfShop(BusinessCommonTxt.NoFunds).With(game.Text(Txt.Title));", 0)]
    [InlineData("// game.Text(GameCommonTxt.Title)", 0)]
    public void A_text_that_is_looked_up_in_another_table_is_reported(string code, int faultyConstants)
    {
        var faults = ContentFixture.With([], folder =>
        {
            ContentFixture.Write(folder, "Panel.cs", code);
            return TextTableCheck.Run(folder);
        });

        // The constant after OfStudio stands on the second line, but the fault is expected where
        // the call starts.
        Assert.Equal(Enumerable.Repeat(("Panel.cs", 1), faultyConstants), faults.Select(fault => (fault.File, fault.Line)));
    }

    /// <summary>
    /// One row per line, so with ids counting up from 1 the id equals the line number.
    /// </summary>
    static string Rows(IEnumerable<int> ids) => string.Join('\n', ids.Select(id => $$"""{"id":{{id}}}"""));

    /// <summary>
    /// The compiled counterpart of PanelSource: names and ids must match it, or the expected lines
    /// and faults no longer fit.
    /// </summary>
    static class Panel
    {
        /// <summary>
        /// A number outside Txt. No text 400 exists, so it would be reported if it were taken for a
        /// text id.
        /// </summary>
        public const int Width = 400;

        public static class Txt
        {
            public const int Hello = 1;
            public static readonly int[] Answers = [2, 3];
            public static readonly TextRange Seasons = new(4, 2);
        }
    }

    static class StaffGameCommonTxt
    {
        public const int Title = 7;
    }

    static class BusinessCommonTxt
    {
        /// <summary>
        /// The same id as in StaffGameCommonTxt, so that only the class name can tell the tables
        /// apart.
        /// </summary>
        public const int Title = 7;
    }

    /// <summary>
    /// Has one member of each forbidden kind: a constant that isn't a number, a single number
    /// computed at run time, a property and a method.
    /// </summary>
    static class InvalidTxt
    {
        public const string Icon = "star";
        public static readonly int Computed = Method();

        public static int Property => 1;

        public static int Method() => 1;
    }
}
