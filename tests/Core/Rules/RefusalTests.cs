namespace LanternStreet.Tests.Core.Rules;

public class RefusalTests
{
    readonly DataManager life = TestLife.CreateLifeWith(
        shell: null,
        ("CommonContent", """{"id":7,"content_en":"First finish {0}."}"""),
        ("GameCommon", """{"id":7,"t_eng":"The office is shut."}"""),
        ("BusinessCommon", """{"id":7,"t_eng":"The warehouse is full."}"""));

    [Fact]
    public void A_refusal_reads_the_table_that_it_names_even_if_others_have_the_same_id()
    {
        life.GameData.GameLanguage = LanguageId.English;

        Refusal[] refusals = [Refusal.Of(7).With("Grammar"), Refusal.OfStudio(7), Refusal.OfShop(7)];

        Assert.Equal(["First finish Grammar.", "The office is shut.", "The warehouse is full."],
            refusals.Select(refusal => refusal.TextFrom(life)));
        Assert.Equal(3, refusals.Distinct().Count());
        Assert.Equal(Refusal.Of(7), refusals[0]);
    }
}
