/*
 * Asks TextDeclarations for the ids and the table of each declared member, and compares them with
 * the ids of the text tables, which are gathered once before the loop.
 */
namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the members of <c>Txt</c> classes that name a missing text or that are not text ids.</summary>
sealed class MissingTextCheck(TextDeclarations declarations) : IContentCheck
{
    const string InvalidMember = "is not allowed in a Txt class. Use const int or, outside generic classes, "
        + "static readonly int[] or static readonly TextRange.";

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var idsByTable = TextTables.All.ToDictionary(table => table, content.IdsOf);
        foreach (var member in declarations.Members)
        {
            // Null means that the member has a form that is not allowed, so there are no ids to
            // look up. An empty list is different: it passes without a fault.
            if (TextDeclarations.IdsOf(member) is not { } ids)
            {
                yield return declarations.Fault(member, InvalidMember);
                continue;
            }

            var table = TextDeclarations.TableOf(member);
            // The table must be one of TextTables.All, from which the dictionary was filled; the
            // indexer throws for any other. A member with several ids gets a fault for each
            // missing one.
            foreach (var id in ids.Where(id => !idsByTable[table].Contains(id)))
                yield return declarations.Fault(member, $"names text {id}, which is not in {table}. Add it or name another.");
        }
    }
}
