namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports a people.json that cannot be read.</summary>
sealed class PeopleFileCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) => content.People.Fault is { } fault ? [fault] : [];
}
