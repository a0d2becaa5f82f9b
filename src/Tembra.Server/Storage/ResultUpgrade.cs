namespace Tembra.Server.Storage;

/// <summary>
/// Takes over the results of earlier versions, which kept them as text and without an index, and may be used again in
/// between. It does so little by little while the school is in use, can be broken off at any point, and goes on from
/// there.
/// </summary>
internal sealed class ResultUpgrade(Database db)
{
    private const int AtOnce = 100;

    /// <summary>Between two steps others have the database, and the disk, to themselves.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromMilliseconds(20);

    public void Run(CancellationToken cancel)
    {
        for (var last = db.Number($"SELECT MAX(id) FROM sessions"); last > 0; last -= AtOnce)
            if (Pack(last) && cancel.WaitHandle.WaitOne(Rest))
                return;

        db.Execute($"CREATE INDEX IF NOT EXISTS results_of_user ON sessions (user_id)");

        // It holds all that is asked for, so that a child's results are found together and not all over the file.
        db.Execute(
            $"""
            CREATE INDEX IF NOT EXISTS results_of_child
            ON sessions (child_id, id, game_id, session_type, language, passed, duration)
            """
        );
    }

    /// <returns>Whether there was anything to pack.</returns>
    private bool Pack(int last)
    {
        var results = db.Query(
            $"SELECT id, raw_data FROM sessions WHERE id > {last - AtOnce} AND id <= {last} AND typeof(raw_data) = 'text'"
        );
        var packed = results.ConvertAll(result => (Id: result.Int("id"), Data: PackedText.Of(result.Text("raw_data"))));
        db.InTransaction(() =>
        {
            foreach (var (id, data) in packed)
                db.Execute($"UPDATE sessions SET raw_data = {data} WHERE id = {id}");
            // They say what they said before, and would only make the journal long.
            db.Execute($"DELETE FROM changes");
        });
        return packed.Count > 0;
    }
}
