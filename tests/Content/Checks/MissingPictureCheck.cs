/*
 * Builds the path of an SVG from each column in Pictures, with the right side of the rule as the
 * folder and the cell's value as the file name, and reports the row if there is no such file.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that name a picture whose file is missing.</summary>
sealed class MissingPictureCheck : IContentCheck
{
    // Column -> the folder of art/ with its pictures.
    const string Pictures = """
        Services.sprite -> icon when serviceType=10
        Services.sprite -> drink when serviceType=11,18
        Job.image -> icon
        Certificate.icon -> icon
        Book.icon -> book
        Shop.sprite -> goods
        ShopLottery.icon -> goods
        TaskFollow.icon -> icon
        ChatLike.icon -> icon
        Courtship.place -> place
        OutingKind.place -> place
        OutingKind.picture -> outing
        NpcRelationBuff.Icon -> icon
        Stock.icon -> icon
        Invest.picture -> .
        News.picture -> .
        CommonEvent.place -> place
        CommonEvent.picture -> travel
        RandomEvent.picture -> .
        """;

    /// <summary>
    /// A sprite "tea" in a row of serviceType 11 is looked up as art/drink/tea.svg. The folder "."
    /// stands for art/ itself, so the value is then taken relative to it. An empty value names no
    /// picture and passes.
    /// </summary>
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.Parse(Pictures)
        from cell in rule.Cells(content)
        let file = $"art/{rule.Requirement}/{cell.Value}.svg"
        where cell.Value is not "" && !File.Exists(Path.Combine(content.Folder, file))
        select cell.Row.Fault($"{rule.Column} names {cell.Value}, but there is no {file}. Add it or name another picture.");
}
