namespace Tembra.App.Services.Records;

/// <summary>For each class, the period in which it practises chosen subdomains.</summary>
public sealed class CustomLearningTrack
{
    public List<SchoolIds> customLearningTrackData = [];
}

public sealed class SchoolIds
{
    public int school_id;
    public List<ClassIds> classes = [];
}

/// <summary>The track of one class. Dates are "yyyy-MM-dd"; the backend may add "T" and a time.</summary>
public class ClassIds
{
    public int class_id;
    public string start_date = "";
    public string end_date = "";
    public List<DomainIds> domains = [];
}

public sealed class DomainIds
{
    public int domain_id;
    public List<SubDomainIds> subdomains = [];
}

public sealed class SubDomainIds
{
    public int subdomain_id;
}

public sealed class CustomLearningTrackPostRequest : ClassIds
{
    public int userId;
    public int organization_id;
    public int school_id;
}
