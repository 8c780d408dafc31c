/*
 * Supplies the word list for British English to RegionalWordCheck, which it inherits from and
 * which holds the rest of the check. Each entry pairs a regular expression with a short hint about
 * the British form.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports American spellings and words in English texts, which are British.</summary>
/// <remarks>A spelling that is also British in another sense (program, meter, check) is not listed.</remarks>
sealed class BritishSpellingCheck() : RegionalWordCheck(^1, "Britain", Words)
{
    /// <summary>
    /// Most patterns start at a word boundary, but those for -ise and -lyse match inside a word.
    /// The letter before "iz" keeps correct words out: "realized" matches through "lized", while
    /// "size" and "prize" do not, as s and r are not in the set.
    /// </summary>
    static readonly RegionalWord[] Words =
    [
        new(@"\b(un|re|dis|mis)?(col|fav|flav|neighb|hon|hum|lab|behavi|rum|harb|vap|arm|od)or(s|ed|ing|ful|less|hood|ly|able|ite|ites)?\b", "-our"),
        new(@"\b(center|theater|fiber|somber|liters?\b)", "-re"),
        new(@"[bcdghlmnt]iz(e|es|ed|er|ers|ing|ation|ations)\b", "-ise"),
        new(@"lyz(e|es|ed|ing)\b", "-lyse"),
        new(@"\b(travel|cancel|label|model|signal|fuel|dial|total|quarrel)(ed|ing|er|ers)\b", "a double l"),
        new(@"\b(en|ful)(roll|fill)(s|ment)?\b|\binstallments?\b|\bskillful", "a single l"),
        new(@"\b(defense|offense|license)\b", "-ence"),
        new(@"\bgray", "grey"),
        new(@"\bjewelry", "jewellery"),
        new(@"\bpajamas", "pyjamas"),
        new(@"\bmustache", "moustache"),
        new(@"\bcozy", "cosy"),
        new(@"\bmath\b", "maths"),
        new(@"\bmom(s|my)?\b", "mum"),
        new(@"\bmovie", "film"),
        new(@"\bgotten\b", "got"),
        new(@"\bsidewalk", "pavement"),
        new(@"\bvacation", "holiday"),
        new(@"\bapartment", "flat"),
        new(@"\bcook(ie|ies)\b", "biscuit"),
        new(@"\b(a|%) raises?\b", "pay rise"),
    ];
}
