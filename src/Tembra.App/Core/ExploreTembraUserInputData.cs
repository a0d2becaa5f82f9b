/*
 * Holds the choices in plain fields, which SetVal replaces all together and Reset returns to their
 * blank state through SetVal.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Core;

public enum ExperienceType
{
    Core,
    GP,
    skillCheck,
}

/// <summary>The last choices on the explore screen, so that it reopens on them after a game.</summary>
public sealed class ExploreTembraUserInputData
{
    public string domain = "";
    public string strand = "";
    public string subDomain = "";
    public int index = -1;
    /// <summary>
    /// A new object has the enum's zero value here, whereas Reset names English outright.
    /// </summary>
    public Language language;
    public ExperienceType experienceType;

    public void Reset() => SetVal("", "", "", ExperienceType.Core, Language.English, -1);

    /// <summary>
    /// The sub-domain comes before the strand here, unlike in the fields above. All three are
    /// strings, so swapped arguments would still compile.
    /// </summary>
    public void SetVal(
        string domain,
        string subDomain,
        string strand,
        ExperienceType experienceType,
        Language language,
        int index
    ) =>
        (this.domain, this.subDomain, this.strand, this.experienceType, this.language, this.index) = (
            domain,
            subDomain,
            strand,
            experienceType,
            language,
            index
        );
}
