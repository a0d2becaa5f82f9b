namespace Tembra.App.Avatars.Photos;

/// <summary>Which screen asked for a photo.</summary>
public enum PhotoAdditionState
{
    ONBOARD_ADDCHILD_PHOTO,
    ADDCHILD_PHOTO,
    EDITCHILD_PHOTO,
    EDITPROFILE_PHOTO,
    DASHBOARD_PHOTO,
}

/// <summary>Where the picture on the photo screen came from.</summary>
public enum ProfilePicture
{
    Captured,
    Uploaded,

    /// <summary>None yet: the camera's live picture shows.</summary>
    Default,
}
