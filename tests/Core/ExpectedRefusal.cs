namespace LanternStreet.Tests.Core;

/// <summary>
/// The refusal that a row of a theory expects. Such a row can only hold constants, so it names the text, or 0 if the action is
/// possible.
/// </summary>
static class ExpectedRefusal
{
    public static Refusal? Of(int textId) => textId == 0 ? null : Refusal.Of(textId);

    public static Refusal? OfStudio(int textId) => textId == 0 ? null : Refusal.OfStudio(textId);

    public static Refusal? OfShop(int textId) => textId == 0 ? null : Refusal.OfShop(textId);
}
