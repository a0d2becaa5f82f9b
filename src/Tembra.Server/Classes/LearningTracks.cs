/*
 * Lets a teacher limit a class to chosen parts of the curriculum between two dates. Save checks a
 * request and replaces the class's track, All reads back the tracks of the caller's classes, and
 * ActiveFor turns the same rows into a filter over games for one child. State changes with a save
 * and with the local date, so a filter kept from earlier can be recognised as out of date.
 */
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Classes;

/// <summary>A teacher's choice of what a class practises from one date to another.</summary>
internal sealed class LearningTracks(Database db, Roster roster, Curriculum curriculum, TimeProvider time) : IEndpoints
{
    /// <summary>
    /// Stands in subdomain_id when a domain is chosen without naming strands.
    /// </summary>
    private const int WholeDomain = 0;
    private const int NoClasses = 203;

    /// <summary>
    /// Lives in memory only, as it just has to differ after a save. State boxes it into a new tuple
    /// at each read, so two States must be compared with Equals, not by reference.
    /// </summary>
    private int saves;

    /// <summary>As long as this stays the same, so do the tracks that classes are on.</summary>
    public object State => (saves, Today);

    private DateOnly Today => DateOnly.FromDateTime(time.GetLocalNow().Date);

    public void Map(Api api)
    {
        api.Get("classroom/customlearningtrack/get", All);
        api.Post("classroom/customlearningtrack/add", Save);
    }

    /// <summary>
    /// Tells which games belong to the track that a child's class is on that day; null when it is on none.
    /// </summary>
    public static Func<CurriculumGame, bool>? ActiveFor(int childId, DateOnly day, Database db)
    {
        // Both end dates count as days of the track.
        var strands = db.Query(
                $"""
                SELECT domain_id, subdomain_id FROM track_topics JOIN tracks USING (class_id) JOIN users ON classroom_id = class_id
                WHERE id = {childId} AND {day} BETWEEN start_date AND end_date
                """
            )
            .Select(strand => (strand.Int("domain_id"), strand.Int("subdomain_id")))
            .ToHashSet();
        // With (3, 0) stored, any game of domain 3 passes; with only (3, 7), just those of strand
        // 7 in it. No rows give null rather than a filter that refuses all games.
        return strands.Count == 0 ? null : game => strands.Overlaps(ChoicesWith(game));
    }

    /// <summary>What a track can name to have the game.</summary>
    private static (int Domain, int Strand)[] ChoicesWith(CurriculumGame game) =>
        [(Curriculum.DomainId(game), WholeDomain), (Curriculum.DomainId(game), Curriculum.StrandId(game))];

    private object All(Call call)
    {
        // The control panel knows this refusal by its code and its exact words.
        if (!db.Exists($"SELECT 1 FROM classrooms WHERE teacher_id = {call.Caller.Id}"))
            throw new Refusal(NoClasses, "Class room not assign");

        var tracks = db.Query(
            $"""
            SELECT school_id, class_id, start_date, end_date FROM tracks JOIN classrooms ON id = class_id
            WHERE teacher_id = {call.Caller.Id} ORDER BY school_id, class_id
            """
        );
        foreach (var track in tracks)
            track["domains"] = Domains(track.Int("class_id"));

        var schools = tracks.GroupBy(track => track.Int("school_id"));
        return new
        {
            customLearningTrackData = schools.Select(school => new
            {
                school_id = school.Key,
                classes = school.ToList(),
            }),
        };
    }

    /// <summary>
    /// A domain chosen whole comes back with an empty subdomains list, the same form in which Save
    /// accepts it.
    /// </summary>
    private IEnumerable<object> Domains(int classId) =>
        from strand in db.Query($"SELECT * FROM track_topics WHERE class_id = {classId} ORDER BY rowid")
        group strand.Int("subdomain_id") by strand.Int("domain_id") into domain
        select new
        {
            domain_id = domain.Key,
            subdomains = domain.Where(id => id != WholeDomain).Select(subdomain_id => new { subdomain_id }),
        };

    private object Save(Call call)
    {
        var room = roster.OwnClass(call.Caller, call.Body.Int("class_id"));
        var (start, end) = (call.Body.Date("start_date", "start date"), call.Body.Date("end_date", "end date"));
        if (end < start)
            throw Refusal.Invalid("The end date cannot be before the start date.");

        // A domain without subdomains becomes one pair with WholeDomain, so it is not lost from
        // the join. The set drops repeated choices, which would otherwise be inserted twice.
        var strands = (
            from domain in call.Body.List("domains")
            from strand in domain.List("subdomains").Select(one => one.Int("subdomain_id")).DefaultIfEmpty(WholeDomain)
            select (domain.Int("domain_id"), strand)
        ).ToHashSet();
        // Only pairs that at least one taught game answers to are accepted, so a track cannot
        // leave a class without games.
        if (strands.Count == 0 || !strands.IsSubsetOf(curriculum.Teaching.SelectMany(ChoicesWith)))
            throw Refusal.Invalid("Please choose at least one domain of the curriculum.");

        // The checks that can refuse are over here, so a refused request changes neither State nor
        // the tables.
        saves++;
        db.Execute($"DELETE FROM tracks WHERE class_id = {room}");
        db.Execute($"INSERT INTO tracks (class_id, start_date, end_date) VALUES ({room}, {start}, {end})");
        foreach (var (domain, strand) in strands)
            db.Execute(
                $"INSERT INTO track_topics (class_id, domain_id, subdomain_id) VALUES ({room}, {domain}, {strand})"
            );
        return true;
    }
}
