namespace Tembra.App.Services.Records;

/// <summary>A message to support, with links to the logs that were uploaded for it.</summary>
public sealed class SendLogsEmailRequestBody
{
    public int id;
    public string first_name = "";
    public string last_name = "";
    public string user_comment = "";
    public List<string> s3_bucket_link = [];
    public string email = "";
    public int organization_id;
    public string device_model = "";
    public string serial_number = "";
    public string os_version = "";
    public string version = "";
}
