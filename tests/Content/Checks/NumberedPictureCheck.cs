namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that are shown with a picture named after their id, and that have none.</summary>
sealed class NumberedPictureCheck : IContentCheck
{
    // Id column -> the picture's path in art/, without the id at its end.
    const string Pictures = """
        House.id -> place/home
        Shop.shopId -> place/home/table_ when shopType=10
        Shop.shopId -> place/home/chair_ when shopType=11
        Shop.shopId -> place/home/mural_ when shopType=15
        Shop.shopId -> place/home/bed_ when shopType=16
        Shop.shopId -> place/home/rug_ when shopType=17
        Shop.shopId -> place/home/flowerpot1_ when shopType=20
        Shop.shopId -> place/home/flowerpot2_ when shopType=21
        Services.id -> drink/ when serviceType=11,18
        GameCompanyTechTree.id -> studio/tech- when kind=1,2
        GameProjectPre.id -> studio/style-
        GamingPlatform.id -> studio/platform-
        GameCompanyAD.id -> studio/ad-
        BusinessSupply.id -> supply/
        """;

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.Parse(Pictures)
        from cell in rule.Cells(content)
        let file = $"art/{rule.Requirement}{cell.Value}.svg"
        where !File.Exists(Path.Combine(content.Folder, file))
        select cell.Row.Fault($"The game shows {file} for this row, which does not exist. Add it.");
}
