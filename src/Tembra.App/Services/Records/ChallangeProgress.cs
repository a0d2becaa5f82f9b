/*
 * Holds one challenge's id, status and times, the times as text, under JSON names fixed by
 * attributes.
 */
using System.Text.Json.Serialization;

namespace Tembra.App.Services.Records;

/// <summary>How one challenge of a game ended.</summary>
public sealed class ChallangeProgress
{
    [JsonInclude, JsonPropertyName("challengeID")]
    public int ChallangeID { get; set; }

    [JsonInclude, JsonPropertyName("challengeStatus")]
    public string ChallengeStatus { get; set; } = "";

    /// <summary>
    /// The attribute sets the JSON name, which is spelt unlike the property, so renaming the
    /// property leaves the JSON unchanged.
    /// </summary>
    [JsonInclude, JsonPropertyName("challengeStartime")]
    public string ChallengeStartTime { get; set; } = "";

    [JsonInclude, JsonPropertyName("challengeEndTime")]
    public string ChallengeEndTime { get; set; } = "";
}
