namespace LanternStreet.Tests.Content.Checks;

/// <summary>Finds one kind of fault in the content. <see cref="ContentChecks"/> lists all checks.</summary>
interface IContentCheck
{
    IEnumerable<ContentFault> Run(CheckedContent content);
}
