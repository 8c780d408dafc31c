namespace LanternStreet.Core.Data.Checks;

/// <summary>Rows that name a picture which nobody has drawn.</summary>
sealed class MissingPictures : IContentChecker
{
    // Column -> the folder of art/ with its pictures.
    const string Pictures = """
        Services.sprite -> icon
        Job.image -> icon
        Certificate.icon -> icon
        Book.icon -> icon
        Shop.sprite -> icon
        ShopLottery.icon -> icon
        TaskFollow.icon -> icon
        NpcRelationBuff.Icon -> icon
        Stock.icon -> icon
        CommonEvent.place -> place
        """;

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        foreach (var rule in ColumnRule.Read(Pictures))
        {
            foreach (var (line, _, picture) in rule.Rows(content))
            {
                var file = $"art/{rule.Says}/{picture}.svg";
                if (picture is "" || File.Exists(Path.Combine(content.Folder, file))) continue;
                yield return rule.Fault(line, $"{rule.Column} names {picture}, but there is no {file}. Draw it or name another.");
            }
        }
    }
}
