namespace Tembra.App.Services.Records;

/// <summary>A named entry of the curriculum.</summary>
public abstract class Property
{
    public int id;
    public string name = "";
}

public sealed class Domain : Property
{
    public List<SubDomain> subdomains = [];
}

public sealed class SubDomain : Property
{
    public List<SkillLevel> skill_levels = [];
}

public sealed class SkillLevel : Property
{
    public bool is_complete;

    /// <summary>The core games; in the check-up tree, the check-up games.</summary>
    public List<Game> games = [];
    public List<Game> gp_games = [];
    public List<Game> alternate_games = [];
}

/// <summary>A group of subdomains by which the catalogue is browsed.</summary>
public sealed class Strand : Property
{
    public string icon_path = "";
    public string description = "";
    public List<StrandSubdomain> tembra_strand_subdomains = [];
    public List<StrandSubdomain> entry_exit_strand_subdomains = [];
}

public sealed class StrandSubdomain
{
    public int subdomain_id;
}
