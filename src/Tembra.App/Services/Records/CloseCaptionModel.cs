namespace Tembra.App.Services.Records;

/// <summary>A child's caption setting.</summary>
public sealed class CloseCaptionModel
{
    public int child_user_id;
    public bool has_closed_captions;

    /// <summary>1 large, 2 medium, 3 small.</summary>
    public int font_size;
    public int created_by;
    public string created_on = "";
    public int updated_by;
    public string updated_on = "";
}
