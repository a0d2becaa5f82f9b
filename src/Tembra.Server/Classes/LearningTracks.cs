using Tembra.Server.Catalogue;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Classes;

/// <summary>A teacher's choice of what a class practises from one date to another.</summary>
internal sealed class LearningTracks(Database db, Roster roster, Curriculum curriculum, TimeProvider time) : IEndpoints
{
    private const int WholeDomain = 0;
    private const int NoClasses = 203;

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
    /// Tells which games belong to the track that a child's class is on today; null when it is on none.
    /// </summary>
    public Func<CurriculumGame, bool>? ActiveFor(int childId)
    {
        var topics = db.Query(
                $"""
                SELECT domain_id, subdomain_id FROM track_topics JOIN tracks USING (class_id) JOIN users ON classroom_id = class_id
                WHERE id = {childId} AND {Today} BETWEEN start_date AND end_date
                """
            )
            .Select(topic => (topic.Int("domain_id"), topic.Int("subdomain_id")))
            .ToHashSet();
        return topics.Count == 0 ? null : game => topics.Overlaps(TopicsOf(game));
    }

    private static (int Domain, int Subdomain)[] TopicsOf(CurriculumGame game) =>
        [(Curriculum.DomainId(game), WholeDomain), (Curriculum.DomainId(game), Curriculum.SubdomainId(game))];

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

    private IEnumerable<object> Domains(int classId) =>
        from topic in db.Query($"SELECT * FROM track_topics WHERE class_id = {classId} ORDER BY rowid")
        group topic.Int("subdomain_id") by topic.Int("domain_id") into domain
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

        var topics = (
            from domain in call.Body.List("domains")
            from subdomain in domain
                .List("subdomains")
                .Select(one => one.Int("subdomain_id"))
                .DefaultIfEmpty(WholeDomain)
            select (domain.Int("domain_id"), subdomain)
        ).ToHashSet();
        if (topics.Count == 0 || !topics.IsSubsetOf(curriculum.Teaching.SelectMany(TopicsOf)))
            throw Refusal.Invalid("Please choose at least one domain of the curriculum.");

        saves++;
        db.Execute($"DELETE FROM tracks WHERE class_id = {room}");
        db.Execute($"INSERT INTO tracks (class_id, start_date, end_date) VALUES ({room}, {start}, {end})");
        foreach (var (domain, subdomain) in topics)
            db.Execute(
                $"INSERT INTO track_topics (class_id, domain_id, subdomain_id) VALUES ({room}, {domain}, {subdomain})"
            );
        return true;
    }
}
