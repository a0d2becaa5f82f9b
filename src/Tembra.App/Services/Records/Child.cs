namespace Tembra.App.Services.Records;

/// <summary>A child who plays, with their avatars, parents and caption setting.</summary>
public sealed class Child : User
{
    private const string PlaceholderPicture = "picture.png";

    public string avatar_icon = "";
    public int reward_counter;
    public int classroom_id;
    public List<Avatar> avatar = [];
    public List<Parent> parents = [];
    public List<int> rewards = [];

    /// <summary>In seconds.</summary>
    public int play_time;

    /// <summary>0 while a photo is still required.</summary>
    public int photoRequestStatus = 3;
    public int child_user_id;
    public bool has_closed_captions;
    public int font_size;

    /// <summary>Whether the child has a photo of their own rather than none or the placeholder.</summary>
    public bool isPicture()
    {
        picture_path = picture_path.Trim();
        return picture_path != "" && picture_path[(picture_path.LastIndexOf('/') + 1)..] != PlaceholderPicture;
    }
}
