using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;

namespace Tembra.Server.Play;

/// <summary>
/// The next games of all of an adult's children, which are asked for after every game. What one child plays next is
/// remembered until they have played, or have changed class, language, date of birth or learning track.
/// </summary>
internal sealed class Outlook(Database db, GameChooser chooser, LearningTracks tracks)
{
    private readonly Dictionary<int, (object Basis, List<Step> Next)> known = [];

    public List<(Step Step, int Language)> Of(int userId) =>
        [
            .. (
                from child in db.Query(
                    $"""
                    SELECT id, user_language, classroom_id, birth_date,
                           (SELECT MAX(sessions.id) FROM sessions WHERE sessions.child_id = users.id) AS latest
                    FROM reach JOIN users ON users.id = reach.child_id WHERE user_id = {userId}
                    """
                )
                from step in Next(child)
                select (step, child.Int("user_language"))
            ).Distinct(),
        ];

    private List<Step> Next(Row child)
    {
        var (id, language) = (child.Int("id"), child.Int("user_language"));
        var basis = (language, child["classroom_id"], child["birth_date"], child["latest"], tracks.State);
        if (!known.TryGetValue(id, out var last) || !last.Basis.Equals(basis))
            known[id] = last = (basis, chooser.Next(id, language));
        return last.Next;
    }
}
