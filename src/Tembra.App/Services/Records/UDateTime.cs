using System.Globalization;
using System.Text.Json.Serialization;

namespace Tembra.App.Services.Records;

/// <summary>
/// A date and time that is stored to the second, year first. The older month-first form is still read.
/// </summary>
public sealed class UDateTime
{
    [JsonIgnore]
    public DateTime dateTime;

    [JsonInclude]
    public string _dateTime
    {
        get => dateTime.ToBackendText();
        set => dateTime = DateTime.TryParse(value, CultureInfo.InvariantCulture, out var parsed) ? parsed : default;
    }

    public static implicit operator UDateTime(DateTime time) => new() { dateTime = time };

    public static implicit operator DateTime(UDateTime? time) => time?.dateTime ?? CommonUtils.GetCurrentTimeInUTC();
}
