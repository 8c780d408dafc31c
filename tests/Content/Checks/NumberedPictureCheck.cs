/*
 * Derives a picture name from the type and id of a row and reports the row if art/ has no .svg of
 * that name. Run asks PictureOf for each row, and PictureOf asks NameAtHome about goods. A null
 * from either means that this check expects no picture, so a row type without an arm is skipped.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows whose picture is missing, where its name ends in the id of the row.</summary>
sealed class NumberedPictureCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from row in table.Rows
        let picture = PictureOf(row.Value)
        where picture != null && !File.Exists(Path.Combine(content.Folder, $"art/{picture}.svg"))
        select row.Fault($"The picture of the row, art/{picture}.svg, is missing. Add it.");

    /// <summary>
    /// House 3 needs "place/home3", while a rug with shopId 12 needs "place/home/rug_12".
    /// </summary>
    static string? PictureOf(object row) => row switch
    {
        House house => $"place/home{house.id}",
        Shop good when NameAtHome(good) is { } name => $"place/home/{name}_{good.shopId}",
        BusinessSupply supply => $"supply/{supply.id}",
        GamingPlatform platform => $"studio/platform-{platform.id}",
        GameCompanyAD advert => $"studio/ad-{advert.id}",
        GameProjectPre choice => $"studio/style-{choice.id}",
        GameCompanyTechTree { kind: (int)ResearchKind.GameType or (int)ResearchKind.GameContent } tech => $"studio/tech-{tech.id}",
        _ => null,
    };

    /// <summary>
    /// A null here makes the when clause in PictureOf fail, so the good falls through to its null
    /// arm.
    /// </summary>
    static string? NameAtHome(Shop good) => good.shopType switch
    {
        GoodsKind.Table => "table",
        GoodsKind.Chair => "chair",
        GoodsKind.Mural => "mural",
        GoodsKind.Sheet => "bed",
        GoodsKind.Rug => "rug",
        GoodsKind.Dog or GoodsKind.Cat => "pet",
        GoodsKind.SmallPot => "flowerpot1",
        GoodsKind.LargePot => "flowerpot2",
        _ => null,
    };
}
