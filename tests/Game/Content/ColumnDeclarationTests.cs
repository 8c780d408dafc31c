/*
 * Runs UndeclaredColumnCheck on a small row type and checks which columns it reports and where.
 * The row type exists twice: reflection reads the real NewRow, while TextDeclarations finds the
 * line in the Source text.
 */
using LanternStreet.Core.Data.Columns;
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

public class ColumnDeclarationTests
{
    [Fact]
    public void A_new_column_that_says_nothing_is_reported_where_it_is_declared()
    {
        const string Source = """
            class ColumnDeclarationTests
            {
                sealed record NewRow
                {
                    public int id;
                    public int newThingId;
                }
            }
            """;

        var faults = ContentFixture.With([], folder =>
        {
            ContentFixture.Write(folder, "NewRow.cs", Source);
            return new UndeclaredColumnCheck(new TextDeclarations([], folder)).Run([new TableLoader(folder).Table<NewRow>()]);
        });

        // The column name is the third piece of a message cut at dots and spaces. The order of the
        // faults is checked too.
        Assert.Equal(["newThingId", "newThingIds", "newPicture"], faults.Select(fault => fault.Message.Split('.', ' ')[2]));
        Assert.Equal(("NewRow.cs", 6), (faults[0].File, faults[0].Line));
    }

    public sealed record NewRow
    {
        public int id;
        public int newThingId;
        /// <summary>
        /// Required and Length don't say what the numbers refer to, so this column is still
        /// reported.
        /// </summary>
        [Required, Length(1)] public int[] newThingIds = [];
        public string newPicture = "";

        /// <summary>
        /// The columns from here on must not be reported: three have an attribute that settles
        /// them, and factor and the names pass without one.
        /// </summary>
        [Row<House>] public int houseId;
        [Amount] public int price;
        [Unread] public int oldThingId;
        public double factor;
        public string name = "", name_cht = "", name_eng = "";
    }
}
