namespace LanternStreet.Core.Data.Checks;

/// <summary>
/// The texts that no <c>Txt</c> class names. Some are found by counting from the first text of their group, as the adverts and
/// complaints of the online shop; the others are not shown anywhere. Take an id off the list when a <c>Txt</c> class names it.
/// </summary>
static class ReservedTexts
{
    // Table, the feature that the texts belong to, ids.
    const string List = """
        CommonContent shared 11064,11066,11101..11103,11146,11204,11216,11236,11242,11245,11287,11341,11377,11413,11415,11432
        CommonContent shared 11433,11470,11473,14005,14019,14026,14134,14183,15148,15312,82017

        CommonContent street 11107,11215,11241,11243,11244,14074,14231,15011

        CommonContent career 11124,11178,11179,11184,11423,11442,11449,11485,11498,14099,14118,14124,14127,14132,14133,14137
        CommonContent career 14139,14141,14155,14157..14159,14179,14224,14225,14230,15126,15142..15147,15268,15269,15314
        CommonContent career 82013,82018,82019,82101,91001

        CommonContent social 11296

        CommonContent shopping 11202,11232,11349,11352,11459,15029,15064,15069,60003,82015

        CommonContent finance 11125,11136..11138,11143..11145,11189,11248..11252,11281,11304,11371..11374,11388,11389
        CommonContent finance 11392..11394,11396,11471,11472,11489,11497,11501,11507,11508,11510,11515,14065..14069,14115
        CommonContent finance 14148,14149,14151,14206..14209,15042,15043,15097,15099

        CommonContent ecommerce 11148,14185

        BusinessCommon ecommerce 10002,10004,10006..10008,10011,10013..10017,10020..10022,10024..10026,10029..10031,10033,10034
        BusinessCommon ecommerce 10036,10037,10047..10053,10055,10057,10058,10060,10062..10066,10068..10077,10082,10084..10088
        BusinessCommon ecommerce 10090,10091,10100,10102..10108,20021,20025,20026,20029..20034,30004..30006,60001..60044
        """;

    public static IEnumerable<(string Feature, int Id)> In(string table) =>
        from words in RuleLines.Split(List)
        where words[0] == table
        from id in NumberList.Parse(words[2])
        select (words[1], id);
}
