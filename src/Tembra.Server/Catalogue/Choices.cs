namespace Tembra.Server.Catalogue;

/// <summary>The fixed choice lists of the class and child forms. Each is numbered from 1, in this order.</summary>
internal static class Choices
{
    public static readonly string[] Curricula =
    [
        "Play-based",
        "Project-based",
        "District curriculum",
        "Our own",
        "Other",
    ];

    /// <summary>The child form picks one of the first four by age, and the eighth for a child over five.</summary>
    public static readonly string[] Grades =
    [
        "Toddler",
        "Preschool",
        "Pre-K",
        "Kindergarten",
        "1st Grade",
        "2nd Grade",
        "3rd Grade",
        "Other",
    ];

    public static readonly string[] Genders = ["Male", "Female", "Not specified"];

    public static readonly string[] Ethnicities =
    [
        "American Indian or Alaska Native",
        "Asian",
        "Black or African American",
        "Native Hawaiian or Pacific Islander",
        "White",
        "Not specified",
    ];

    public static readonly string[] MainEthnicities = ["Hispanic or Latino", "Not Hispanic or Latino", "Not specified"];

    public static readonly string[] SupportPlans = ["None", "IEP", "IFSP"];

    public static IEnumerable<object> Numbered(string[] names) =>
        names.Select((name, index) => new { id = index + 1, name });
}
