namespace LanternStreet.Core.Data.Checks;

/// <summary>
/// The texts that are written for code that does not exist yet. Take an id off the list when a <c>Txt</c> class names it.
/// </summary>
static class ReservedTexts
{
    // Table, the feature that will show the texts, ids.
    const string List = """
        CommonContent shared 11066,11204,11377,14134,15013,82017
        CommonContent shared 11064,11100..11103,11146,11216,11236,11242,11245,11287,11341,11413
        CommonContent shared 11415,11432,11433,11470,11473,11499,14005,14019,14026,14183
        CommonContent shared 15066,15148,15209,15312

        CommonContent street 10008,10009,11107,11215,11241,11243,11244,14074,14231,15011

        CommonContent career 11124,11178,11179,11184,11423,11442,11449,11485
        CommonContent career 14099,14118,14124,14127,14132,14133,14137,14139,14141,14155
        CommonContent career 14157..14159,14179,14224,14225,14230
        CommonContent career 15126,15142..15147,15268,15269,15314
        CommonContent career 11498,82013,82018,82019,82101,91001

        CommonContent social 11296

        CommonContent shopping 11202,11232,11349,11352,11459
        CommonContent shopping 15029,15064,15069,60003
        CommonContent shopping 82015

        CommonContent finance 11125,11136..11138,11143..11145,11189,11248..11252,11281,11304,11371..11374
        CommonContent finance 11388,11389,11392..11394,11396,11471,11472,11489,11497,11500,11501
        CommonContent finance 11507,11508,11510,11515,14065..14069,14115,14148,14149,14151,14206..14209
        CommonContent finance 15042,15043,15097,15099

        CommonContent ecommerce 11148,14185,15271,15291,15342,180001

        BusinessCommon ecommerce 10001..10008,10010..10094,10096..10108,20002,20003,20006..20022,20024..20034
        BusinessCommon ecommerce 30001..30007,60001..60044
        """;

    public static IEnumerable<(string Feature, int Id)> In(string table) =>
        from words in RuleLines.Split(List)
        where words[0] == table
        from id in NumberList.Parse(words[2])
        select (words[1], id);
}
