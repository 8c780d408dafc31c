namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows whose picture is missing, where its name ends in the id of the row.</summary>
sealed class NumberedPictureCheck : IContentCheck
{
    // The id column -> the start of the picture's path in art/.
    const string Pictures = """
        House.id -> place/home
        Shop.shopId -> place/home/table_ when shopType=10
        Shop.shopId -> place/home/chair_ when shopType=11
        Shop.shopId -> place/home/mural_ when shopType=15
        Shop.shopId -> place/home/bed_ when shopType=16
        Shop.shopId -> place/home/rug_ when shopType=17
        Shop.shopId -> place/home/pet_ when shopType=18,19
        Shop.shopId -> place/home/flowerpot1_ when shopType=20
        Shop.shopId -> place/home/flowerpot2_ when shopType=21
        BusinessSupply.id -> supply/
        GamingPlatform.id -> studio/platform-
        GameCompanyAD.id -> studio/ad-
        GameProjectPre.id -> studio/style-
        GameCompanyTechTree.id -> studio/tech- when kind=1,2
        """;

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from rule in ColumnRule.Parse(Pictures)
        from cell in rule.Numbers(content)
        let file = $"art/{rule.Requirement}{cell.Number}.svg"
        where !File.Exists(Path.Combine(content.Folder, file))
        select cell.Row.Fault($"The picture of the row, {file}, is missing. Add it.");
}
