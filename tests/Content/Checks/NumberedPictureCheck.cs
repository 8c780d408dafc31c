namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that are shown with a picture named after their id, and that have none.</summary>
sealed class NumberedPictureCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from row in table.Rows
        let picture = PictureOf(row)
        where picture != null && !File.Exists(Path.Combine(content.Folder, $"art/{picture}.svg"))
        select row.Fault($"The game shows art/{picture}.svg for this row, which does not exist. Add it.");

    static string? PictureOf(TableRow row) => row.Value switch
    {
        House => $"place/home{row.Id}",
        Shop { shopType: GoodsKind.Table } => $"place/home/table_{row.Id}",
        Shop { shopType: GoodsKind.Chair } => $"place/home/chair_{row.Id}",
        Shop { shopType: GoodsKind.Mural } => $"place/home/mural_{row.Id}",
        Shop { shopType: GoodsKind.Sheet } => $"place/home/bed_{row.Id}",
        Shop { shopType: GoodsKind.Rug } => $"place/home/rug_{row.Id}",
        Shop { shopType: GoodsKind.SmallPot } => $"place/home/flowerpot1_{row.Id}",
        Shop { shopType: GoodsKind.LargePot } => $"place/home/flowerpot2_{row.Id}",
        Services { serviceType: PlaceId.Cafe or PlaceId.Bar } => $"drink/{row.Id}",
        // The other kinds of technology are abilities without a picture.
        GameCompanyTechTree { kind: 1 or 2 } => $"studio/tech-{row.Id}",
        GameProjectPre => $"studio/style-{row.Id}",
        GamingPlatform => $"studio/platform-{row.Id}",
        GameCompanyAD => $"studio/ad-{row.Id}",
        BusinessSupply => $"supply/{row.Id}",
        _ => null,
    };
}
